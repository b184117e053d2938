import { lazyScreen } from '#/app/navigation/lazyScreen';
import { makeStack } from '#/app/navigation/makeStack';
import { profileRoutes } from '#/app/stacks/profileRoutes';

export const ReportsStack = makeStack({
  ReportsNew: lazyScreen(async () => (await import('#/reports/ReportsNewScreen')).ReportsNewScreen),
  ReportDetailNew: lazyScreen(
    async () => (await import('#/reports/detail/ReportDetailNewScreen')).ReportDetailNewScreen,
  ),
  DateRangeView: lazyScreen(async () => (await import('#/ui/dates/DateRangeView')).DateRangeView),
  ProductionDetailsReport: lazyScreen(
    async () =>
      (await import('#/reports/production/ProductionDetailsReportScreen')).ProductionDetailsReportScreen,
  ),
  BreederProfileR: profileRoutes.BreederProfile,
  ...profileRoutes,
});
