import type { Id, Outcome, Paged } from '#/api/records';
import { sendDays } from '#/core/records/sendDays';
import { del, get, path, post, put } from '#/core/requests/endpoints';
import type { Query } from '#/core/requests/queryStringBuilder';
import type { Ailment } from './Ailment';
import type { Treatment } from './Treatment';

/** Ailments of breeders and kits, and the treatments given for them. */
export const HealthService = {
  getAilments: (query: Query) =>
    get<{ ailments?: Paged<Ailment>; message?: string }>('admin/ailments', query),
  getTreatments: (query: Query) =>
    get<{ treatments?: Paged<Treatment>; message?: string }>('admin/treatments', query),
  addAilments: (ailment: Partial<Ailment>) =>
    sendDays(ailment, (body) => post<{ id: number }>('admin/ailments', body)),
  updateAilments: (ailment: Partial<Ailment>, withId: boolean, id: Id) =>
    put<Outcome>(withId ? path`admin/ailments/${id}` : 'admin/ailments', ailment),
  deleteAilments: (id: Id) => del<Outcome>(path`admin/ailments/${id}`),
  addTreatments: (treatment: Partial<Treatment>) =>
    sendDays(treatment, (body) => post<Outcome>('admin/treatments', body)),
  updateTreatments: (treatment: Partial<Treatment>, id: Id) =>
    put<Outcome>(path`admin/treatments/${id}`, treatment),
  deleteTreatments: (id: Id) => del<Outcome>(path`admin/treatments/${id}`),
};
