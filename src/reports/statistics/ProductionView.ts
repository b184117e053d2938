import type { TimePeriod } from '#/reports/production/PeriodTabs';

/** What the production chart of a profile shows. */
export type ProductionView = {
  period: TimePeriod;
  weights: 'kits' | 'own';
  /** The user wants these weights, also where there are none. */
  isAsked?: boolean;
};
