import type { PermissionsType } from '#/core/enums/permissions';

const rights = ['view', 'edit', 'delete'] as const;

type Area = PermissionsType extends `${infer Name}_${(typeof rights)[number]}` ? Name : never;

const group = (id: number, name: string, area: Area) => ({
  id,
  name,
  Permissions: rights.map((right, index) => ({
    id: index + 1,
    type: `${area}_${right}` satisfies PermissionsType,
    isChech: false,
  })),
});

/** What a role may do, for a form to tick in a copy of its own. */
export const RolesPermissions = [
  group(1, 'Breeders, Litters, and Kits', 'breeders_litters_kits'),
  group(2, 'Schedule', 'schedule'),
  group(3, 'Health', 'health'),
  group(4, 'Finances', 'finances'),
  group(5, 'Cage Cards', 'cage_cards'),
  group(6, 'Reports', 'reports'),
  group(7, 'Attachments', 'attachments'),
];
