import { reducerOf } from '#/state/Action';
import { ActionTypes } from '#/state/ActionTypes';
import { permissionTable, type PermissionFlags } from '#/state/permissions/permissionTable';

const allGranted = Object.fromEntries(permissionTable.map(([, , flag]) => [flag, true])) as PermissionFlags;

export const hideViewReducer = reducerOf<PermissionFlags>(
  allGranted,
  Object.fromEntries(
    permissionTable.map(([, type, flag]) => [
      ActionTypes[type],
      (_flags, allowed: boolean) => ({ [flag]: allowed }),
    ]),
  ),
);
