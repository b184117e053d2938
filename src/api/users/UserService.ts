import type { Id, Outcome, Paged } from '#/api/records';
import { del, get, path, post, put } from '#/core/requests/endpoints';
import type { Query } from '#/core/requests/queryStringBuilder';
import type { ActivityLogEntry } from './ActivityLogEntry';
import type { Role, RoleBody } from './Role';
import type { SubUser, SubUserBody } from './SubUser';

/** Further users of the account, and their roles. */
export const UserService = {
  getUser: (query: Query) => get<{ users?: Paged<SubUser> }>('admin/users/sub-users', query),
  addUser: (user: SubUserBody) => post<Outcome>('admin/users/sub-users/invite', user),
  editUser: (user: SubUserBody & { id: Id }) =>
    put<Outcome>(path`admin/users/sub-users/invite/${user.id}`, user),
  deleteUser: (id: Id) => del<Outcome>(path`admin/users/sub-users/invite/${id}`),
  getUserActivity: (id: Id, query: Query) =>
    get<{ logs?: Paged<ActivityLogEntry> }>(path`admin/users/sub-users/${id}/activity`, query),
  /** One page, or with `is_options` all of them. */
  getRoles: <Asked extends Query>(query: Asked) =>
    get<{ roles?: Asked extends { is_options: true } ? Role[] : Paged<Role> }>('admin/roles/owned', query),
  addRoles: (role: RoleBody) => post<Outcome>('admin/roles', role),
  editRoles: (role: RoleBody & { id: Id }) => put<Outcome>(path`admin/roles/${role.id}`, role),
  deleteRoles: (id: Id) => del<Outcome>(path`admin/roles/${id}`),
};
