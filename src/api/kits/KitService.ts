import type { Breeder } from '#/api/breeders/Breeder';
import type { Id, Outcome } from '#/api/records';
import { createOnce } from '#/core/records/createOnce';
import { withLock } from '#/core/records/withLock';
import type { Answer } from '#/core/requests/Answer';
import { delRecord, get, getRecord, getToChange, path, post, put } from '#/core/requests/endpoints';
import type { Kit } from './Kit';
import type { KitButchering } from './kitGroups';

/** The name for `withLock`, under which changes of this kit wait for each other. */
export const kitRecord = (id: Id) => `kit ${id}`;

/** The name for changes where only the server knows which kits they affect. It waits for all kits. */
export const allKits = 'kit';

/** Waits until no save of this kit is under way: a save sends the whole record, and would undo the change. */
const changeOf = <Data>(id: Id, request: () => Promise<Answer<Data>>) => withLock(kitRecord(id), request);

/** The kits of the rabbitry. */
export const KitService = {
  get: (id: Id) => getRecord<Kit>('kit', path`admin/kits/${id}`),
  markKidAsDied: (id: Id) =>
    changeOf(id, () => getToChange(path`admin/kits/${id}/died?default_death_reason=true`, 'kit')),
  butcherKits: (body: KitButchering) => post<Outcome>('admin/kits/butch', body),
  archive: (id: Id, undo = false) =>
    changeOf(id, () => post<Outcome>(path`admin/kits/${id}/archive`, { archived: undo ? 0 : 1 }, 'kit')),
  delete: (id: Id) => delRecord<Outcome>('kit', path`admin/kits/${id}`),
  /** Sends the whole record. Edits go through `saveKit`, which begins with the newest one. */
  update: (kit: Partial<Kit> & { id: Id }) => put<Kit>(path`admin/kits/${kit.id}`, kit),
  addkit: createOnce({
    send: (kit: Partial<Kit>) => post<Outcome>('admin/kits', kit),
    ask: ({ litter_id = 0 }) => get<Kit[]>(path`admin/litters/${litter_id}/getKits`),
    pageOf: (kits) => (Array.isArray(kits) ? { data: kits } : null),
    entriesOf: ({ given_id, name, sex, color }) => ({ given_id, name, sex, color }),
    isNumbered: ({ given_id }) => Boolean(given_id),
  }),
  sold: (id: Id, value: string | null = null, undo = false) =>
    changeOf(id, () =>
      post<Outcome>(path`admin/kits/${id}/sold`, undo ? { sold: 0 } : { sold: 1, value }, 'kit'),
    ),
  transfer: (id: Id, email: string) => post<Outcome>(path`admin/kits/${id}/transfer`, { email }),
  died: (id: Id) => changeOf(id, () => getToChange<Outcome>(path`admin/kits/${id}/died`, 'kit')),
  undoDied: (id: Id) => changeOf(id, () => post<Outcome>(path`admin/kits/${id}/revived`, null, 'kit')),
  cull: (id: Id, undo = false) =>
    changeOf(id, () => post<Outcome>(path`admin/kits/${id}/cull`, { culled: undo ? 0 : 1 }, 'kit')),
  saveDeatReason: (id: Id, value: string) =>
    changeOf(id, () => post<Outcome>(path`admin/kits/${id}/deathReasonValue`, { value }, 'kit')),
  makeBreeder: (id: Id) =>
    changeOf(id, () => getToChange<{ breeder?: Breeder }>(path`admin/kits/${id}/makeBreeder`, 'kit')),
  foster: (kitId: Id, litterId: Id) =>
    changeOf(kitId, () => post<Outcome>('admin/foster-update', { kit_id: kitId, litter_id: litterId })),
  undoButcher: (litterId: Id, kits: Kit[]) =>
    post<Outcome>(path`admin/kits/butch/undo/${litterId}`, { kits, litter_id: litterId }),
  addDeathReason: (name: string) => post<Outcome>('admin/users/saveDeathReasonsList', { name }),
  getDeathReasons: () => get<{ reasons?: string[] }>('admin/users/getDeathReasonsList'),
};
