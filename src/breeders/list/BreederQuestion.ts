import type { BreederSorting } from '#/core/enums/listChoices';
import type { BreederFilter } from '#/ui/tables/BreederFilter';

export const breederTabs = ['Active', 'Inactive', 'All'] as const;
export type BreederTab = (typeof breederTabs)[number];

export const isTab = (type: string): type is BreederTab => breederTabs.includes(type as BreederTab);

/** All that the rows of the breeder list depend on. */
export type BreederQuestion = {
  /** A tab, or a word for what happened elsewhere, which highlights none. */
  type: string;
  /** The tab chosen last. */
  tab: BreederTab;
  filter: BreederFilter;
  search: string;
  sorting: BreederSorting;
};
