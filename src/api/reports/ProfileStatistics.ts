import type { Figure } from './reports';

/** The figures on the tiles of a breeder's or a litter's profile. */
export type ProfileStatistics = Partial<
  Record<
    | 'doeBreedersTotal'
    | 'buckBreedersTotal'
    | 'activeBreedersTotal'
    | 'activeLitters'
    | 'activeKits'
    | 'kitsTotal'
    | 'littersTotal'
    | 'soldKits'
    | 'butcheredKitsTotal'
    | 'diedKitsTotal'
    | 'debits'
    | 'credits'
    | 'butchAverageWeeks'
    | 'butchAverageDays'
    | 'butchAverageWeight'
    | 'survivalRate'
    | 'ageFormatted'
    | 'ageDays'
    | 'gestation'
    | 'growthRateAvg'
    | 'growthRateBest'
    | 'kitWeighTotal'
    | 'kitWeighAvg',
    Figure
  >
>;

type KitStatus = 'breeder' | 'sold' | 'died' | 'culled' | 'archived' | 'butchered' | 'active';

export type ProfileStatisticsAnswer = {
  statistics?: ProfileStatistics;
  kitsStatus?: Partial<Record<KitStatus, { count: Figure; percentage: Figure }>>;
};

/** An age in days and the weight at that age. */
export type WeightPoint = {
  x: number;
  y: number | null;
  title?: string;
  litterData?: { id: number; given_id: string };
};
export type WeightSeries = { data: WeightPoint[] };

/** By day, week and month; a period without any weight comes as an empty list. */
export type ByPeriod<T> = Partial<Record<'day' | 'week' | 'month', T | []>>;

/** The weights of one litter, a series for each kit. */
export type KitWeights = { datasets?: WeightSeries[] };

/** The weights of kits: of the litter itself, or of a breeder's litters by their ids. */
export type ProductionAnswer<IsLitter extends boolean> = {
  datasets?: ByPeriod<IsLitter extends true ? KitWeights : Record<string, KitWeights>>;
};

export type ProfileDetailAnswer = {
  breeder_production?: ByPeriod<{ datasets: WeightSeries[] }>;
  datasets?: ByPeriod<{ datasets: WeightSeries[] }>;
  weight?: {
    id: number;
    name: string;
    totalCost?: Figure;
    misses?: { id: number; name: string; misses_count: Figure }[];
    litters?: {
      id: number;
      given_id: string;
      kits_amount?: Figure;
      kits_died?: Figure;
      growthRate?: Figure;
      born?: string | null;
      butchered_at?: string | null;
      butchered?: Figure;
      avgKitWeight?: Figure;
    }[];
  };
  meat?: { weight_unit?: string; littersTopMeat?: { given_id: string; totalMeat: Figure }[] };
  active_litters?: unknown;
  /** On a litter's profile: the litter itself comes first. */
  litters?: { survived_kits?: { given_id: string }[] }[];
};
