import { makeStack } from '#/app/navigation/makeStack';
import { plainScreen } from '#/app/navigation/plainScreen';
import { sharedRoutes } from '#/app/stacks/sharedRoutes';

export const ScheduleTasksNewStack = makeStack({
  ScheduleTasks: plainScreen('Schedule Tasks'),
  BreederProfileR: sharedRoutes.BreederProfile,
  BuckOrDoePicker: sharedRoutes.BuckOrDoePicker,
});
