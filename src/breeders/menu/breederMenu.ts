import type { Breeder } from '#/api/breeders/Breeder';
import type { BreederAction } from '#/breeders/status/BreederAction';
import { ActionType } from '#/core/enums/recordActions';
import type { PermissionFlags } from '#/state/permissions/permissionTable';

/** Where the menu hangs: on a card of the list, on the profile, or on the subject of a pedigree. */
export type MenuHost = 'list' | 'profile' | 'pedigree';

export type BreederMenuEntry = {
  /** Names the entry whatever its label, for its icon. */
  entry: string;
  label: string;
  /** The status change that it starts; without one it opens a form or a screen. */
  action?: BreederAction;
};

type Options = {
  host: MenuHost;
  permissions: Pick<PermissionFlags, 'rabbitEdit' | 'rabbitDelete'>;
  isButcheringAllowed: boolean;
};

const flags = ['butchered', 'died', 'archived', 'culled'] as const;
type Status = (typeof flags)[number];

/** What can be done with a breeder. The pedigree's menu always offers everything. */
export function breederMenu(breeder: Breeder, { host, permissions, isButcheringAllowed }: Options) {
  const isList = host === 'list';
  const isSold = Boolean(breeder.sold_at);
  const isSet = (flag: Status) => breeder[flag] !== 0;
  const isActive = !isSold && !flags.some(isSet);

  const opening = (entry: string, shown = isActive) => ({ entry, label: entry, shown });

  /** A breeder that left the herd one way comes back the same way. */
  function leaving(
    flag: Status,
    entry: string,
    there: BreederAction | undefined,
    undo: string,
    back: BreederAction,
  ) {
    const isOnlyStatus = !flags.some((other) => other !== flag && isSet(other));
    const shown = !isSold && (isOnlyStatus || (isList && isSet(flag)));
    return isSet(flag)
      ? { entry, label: undo, action: back, shown }
      : { entry, label: entry, action: there, shown };
  }

  const { Sold, UnSold, UndoButcher, Died, UndoDied, Archive, Unarchive, Cull, Uncull, Delete } = ActionType;
  const butcher = leaving('butchered', 'Butcher', undefined, 'Undo Butchered', UndoButcher);
  const rows: (BreederMenuEntry & { shown: boolean })[] = [
    opening('Edit'),
    opening('Breed'),
    opening('Birth'),
    opening('Cage Card'),
    ...(isList ? [opening('Pedigree', true)] : []),
    isSold
      ? { entry: 'Sell', label: isList ? 'Undo Sold' : 'UnSold', action: UnSold, shown: true }
      : { entry: 'Sell', label: 'Sell', action: Sold, shown: isActive },
    ...(host === 'pedigree' ? [] : [opening('Weight')]),
    { ...butcher, shown: butcher.shown && isButcheringAllowed },
    leaving('died', 'Died', Died, 'Undo Died', UndoDied),
    leaving('archived', 'Archive', Archive, 'UnArchive', Unarchive),
    leaving('culled', 'Cull', Cull, isList ? 'Undo Cull' : 'UnCull', Uncull),
    ...(isList ? [opening('Notes', true)] : []),
    { entry: 'Delete', label: 'Delete', action: Delete, shown: true },
  ];
  const isGranted = ({ entry }: BreederMenuEntry) =>
    entry === 'Delete' ? permissions.rabbitDelete : permissions.rabbitEdit;
  return rows
    .filter((row) => host === 'pedigree' || (row.shown && isGranted(row)))
    .map(({ shown: _shown, ...entry }): BreederMenuEntry => entry);
}
