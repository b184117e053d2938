import type { Litter } from '#/api/litters/Litter';
import type { PermissionFlags } from '#/state/permissions/permissionTable';

/** Where the menu hangs: on a card of the Litters tab, on the litter's profile, or among a breeder's litters. */
export type LitterHost = 'list' | 'profile' | 'breeder';

/** What can be done with a litter, whatever a menu calls it. */
export type LitterErrand =
  | 'Add Kit'
  | 'Edit'
  | 'Weight'
  | 'Sell'
  | 'Butcher'
  | 'Undo Butcher'
  | 'Cage Card'
  | 'Archive'
  | 'Unarchive'
  | 'Notes'
  | 'Delete';

type Options = {
  host: LitterHost;
  permissions: Pick<PermissionFlags, 'rabbitEdit' | 'rabbitDelete'>;
  isButcheringAllowed: boolean;
};

const labels: Record<LitterHost, Partial<Record<LitterErrand, string>>> = {
  list: { Unarchive: 'UnArchive' },
  profile: { Unarchive: 'UnArchive', 'Undo Butcher': 'UndoButcher' },
  breeder: {},
};

/** The entries of a litter's menu, in their order. */
export function litterMenuEntries(
  { archived, butchered }: Pick<Litter, 'archived' | 'butchered'>,
  { host, permissions, isButcheringAllowed }: Options,
): { errand: LitterErrand; label: string }[] {
  const isBrief = host === 'breeder';
  const isButchered = butchered !== 0;
  const isActive = archived === 0 && !isButchered;
  const rows: [errand: LitterErrand, isShown: boolean][] = [
    ['Add Kit', isActive && host === 'profile'],
    ['Edit', isActive],
    ['Weight', isActive && !isBrief],
    ['Sell', isActive && !isBrief],
    [isButchered ? 'Undo Butcher' : 'Butcher', isButcheringAllowed && (archived === 0 || isBrief)],
    ['Cage Card', isActive && !isBrief],
    [archived === 1 ? 'Unarchive' : 'Archive', !isButchered || !isBrief],
    ['Notes', host === 'list'],
    ['Delete', true],
  ];
  const { rabbitEdit, rabbitDelete } = permissions;
  return rows
    .filter(([errand, isShown]) => isShown && (errand === 'Delete' ? rabbitDelete : rabbitEdit))
    .map(([errand]) => ({ errand, label: labels[host][errand] ?? errand }));
}
