import type { Breeder } from '#/api/breeders/Breeder';
import type { Sex } from '#/api/records';
import type { KitsSorting } from '#/core/enums/listChoices';

export const kitTabs = ['Active', 'Inactive', 'All'] as const;
export type KitTab = (typeof kitTabs)[number];

/** What the list can be narrowed to, in the order of the chooser. */
export const kitStatuses = [
  'All',
  'Active',
  'Inactive',
  'To Cull',
  'Butchered',
  'Sold',
  'Culled',
  'Archived',
  'Died',
] as const;
export type KitStatus = (typeof kitStatuses)[number];

export type KitFilter = {
  /** The number that the user gave the litter, or a part of it. */
  litterId: string;
  buck?: Breeder;
  doe?: Breeder;
  sex?: Sex;
  /** Stands in for that of the tab. */
  status?: KitStatus;
};

export const emptyFilter: KitFilter = { litterId: '' };

/** All that the rows of the kit listing depend on. */
export type KitQuestion = {
  tab: KitTab;
  filter: KitFilter;
  search: string;
  sorting: KitsSorting;
};
