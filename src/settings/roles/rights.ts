import type { PermissionsType } from '#/core/enums/permissions';
import { RolesPermissions } from '#/ui/tables/RolesPermissions';

/** What a role may do and what not. */
export type Rights = Record<PermissionsType, boolean>;

/** All rights in the order of their table. What a role grants beyond it is left out. */
export const rightsOf = (granted: readonly string[]): Rights =>
  Object.fromEntries(
    RolesPermissions.flatMap(({ Permissions }) =>
      Permissions.map(({ type }) => [type, granted.includes(type)]),
    ),
  ) as Rights;
