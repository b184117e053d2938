import { lazyScreen } from '#/app/navigation/lazyScreen';
import { makeStack } from '#/app/navigation/makeStack';
import { plainScreen } from '#/app/navigation/plainScreen';
import { profileRoutes } from '#/app/stacks/profileRoutes';
import { sharedRoutes } from '#/app/stacks/sharedRoutes';

export const ReportsStack = makeStack({
  ReportsNew: plainScreen('Reports'),
  ReportDetailNew: plainScreen('Report'),
  DateRangeView: lazyScreen(async () => (await import('#/ui/dates/DateRangeView')).DateRangeView),
  ProductionDetailsReport: plainScreen('Production'),
  BreederProfileR: sharedRoutes.BreederProfile,
  ...profileRoutes,
});
