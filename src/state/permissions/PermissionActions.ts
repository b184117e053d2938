import { ActionTypes } from '#/state/ActionTypes';
import type { Action } from '#/state/Action';
import { permissionTable, type PermissionSetter } from '#/state/permissions/permissionTable';

export const PermissionActions = Object.fromEntries(
  permissionTable.map(([setter, type]) => [
    setter,
    (payload: boolean) => ({ type: ActionTypes[type], payload }),
  ]),
) as Record<PermissionSetter, (allowed: boolean) => Action>;
