import { lazyScreen } from '#/app/navigation/lazyScreen';
import { makeStack } from '#/app/navigation/makeStack';
import { BreedersNewStack } from '#/app/stacks/BreedersNewStack';
import { LedgersStack } from '#/app/stacks/LedgersStack';
import { LittersStack } from '#/app/stacks/LittersStack';
import { ReportsStack } from '#/app/stacks/ReportsStack';
import { profileRoutes } from '#/app/stacks/profileRoutes';
import { DashoboardScreen } from '#/schedule/dashboard/DashoboardScreen';

export const DashboardStack = makeStack({
  // Part of every start: loaded by itself it would come a second later on a slow phone.
  Dashoboard: DashoboardScreen,
  Breeders: () => <BreedersNewStack />,
  Litters: () => <LittersStack />,
  ReportsNew: () => <ReportsStack />,
  Ledgers: () => <LedgersStack />,
  CreateTask: lazyScreen(async () => (await import('#/tasks/form/CreateTaskScreen')).CreateTaskScreen),
  ButcherLitter: lazyScreen(
    async () => (await import('#/litters/butcher/ButcherLitterScreen')).ButcherLitterScreen,
  ),
  PickCategory: lazyScreen(
    async () => (await import('#/finance/categories/PickCategoryScreen')).PickCategoryScreen,
  ),
  ...profileRoutes,
});
