import type { Kit } from '#/api/kits/Kit';
import { allKits, kitRecord } from '#/api/kits/KitService';
import type { GroupWeighing, KitsSale, KitWeighing } from '#/api/kits/kitGroups';
import type { Id, Outcome, Paged } from '#/api/records';
import type { Task } from '#/api/tasks/Task';
import { AppAlert } from '#/core/alerts';
import type { Day } from '#/core/dates/Day';
import { createOnce } from '#/core/records/createOnce';
import { withLock } from '#/core/records/withLock';
import type { Answer } from '#/core/requests/Answer';
import { del, delRecord, get, getRecord, getLong, path, post, put } from '#/core/requests/endpoints';
import type { Query } from '#/core/requests/queryStringBuilder';
import { isRefused } from '#/core/requests/refusal';
import type { Litter, LitterBody } from './Litter';

/** The name for `withLock`, under which changes of this litter wait for each other. */
export const litterRecord = (id: Id) => `litter ${id}`;

/** The entries of a new litter, by which `createOnce` recognises it. */
type NewLitterBody = {
  given_id: string;
  born: Day;
  mother_id: Id;
  kits_amount: number | string;
};

/** Litters, and their kits as the litter sees them. */
export const LitterService = {
  getAllKitList: (query: Query) => get<{ kits?: Paged<Kit>; message?: string }>('admin/kits', query),
  getKits: (litterId: Id, withAilments = false) =>
    getRecord<Kit[]>('litter', path`admin/litters/${litterId}/getKits` + (withAilments ? '?ailments=1' : '')),
  /** The kits born in the litter that live in another one now. */
  getFosteredKits: (litterId: Id) =>
    getRecord<Kit[]>('litter', path`admin/litters/${litterId}/getFosteredKits`),
  getLitters: (query: Query) => get<{ litters?: Paged<Litter>; message?: string }>('admin/litters', query),
  getLitter: (litterId: Id) => getRecord<Litter>('litter', path`admin/litters/${litterId}`),
  getLittersList: (extraQuery = '') =>
    getLong<Litter[]>('admin/litters/getList?archived=false&' + extraQuery),
  getFosterLitterList: () => get<Litter[]>('admin/litters/getList?all=1'),
  getLitterWeigh: (litterId: Id) =>
    getRecord<Kit[]>('litter', path`admin/litters/${litterId}/weigh?animal_type=rabbitkit`),
  getDied: (litterId: Id) => getRecord<Kit[]>('litter', path`admin/litters/${litterId}/getDied`),
  saveWeigh: (litterId: Id, weighing: KitWeighing) =>
    post<Outcome>(path`admin/litters/${litterId}/weigh`, weighing),
  saveLitterWeigh: (litterId: Id, body: GroupWeighing) =>
    post<Outcome>(path`admin/litters/${litterId}/weigh/bulk`, body),
  create: createOnce({
    send: (litter: NewLitterBody) => post<Litter>('admin/litters', litter),
    ask: ({ given_id }, page): Promise<Answer<{ litters?: Paged<Litter> }>> =>
      get('admin/litters', { page, perPage: 12, searchQuery: given_id, order: 'born|desc' }),
    pageOf: ({ litters }) =>
      litters && {
        ...litters,
        data: litters.data.map((litter) => ({
          ...litter,
          mother_id: litter.parents?.find(({ sex }) => sex === 'doe')?.id,
        })),
      },
    // The number alone isn't enough: another device may have used the same one for another doe's litter.
    entriesOf: ({ given_id, born, mother_id, kits_amount }) => ({
      ...{ given_id, born, mother_id, kits_live: kits_amount },
    }),
    isNumbered: ({ given_id }) => Boolean(given_id),
  }),
  /** Sends the whole record. Edits go through `saveLitter`, which begins with the newest one. */
  update: (litter: LitterBody & { id: Id; is_notes_update?: 1 }) =>
    put<Litter>(path`admin/litters/${litter.id}`, litter),
  delete: (litterId: Id) => delRecord<Outcome>('litter', path`admin/litters/${litterId}`),
  archive: (litterId: Id, undo = false) =>
    withLock(litterRecord(litterId), () =>
      post<Outcome>(path`admin/litters/${litterId}/archive`, { archived: undo ? 0 : 1 }, 'litter'),
    ),
  saveButcherValue: (litterId: Id, value: number | string) =>
    withLock(allKits, () => post<Outcome>(path`admin/litters/${litterId}/butcherValue`, { value })),
  getEvents: (litterId: Id) => getRecord<Task[]>('litter', path`admin/litters/${litterId}/events`),
  getArchivedEvents: (litterId: Id) =>
    getRecord<Task[]>('litter', path`admin/litters/${litterId}/events?archived=1`),
  getMultipleLitter: (body: { litters: Id[] } & LitterBody) =>
    withLock(body.litters.map(litterRecord), () => post<Outcome>('admin/litters/multiple', body)),
  deleteMultipleLitter: (body: { litters: Id[] }) => del<Outcome>('admin/litters/multiple', body),
  setMultipleKits: (body: { kits: Id[] } & Partial<Kit>) =>
    withLock(body.kits.map(kitRecord), () => post<Outcome>('admin/kits/multiple', body)),
  deleteMultipleKits: (body: { kits: Id[] }) => del<Outcome>('admin/kits/multiple', body),
  undoButcher: (litterId: Id) =>
    withLock(allKits, () => post<Outcome>(path`admin/kits/butch/undo/${litterId}`, { litter_id: litterId })),
  /** Tells the user of a sale itself; a refusal is the caller's to show. */
  sellKits: async (litterId: Id, body: KitsSale) => {
    const answer = await post<Outcome>(path`admin/litters/${litterId}/sell`, body);
    if (!isRefused(answer)) AppAlert.show('Success', 'All Litter kit sold successfully');
    return answer;
  },
};
