/*
 * Fetches the roles in pages of ten, without a search, and takes the page out of the answer; the
 * role form uses it too, to find a role anew.
 */
import type { Paged } from '#/api/records';
import type { Role } from '#/api/users/Role';
import { UserService } from '#/api/users/UserService';
import type { PagedSource } from '#/core/hooks/PagedLoader';

const pageSize = 10;

/** Where the roles list gets its rows. */
export const roleSource: PagedSource<Role, undefined, { roles?: Paged<Role> }> = {
  pageSize,
  ask: (_, page) => UserService.getRoles({ page, perPage: pageSize, searchQuery: '' }),
  pageOf: ({ roles }) => roles,
};
