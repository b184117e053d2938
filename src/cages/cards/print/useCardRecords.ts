/*
 * Supplies the rows for printing cards by describing to useCachedList how to read, ask for and
 * store them. The type in the question picks the branch in each step. Breeders and litters are
 * stored as they come, and toRows then gives both one common shape.
 */
import type { Breeder } from '#/api/breeders/Breeder';
import { CageCardService } from '#/api/cages/CageCardService';
import type { CardLitter } from '#/api/cages/CageCardTemplate';
import { getCardBreeder, getCardLitter, setCardBreeder, setCardLitter } from '#/api/LocalCache';
import type { Id } from '#/api/records';
import { type ListSource, useCachedList } from '#/core/hooks/useCachedList';
import { accepted } from '#/core/requests/Answer';

/** What can have a card: a breeder or a litter. */
export type CardRecord = { id: number; breeder?: Breeder; litter?: CardLitter };

/**
 * filter and category matter for breeders only; litters are asked for as one whole list.
 */
type CardQuestion = { type: 'breeder' | 'litter' | null; filter: string; category: Id };

type Records = (Breeder | CardLitter)[];

const source: ListSource<CardQuestion, CardRecord, Records> = {
  async read({ type, filter, category }) {
    // Each pair of filter and category has its own stored list. write must build the same key, or
    // a stored list wouldn't be found again.
    if (type === 'breeder') return getCardBreeder(`${filter}${category}`);
    return type === 'litter' ? getCardLitter(0) : null;
  },
  async ask({ type, filter, category }) {
    if (type === 'breeder') return CageCardService.getBreeders(filter, category);
    // Without a type no request is made: an empty answer stands in.
    return type === 'litter' ? CageCardService.getLitters() : accepted([]);
  },
  write(records, { type, filter, category }) {
    if (type === 'breeder') return setCardBreeder(records as Breeder[], `${filter}${category}`);
    return type === 'litter' && setCardLitter(records as CardLitter[], 0);
  },
  toRows: (records) =>
    records.flatMap((record) => {
      // The presence of the member decides, not its value, so a litter with an empty ID is still
      // taken as a litter.
      if ('given_id' in record) return { id: record.id, litter: record };
      // Breeders that died are dropped only from the rows; write stores the records it is given
      // without this filter.
      return record.died ? [] : { id: record.id, breeder: record };
    }),
};

/** What the user may print cards for; nothing without a type. */
export const useCardRecords = (question: CardQuestion) => useCachedList(source, question);
