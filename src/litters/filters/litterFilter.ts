import { breederLabel } from '#/api/breeders/breederLabel';
import { readIsoDay, userDate } from '#/core/dates/userDate';
import type { Query } from '#/core/requests/queryStringBuilder';
import type { LitterFilterOptions } from './LitterFilterOptions';

type Filter = LitterFilterOptions;
export type LitterFilterKey = keyof Filter;

const nothing: Filter = {
  buck: null,
  doe: null,
  bred: { from: '', to: '' },
  born: { from: '', to: '' },
  id: '',
  cage: '',
  prefix: '',
};

const day = (isoDay: string) => userDate(readIsoDay(isoDay));

function tags({ id, cage, prefix, doe, buck, born, bred }: Filter) {
  const range = ({ from, to }: Filter['born']) => from && `${day(from)} - ${day(to)}`;
  const rows: [key: LitterFilterKey, label: string, text?: string | null][] = [
    ['id', 'Id', id],
    ['cage', 'Cage', cage],
    ['prefix', 'Prefix', prefix],
    ['doe', 'Doe', doe && breederLabel(doe)],
    ['buck', 'Buck', buck && breederLabel(buck)],
    ['born', 'Born', range(born)],
    ['bred', 'Bred', range(bred)],
  ];
  return rows.filter(([, , text]) => text).map(([key, label, text]) => ({ key, title: `${label}: ${text}` }));
}

/** The rules of the filter that the Litters tab and a breeder's litters share. */
export const litterFilter = {
  /** Leaves no litter out. */
  empty: (): Filter => ({ ...nothing }),

  isEmpty: ({ buck, doe, bred, born, ...texts }: Filter) =>
    !buck?.id && !doe?.id && ![bred, born, texts].some((group) => Object.values(group).some(Boolean)),

  /** Each as a tag that can be removed. */
  tags,

  without: (filter: Filter, key: LitterFilterKey): Filter => ({ ...filter, [key]: nothing[key] }),

  query: ({ id, prefix, cage, buck, doe, born, bred }: Filter): Query => ({
    'filters[given_id]': id,
    'filters[prefix]': prefix,
    'filters[cage]': cage,
    'filters[buck]': buck?.id ?? '',
    'filters[doe]': doe?.id ?? '',
    'filters[born][from]': day(born.from),
    'filters[born][to]': day(born.to),
    'filters[bred][from]': day(bred.from),
    'filters[bred][to]': day(bred.to),
  }),
};
