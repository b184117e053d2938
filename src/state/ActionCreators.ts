import { AuthActions } from '#/state/auth/AuthActions';
import { BreederActions } from '#/state/breeders/BreederActions';
import { PermissionActions } from '#/state/permissions/PermissionActions';
import { spareActions } from '#/state/spare/spareActions';
import { TaskActions } from '#/state/tasks/TaskActions';

/** Everything that screens can dispatch. */
export const ActionCreators = {
  ...spareActions,
  ...AuthActions,
  ...BreederActions,
  ...PermissionActions,
  ...TaskActions,
};
