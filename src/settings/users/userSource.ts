import type { Paged } from '#/api/records';
import type { Role } from '#/api/users/Role';
import type { SubUser } from '#/api/users/SubUser';
import { UserService } from '#/api/users/UserService';
import type { PagedSource } from '#/core/hooks/PagedLoader';
import { isRefused } from '#/core/requests/refusal';

const pageSize = 10;

type UserPage = { users?: Paged<SubUser>; roles?: readonly Role[] };

/** Where the users list gets its rows. They hold the ids of their roles, so each page comes with all roles. */
export const userSource: PagedSource<SubUser, undefined, UserPage> = {
  pageSize,
  endThreshold: 0.1,
  async ask(_, page) {
    const options = await UserService.getRoles({ is_options: true });
    if (isRefused(options)) return options;
    const answer = await UserService.getUser({ page, perPage: pageSize, searchQuery: '' });
    return { ...answer, data: answer.data && { ...answer.data, roles: options.data?.roles } };
  },
  pageOf: ({ users }) => users,
};
