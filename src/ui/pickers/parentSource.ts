import type { Breeder, BreederList } from '#/api/breeders/Breeder';
import { breederChoices, type BreederChoice } from '#/api/breeders/breederChoices';
import { getBreedersBuck, getBreedersDoe, setBreedersBuck, setBreedersDoe } from '#/api/LocalCache';
import type { ListSource } from '#/core/hooks/useCachedList';

type ParentSource = ListSource<undefined, BreederChoice, Breeder[], BreederList>;

type Rules = Pick<ParentSource, 'ask'> & {
  /** Stores the server's list on the device. */
  isKept: boolean;
  without: readonly ('archived' | 'sold_at')[];
};

/** The rabbitry's bucks, or its does, as the pickers of a pair offer them. */
export const parentSource = (isBuck: boolean, { isKept, without, ...asking }: Rules): ParentSource => ({
  ...asking,
  read: isBuck ? getBreedersBuck : getBreedersDoe,
  recordOf: ({ bucks, does }) => (isBuck ? bucks : does),
  write: isKept ? (isBuck ? setBreedersBuck : setBreedersDoe) : undefined,
  toRows: (bucks) => breederChoices({ bucks, does: [] }, { without }),
});
