import type { Breeder } from '#/api/breeders/Breeder';

/** A figure: the server sends numbers and numeric texts. */
export type Figure = number | string | null;

export type StatisticsSummary = {
  doeBreedersTotal?: Figure;
  buckBreedersTotal?: Figure;
  activeBreedersTotal?: Figure;
  activeLitters?: Figure;
  activeKits?: Figure;
  kitsTotal?: Figure;
  soldKits?: Figure;
  butcheredKitsTotal?: Figure;
  diedKitsTotal?: Figure;
  /** Income. */
  debits?: Figure;
  /** Expenses. */
  credits?: Figure;
  survivalRate?: Figure;
  /** The number of deaths for each reason. */
  reasonsForDeath?: Record<string, Figure>;
};

/** The answer that holds the summary; the device keeps it whole. */
export type StatisticsAnswer = { statistics?: StatisticsSummary };

/** One rabbit of a report, with the report's own figures. */
export type ReportMetricRow = { tattoo?: string | null; name?: string | null } & Partial<
  Record<
    | 'gestation_days'
    | 'missed_plans_count'
    | 'litter_size'
    | 'doe_costs'
    | 'survival_rate'
    | 'live_kits'
    | 'dead_kits'
    | 'kit_weight'
    | 'growth_rate'
    | 'meat_produced'
    | 'butcher_age',
    Figure
  > &
    Record<'kit_weight_slug' | 'meat_produced_slug', string | null>
>;

/** The weight of a litter over its age, in two lists in step. */
export type LitterGrowthCurve = { datesMax: (number | null)[]; weightSum: (number | null)[] };

export type ProductionReportLitter = {
  id: number;
  given_id: string;
  production: Record<'day' | 'week' | 'month', LitterGrowthCurve>;
};

export type ProductionReportDoe = { id: number; name: string; litters: ProductionReportLitter[] };

export type BreederMortalityRow = Pick<Breeder, 'id' | 'name' | 'age' | 'death_reason'> & {
  /** Day and time, parted by a blank. */
  died_at: string;
};

export type KitMortalityRow = {
  id: number;
  given_id: string;
  death_reason?: string | null;
  /** Day and time, parted by a blank. */
  updated_at: string;
  mother_details?: { id: number; name: string } | null;
  father_details?: { id: number; name: string } | null;
  litter_details?: { id: number; given_id: string } | null;
};

export type InactiveBreederRow = {
  id: number;
  tattoo?: string | null;
  name: string;
  /** The latest first; empty when nothing has happened since the breeder was created. */
  raw_events?: { date: string; subtype: string }[] | null;
};
