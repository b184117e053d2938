export const StatisticTypes = {
  ActiveBreeder: 'ACTIVE BREEDERS',
  ActiveLitter: 'ACTIVE LITTERS',
  KitsBorn: 'KITS BORN',
  Ledger: 'LEDGER',
  TotalKits: 'TOTAL KITS',
  AgeToBtcher: 'AGE TO BUTCHER',
  SurvivalRate: 'SURVIVAL RATE',
  Age: 'AGE',
  Gestation: 'GESTATION',
  Stats: 'STATS',
  Kits: 'KITS',
  GrowthRate: 'GROWTH RATE',
  Weight: 'WEIGHT',
} as const;
export type StatisticTypes = (typeof StatisticTypes)[keyof typeof StatisticTypes];

export const ReportTypes = {
  Production: 'Production',
  GestationDays: 'Gestation Days',
  DoeMisses: 'Doe Misses',
  LitterSize: 'Litter Size',
  DoeCosts: 'Doe Costs',
  SurvivalRates: 'Survival Rates',
  LiveAndDiedKits: 'Live and Dead Kits',
  KitWeight: 'Kit Weight',
  GrowthRate: 'Growth Rate',
  Growth: 'Growth',
  MeatProduced: 'Meat Produced',
  ButcherAge: 'Butcher Age',
  CauseOfDeath: 'Cause of Death',
  BuckMisses: 'Buck Misses',
  KitMortality: 'Kit Mortality',
  BreederMortality: 'Breeder Mortality',
  InactiveBreeders: 'Inactive Breeders',
} as const;
export type ReportTypes = (typeof ReportTypes)[keyof typeof ReportTypes];
