import type { TimePeriod } from '#/reports/production/PeriodTabs';

/** What the production chart of a profile shows. */
export type ProductionView = {
  period: TimePeriod;
  weights: 'kits' | 'own';
  /** The user has chosen these weights: they are shown even if there are none. */
  isAsked?: boolean;
};
