/*
 * Keeps the sub-users and roles of an account, both in maps by id. Creating and editing share one
 * function each, saveSubUser and saveRole: the POST routes pass a fresh id from the world, the PUT
 * routes the one in the path. Lists are filtered where a search applies and then cut into pages.
 */
import { refused } from '../http/Reply';
import type { AccountCall, Routes } from '../http/router';
import { finds, pageOf } from '../records/pages';
import { flag, isRecord, list, number, text } from '../records/values';

function saveSubUser({ account, body }: AccountCall, id: number) {
  const before = account.subUsers.get(id);
  const email = text(body.email);
  // The user's own record is left out, so an edit may keep its address.
  const taken = [...account.subUsers.values()].some((user) => user.email === email && user.id !== id);
  if (taken) return { status: false, message: 'This user has already been invited.' };
  // The whole record is replaced. What the form does not carry, user_id and activity, is taken
  // over from the old one; a new user starts with null and an empty list.
  account.subUsers.set(id, {
    id,
    email,
    first_name: text(body.first_name),
    last_name: text(body.last_name),
    phone: text(body.phone),
    role_id: number(body.role_id),
    is_invited: flag(body.send_invite) || flag(body.is_invited),
    user_id: before?.user_id ?? null,
    activity: before?.activity ?? [],
  });
  return { status: true };
}

function saveRole({ account, body }: AccountCall, id: number) {
  if (!text(body.display_name)) return refused({ display_name: 'The name field is required.' });
  // Permissions come as a map of flags or as a list: { a: true, b: false } grants only 'a', just
  // as ['a'] does.
  const granted = isRecord(body.permissions)
    ? Object.entries(body.permissions).flatMap(([key, given]) => (given ? [key] : []))
    : list(body.permissions).map(text);
  const role = {
    id,
    display_name: text(body.display_name),
    description: text(body.description),
    permissions: granted,
  };
  account.roles.set(id, role);
  return { status: true, role };
}

/** Who else uses the account, and in which roles. */
export const teamRoutes: Routes = {
  'GET admin/users/sub-users': ({ account, query }) => {
    // The activity log is left out of the list, since it has its own route. The joined name is
    // made before the filter, so a search can match first and last name together.
    const rows = [...account.subUsers.values()]
      .map(({ activity: _, ...user }) => ({ ...user, name: `${user.first_name} ${user.last_name}`.trim() }))
      .filter((user) => finds(query.get('searchQuery'), user.name, user.email));
    return { users: pageOf(rows, query) };
  },
  'POST admin/users/sub-users/invite': (call) => saveSubUser(call, call.world.nextId()),
  'PUT admin/users/sub-users/invite/:id': (call) => saveSubUser(call, number(call.params.id)),
  'DELETE admin/users/sub-users/invite/:id': ({ account, params }) => ({
    status: account.subUsers.delete(number(params.id)),
  }),
  'GET admin/users/sub-users/:id/activity': ({ account, params, query }) => ({
    logs: pageOf(account.subUsers.get(number(params.id))?.activity ?? [], query),
  }),

  'GET admin/roles/owned': ({ account, query }) => {
    const roles = [...account.roles.values()];
    // With is_options the roles come as a plain array, otherwise as a page.
    return { roles: flag(query.get('is_options')) ? roles : pageOf(roles, query) };
  },
  'POST admin/roles': (call) => saveRole(call, call.world.nextId()),
  'PUT admin/roles/:id': (call) => saveRole(call, number(call.params.id)),
  'DELETE admin/roles/:id': ({ account, params }) => ({ status: account.roles.delete(number(params.id)) }),
};
