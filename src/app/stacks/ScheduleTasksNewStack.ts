/*
 * Builds the stack that starts from the task schedule, with the profile routes spread in and the
 * breeder profile reachable under a second name.
 */
import { lazyScreen } from '#/app/navigation/lazyScreen';
import { makeStack } from '#/app/navigation/makeStack';
import { profileRoutes } from '#/app/stacks/profileRoutes';

export const ScheduleTasksNewStack = makeStack({
  ScheduleTasks: lazyScreen(async () => (await import('#/schedule/ScheduleTasksScreen')).ScheduleTasksScreen),
  BreederProfileR: profileRoutes.BreederProfile,
  ...profileRoutes,
});
