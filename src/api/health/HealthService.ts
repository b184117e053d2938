import type { Id, Outcome, Paged } from '#/api/records';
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
  addAilments: (ailment: Partial<Ailment>) => post<{ id: number }>('admin/ailments', ailment),
  updateAilments: (ailment: Partial<Ailment>, withId: boolean, id: Id) =>
    put<Outcome>(withId ? path`admin/ailments/${id}` : 'admin/ailments', ailment),
  deleteAilments: (id: Id) => del<Outcome>(path`admin/ailments/${id}`),
  addTreatments: (treatment: Partial<Treatment>) => post<Outcome>('admin/treatments', treatment),
  updateTreatments: (treatment: Partial<Treatment>, id: Id) =>
    put<Outcome>(path`admin/treatments/${id}`, treatment),
  deleteTreatments: (id: Id) => del<Outcome>(path`admin/treatments/${id}`),
};
