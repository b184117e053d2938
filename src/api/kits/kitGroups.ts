import type { Day } from '#/core/dates/Day';
import type { Kit } from './Kit';

/** Weights entered kit by kit, for a litter or a cage. */
export type KitWeighing = { date: Day | string; kits_weighed: number; kits: Kit[] };

/** One weight for a whole litter or cage. */
export type GroupWeighing = { date: string; weight: number | string | null };

/** The sale of the kits of a litter or a cage. */
export type KitsSale = {
  date: Day;
  /** The buyer's e-mail address, to which the server passes the records on; empty when there is none. */
  transfer_to: string;
  kits: (Kit & { sale_value: string | null })[];
};

/** A kit as the butchering form sends it: weights that were entered in two fields travel as these, too. */
export type ButcheredKit = Kit & {
  lbsValueCurrentWeight?: string;
  ozValueCurrentWeight?: string;
  lbsValueButcherWeight?: string;
  ozValueButcherWeight?: string;
};

/** The butchering of kits, of one litter or of one cage. */
export type KitButchering = { date: Day; kits: ButcheredKit[] } & (
  { litter_id: number } | { cageId: number }
);
