import type { Id, Outcome, Paged } from '#/api/records';
import { createOnce } from '#/core/records/createOnce';
import type { Answer } from '#/core/requests/Answer';
import { del, get, path, post, put } from '#/core/requests/endpoints';
import type { Query } from '#/core/requests/queryStringBuilder';
import type { Ailment, AilmentBody } from './Ailment';
import type { Treatment, TreatmentBody } from './Treatment';

type Page = { ailments?: Paged<Ailment>; treatments?: Paged<Treatment> };

/** The records whose name is like this one's. */
const askByName =
  (address: string) =>
  ({ name = '' }: { name?: string }, page: number): Promise<Answer<Page>> =>
    get(address, { query: name, perPage: 10, page, sort: 'start_date', order: 'asc' });

/** Ailments of breeders and kits, and the treatments given for them. */
export const HealthService = {
  getAilments: (query: Query) =>
    get<{ ailments?: Paged<Ailment>; message?: string }>('admin/ailments', query),
  getTreatments: (query: Query) =>
    get<{ treatments?: Paged<Treatment>; message?: string }>('admin/treatments', query),
  addAilments: createOnce({
    send: (ailment: AilmentBody) => post<{ id: number }>('admin/ailments', ailment),
    ask: askByName('admin/ailments'),
    pageOf: ({ ailments }) => ailments,
    entriesOf: ({ name, start_date, breeder_id, kit_id }) => ({ name, start_date, breeder_id, kit_id }),
    savedOf: ({ id }) => ({ id }),
    correct: ({ id }, ailment) => put(path`admin/ailments/${id}`, ailment),
  }),
  updateAilments: (ailment: AilmentBody, withId: boolean, id: Id) =>
    put<Outcome>(withId ? path`admin/ailments/${id}` : 'admin/ailments', ailment),
  deleteAilments: (id: Id) => del<Outcome>(path`admin/ailments/${id}`),
  addTreatments: createOnce({
    send: (treatment: TreatmentBody) => post<Outcome>('admin/treatments', treatment),
    ask: askByName('admin/treatments'),
    pageOf: ({ treatments }) => treatments,
    entriesOf: ({ name, start_date, breeder_id, kit_id, ailment_id }) => ({
      ...{ name, start_date, breeder_id, kit_id, ailment_id },
    }),
    correct: ({ id }, treatment) => put(path`admin/treatments/${id}`, treatment),
  }),
  updateTreatments: (treatment: TreatmentBody, id: Id) =>
    put<Outcome>(path`admin/treatments/${id}`, treatment),
  deleteTreatments: (id: Id) => del<Outcome>(path`admin/treatments/${id}`),
};
