import type { Breeder } from '#/api/breeders/Breeder';
import { queryStringBuilder } from '#/core/requests/queryStringBuilder';
import { kitListRules } from './kitListRules';
import { emptyFilter, type KitQuestion } from './KitQuestion';

const question: KitQuestion = { tab: 'Active', filter: emptyFilter, search: '', sorting: 'ID' };

test('the server gets every key, also those without a value', () => {
  expect(queryStringBuilder(kitListRules.query(question, 1))).toBe(
    '?page=1&perPage=10&order=given_id|asc&all=0&to_cull=0&culled=0&sold=0&died=0&archived=0&butchered=0' +
      '&sex=&filters[litter_id]=&filters[buck]=&filters[doe]=&searchQuery=',
  );
});

test.each<[Partial<KitQuestion>, object]>([
  [{ tab: 'Inactive' }, { archived: 1, butchered: 1, all: 0 }],
  [
    { tab: 'All', search: 'snow' },
    { all: 1, archived: 0, searchQuery: 'snow' },
  ],
  // The filter's status stands in for that of the tab.
  [
    { tab: 'Inactive', filter: { litterId: '', status: 'Sold' } },
    { sold: 1, archived: 0, butchered: 0 },
  ],
  [{ filter: { litterId: '4', sex: 'buck', doe: { id: 9 } as Breeder } }, { sex: 'buck', 'filters[doe]': 9 }],
  [{ sorting: 'Born (desc)' }, { order: 'born|desc' }],
])('%j asks for %j', (members, asked) => {
  expect(kitListRules.query({ ...question, ...members }, 2)).toMatchObject({ page: 2, ...asked });
});

test('a breeder whose kits are shown stands among the tags, "All" does not', () => {
  const titles = (filter: KitQuestion['filter']) => kitListRules.tags(filter).map(({ title }) => title);
  const doe = { id: 9, name: 'Maple' } as Breeder;
  expect(titles({ litterId: '', doe, status: 'Active' })).toEqual(['Doe: Maple', 'Active']);
  expect(titles({ litterId: '4', buck: doe, sex: 'buck', status: 'All' })).toEqual([
    'Id: 4',
    'Buck: Maple',
    'Sex: Bucks',
  ]);
});
