import type { Breeder } from '#/api/breeders/Breeder';
import type { Id, Outcome } from '#/api/records';
import { del, get, getToChange, path, post, put } from '#/core/requests/endpoints';
import type { Kit } from './Kit';
import type { KitButchering } from './kitGroups';

/** The kits of the rabbitry. */
export const KitService = {
  get: (id: Id) => get<Kit>(path`admin/kits/${id}`),
  markKidAsDied: (id: Id) => getToChange(path`admin/kits/${id}/died?default_death_reason=true`),
  butcherKits: (body: KitButchering) => post<Outcome>('admin/kits/butch', body),
  archive: (id: Id, undo = false) =>
    post<Outcome>(path`admin/kits/${id}/archive`, { archived: undo ? 0 : 1 }),
  delete: (id: Id) => del<Outcome>(path`admin/kits/${id}`),
  update: (kit: Partial<Kit> & { id: Id }) => put<Kit>(path`admin/kits/${kit.id}`, kit),
  addkit: (kit: Partial<Kit>) => post<Outcome>('admin/kits', kit),
  sold: (id: Id, value: string | null = null, undo = false) =>
    post<Outcome>(path`admin/kits/${id}/sold`, undo ? { sold: 0 } : { sold: 1, value }),
  transfer: (id: Id, email: string) => post<Outcome>(path`admin/kits/${id}/transfer`, { email }),
  died: (id: Id) => getToChange<Outcome>(path`admin/kits/${id}/died`),
  undoDied: (id: Id) => post<Outcome>(path`admin/kits/${id}/revived`, null),
  cull: (id: Id, undo = false) => post<Outcome>(path`admin/kits/${id}/cull`, { culled: undo ? 0 : 1 }),
  saveDeatReason: (id: Id, value: string) =>
    post<Outcome>(path`admin/kits/${id}/deathReasonValue`, { value }),
  makeBreeder: (id: Id) => getToChange<{ breeder?: Breeder }>(path`admin/kits/${id}/makeBreeder`),
  foster: (kitId: Id, litterId: Id) =>
    post<Outcome>('admin/foster-update', { kit_id: kitId, litter_id: litterId }),
  undoButcher: (litterId: Id, kits: Kit[]) =>
    post<Outcome>(path`admin/kits/butch/undo/${litterId}`, { kits, litter_id: litterId }),
  addDeathReason: (name: string) => post<Outcome>('admin/users/saveDeathReasonsList', { name }),
  getDeathReasons: () => get<{ reasons?: string[] }>('admin/users/getDeathReasonsList'),
};
