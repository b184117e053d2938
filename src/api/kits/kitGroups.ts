import type { Day } from '#/core/dates/Day';
import type { Weight } from '#/core/weights/weightUnits';
import type { Kit } from './Kit';

/**
 * A kit with its new weight, a number in the kit's own unit. If the kit has none, it is a `Weight`, which is sent in
 * the account's unit.
 */
export type WeighedKit = Omit<Kit, 'current_weight'> & { current_weight?: Kit['current_weight'] | Weight };

/** Weights entered kit by kit, for a litter or a cage. */
export type KitWeighing = { date: Day | string; kits_weighed: number; kits: WeighedKit[] };

/** One weight for a whole litter or cage. Jobs that wait since an older version hold a bare number. */
export type GroupWeighing = { date: string; weight: Weight | number | string | null };

/** The sale of the kits of a litter or a cage. */
export type KitsSale = {
  date: Day;
  /** The buyer's e-mail address, to which the server passes the records on; empty when there is none. */
  transfer_to: string;
  kits: (Kit & { sale_value: string | null })[];
};

/**
 * A kit as the butchering form sends it. Weights that were entered in pounds and ounces are also sent as these two: as
 * texts, or as numbers where all kits were weighed together.
 */
export type ButcheredKit = Omit<WeighedKit, 'butcher_weight'> & {
  butcher_weight?: Kit['butcher_weight'] | Weight;
  lbsValueCurrentWeight?: number | string;
  ozValueCurrentWeight?: number | string;
  lbsValueButcherWeight?: number | string;
  ozValueButcherWeight?: number | string;
};

/** The butchering of kits, of one litter or of one cage. */
export type KitButchering = { date: Day; kits: ButcheredKit[] } & (
  { litter_id: number } | { cageId: number }
);
