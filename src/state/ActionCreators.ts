import { AuthActions } from '#/state/auth/AuthActions';
import { BreederActions } from '#/state/breeders/BreederActions';
import { PermissionActions } from '#/state/permissions/PermissionActions';
import { TaskActions } from '#/state/tasks/TaskActions';

/** Everything that screens dispatch. */
export const ActionCreators = { ...AuthActions, ...BreederActions, ...PermissionActions, ...TaskActions };
