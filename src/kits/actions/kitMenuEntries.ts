import type { Kit } from '#/api/kits/Kit';
import type { PermissionFlags } from '#/state/permissions/permissionTable';
import type { KitHost } from './kitHosts';

/** What the server is asked to make of a kit. */
export type KitChange =
  | 'Undo Sold'
  | 'Died'
  | 'Breeder'
  | 'Cull'
  | 'Undo Cull'
  | 'Undo Butcher'
  | 'Archive'
  | 'UnArchive'
  | 'Delete';

/** The entries of a kit's menu, by their labels. */
export type KitEntry =
  | KitChange
  | 'Edit'
  | 'Sell'
  | 'View as Breeder'
  | 'View Birth Litter'
  | 'View Foster Litter'
  | 'Butcher'
  | 'Foster'
  | 'Pedigree'
  | 'Birth Certificate';

type Options = {
  host: KitHost;
  /** The kit was born in the litter whose kits are listed, and lives in another one. */
  isFosteredAway?: boolean;
  permissions: Pick<PermissionFlags, 'rabbitEdit' | 'rabbitDelete'>;
  isButcheringAllowed: boolean;
};

/** What can be done with a kit, in the order of the menu. */
export function kitMenuEntries(kit: Kit, options: Options): KitEntry[] {
  const { host, isFosteredAway, permissions, isButcheringAllowed } = options;
  if (isFosteredAway && permissions.rabbitEdit && kit.foster === 1) return ['View Foster Litter'];

  const isLitter = host === 'litter';
  const isCage = host === 'cage';
  const isSold = Boolean(kit.sold_at);
  const isCulled = Boolean(kit.culled);
  const isArchived = Boolean(kit.archived);
  const isBreeder = kit.improved === 1;
  const isButchered = kit.alive === 0 && kit.survived === 1;
  // The server hears of the cause of a death first. A kit that only has a cause may still die.
  const isDead = kit.alive === 0 && !isButchered && !isBreeder;

  const isInHerd = !isSold && !isArchived;
  const isStillKit = isInHerd && !isButchered && !isBreeder;
  const isLiving = isStillKit && !isDead;
  const canButcher = isInHerd && !isCulled && !isDead && (!isButchered || isBreeder);
  const canCull = isInHerd && !(isButchered && (isLitter ? !isBreeder : isBreeder));
  const wasButchered = isInHerd && !isCulled && !isBreeder && isButchered;
  const canUndoButcher = {
    listing: !canButcher && (wasButchered || Boolean(kit.is_butchered)),
    litter: wasButchered && isButcheringAllowed,
    cage: wasButchered || Boolean(kit.is_butchered),
  }[host];
  const isBreederLast = host === 'listing' && (!isInHerd || isButchered);
  const canArchive = host === 'listing' ? !isBreeder : !isSold && !(isButchered && isBreeder);

  type Row = [entry: KitEntry, isShown: boolean];
  const edit: Row = ['Edit', isLitter || isBreeder || isStillKit];
  const undoSold: Row = ['Undo Sold', isSold];
  const changing: Row[] = [
    ...(isLitter ? [edit, undoSold] : [undoSold, edit]),
    ['Sell', isLiving],
    ['Died', isLiving],
    ['Breeder', isLiving],
    ['View as Breeder', isBreeder && !isBreederLast],
    ['View Birth Litter', isLitter && kit.foster === 1],
    isCulled ? ['Undo Cull', true] : ['Cull', canCull],
    ['Butcher', canButcher],
    ['Foster', canButcher && !(isCage && kit.foster === 1)],
    ['View as Breeder', isBreeder && isBreederLast],
    ['Undo Butcher', canUndoButcher],
    [isArchived ? 'UnArchive' : 'Archive', canArchive],
  ];
  const rows: Row[] = [
    ...(permissions.rabbitEdit ? changing : []),
    ['Pedigree', true],
    ['Birth Certificate', true],
    ['Delete', permissions.rabbitDelete && (isLitter || !isBreeder)],
  ];
  return rows.flatMap(([entry, isShown]) => (isShown ? entry : []));
}
