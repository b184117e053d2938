import type { RoutesOf } from '#/app/navigation/makeStack';
import type { RootStack } from '#/app/RootNavigator';
import type { TabName } from '#/app/RootPageNewTabs';
import type { RouteName } from '#/ui/navigation/AppNavigation';
import type { AuthPageStack } from './AuthPageStack';
import type { BreedersNewStack } from './BreedersNewStack';
import type { CageCardsStack } from './CageCardsStack';
import type { ContactNavigationStack } from './ContactNavigationStack';
import type { DashboardStack } from './DashboardStack';
import type { LedgersStack } from './LedgersStack';
import type { LittersStack } from './LittersStack';
import type { MenuListStack } from './MenuListStack';
import type { ReportsStack } from './ReportsStack';
import type { ScheduleTasksNewStack } from './ScheduleTasksNewStack';

type Registered =
  | RoutesOf<
      | typeof RootStack
      | typeof AuthPageStack
      | typeof BreedersNewStack
      | typeof CageCardsStack
      | typeof ContactNavigationStack
      | typeof DashboardStack
      | typeof LedgersStack
      | typeof LittersStack
      | typeof MenuListStack
      | typeof ReportsStack
      | typeof ScheduleTasksNewStack
    >
  | TabName;

/** Screens that are whole, though nothing opens them. */
type Spare = 'ContactPicker' | 'SharedLedgers';

type None<Missing extends never> = Missing;

/** Names each route that is in no stack: a button that opens it would do nothing. */
export type EveryRoute = None<Exclude<RouteName, Registered | Spare>>;
