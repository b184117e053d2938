import { lazyScreen } from '#/app/navigation/lazyScreen';
import { makeStack } from '#/app/navigation/makeStack';
import { plainScreen } from '#/app/navigation/plainScreen';
import { BreedersNewStack } from '#/app/stacks/BreedersNewStack';
import { LedgersStack } from '#/app/stacks/LedgersStack';
import { LittersStack } from '#/app/stacks/LittersStack';
import { ReportsStack } from '#/app/stacks/ReportsStack';
import { sharedRoutes } from '#/app/stacks/sharedRoutes';

export const DashboardStack = makeStack({
  Dashoboard: lazyScreen(
    async () => (await import('#/schedule/dashboard/DashoboardScreen')).DashoboardScreen,
  ),
  Breeders: BreedersNewStack,
  Litters: LittersStack,
  ReportsNew: ReportsStack,
  Ledgers: LedgersStack,
  CreateTask: lazyScreen(async () => (await import('#/tasks/form/CreateTaskScreen')).CreateTaskScreen),
  ScheduleBreed: sharedRoutes.ScheduleBreed,
  RecordLitterWeights: plainScreen('Record Litter Weights'),
  ButcherLitter: plainScreen('Butcher Litter'),
  PickCategory: sharedRoutes.PickCategory,
  SelectLitter: plainScreen('Select Litter'),
  BuckOrDoePicker: sharedRoutes.BuckOrDoePicker,
  BreederProfile: sharedRoutes.BreederProfile,
  LitterProfile: sharedRoutes.LitterProfile,
});
