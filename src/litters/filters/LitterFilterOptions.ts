import type { Breeder } from '#/api/breeders/Breeder';

/** As much of a buck or a doe as a filter shows and sends. */
type ParentChoice = Pick<Breeder, 'id' | 'name' | 'tattoo'>;

/** Days as "YYYY-MM-DD"; the empty text leaves that end open. */
type DayRange = { from: string; to: string };

/** What narrows a list of litters. */
export type LitterFilterOptions = {
  buck?: ParentChoice | null;
  doe?: ParentChoice | null;
  bred: DayRange;
  born: DayRange;
  id: string;
  cage: string;
  prefix: string;
};
