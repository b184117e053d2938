import type { Id, Outcome, Paged } from '#/api/records';
import { del, get, path, post, put } from '#/core/requests/endpoints';
import type { Query } from '#/core/requests/queryStringBuilder';
import type { Ailment, AilmentBody } from './Ailment';
import type { Treatment, TreatmentBody } from './Treatment';

/** Ailments of breeders and kits, and the treatments given for them. */
export const HealthService = {
  getAilments: (query: Query) =>
    get<{ ailments?: Paged<Ailment>; message?: string }>('admin/ailments', query),
  getTreatments: (query: Query) =>
    get<{ treatments?: Paged<Treatment>; message?: string }>('admin/treatments', query),
  addAilments: (ailment: AilmentBody) => post<{ id: number }>('admin/ailments', ailment),
  updateAilments: (ailment: AilmentBody, withId: boolean, id: Id) =>
    put<Outcome>(withId ? path`admin/ailments/${id}` : 'admin/ailments', ailment),
  deleteAilments: (id: Id) => del<Outcome>(path`admin/ailments/${id}`),
  addTreatments: (treatment: TreatmentBody) => post<Outcome>('admin/treatments', treatment),
  updateTreatments: (treatment: TreatmentBody, id: Id) =>
    put<Outcome>(path`admin/treatments/${id}`, treatment),
  deleteTreatments: (id: Id) => del<Outcome>(path`admin/treatments/${id}`),
};
