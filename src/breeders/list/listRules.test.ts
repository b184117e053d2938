import type { Breeder } from '#/api/breeders/Breeder';
import { emptyFilter } from '#/breeders/filters/emptyFilter';
import { GlobalSettings } from '#/core/settings/GlobalSettings';
import type { BreederFilter } from '#/ui/tables/BreederFilter';
import type { BreederQuestion } from './BreederQuestion';
import { listRules } from './listRules';

beforeEach(() => void Object.assign(GlobalSettings, { DateFormat: 'DD/MM/YYYY' }));

const ask = (
  type: string,
  filter: Partial<BreederFilter> = {},
  more: Partial<BreederQuestion> = {},
): BreederQuestion => ({
  type,
  tab: 'Active',
  filter: { ...emptyFilter(), ...filter },
  search: '',
  sorting: 'Name',
  ...more,
});
const status = (id: number, name: string) => ({ status: { id, name } });
const sold = status(2, 'Sold');
const open = status(6, 'Open');
const flagsOf = (question: BreederQuestion) =>
  Object.entries(listRules.statusFlags(question)).flatMap(([name, flag]) => (flag ? [name] : []));

test.each([
  ['Active', {}, []],
  ['Inactive', {}, ['archived', 'butchered', 'sold', 'culled', 'died']],
  ['All', {}, ['all']],
  ['Archived', {}, []],
  ['Active', open, ['open']],
  ['Inactive', open, ['open']],
  ['All', open, ['open', 'all']],
  ['All', sold, ['sold']],
  ['Inactive', sold, ['sold']],
])('%s with the filter %j asks for %j', (type, filter, expected) => {
  expect(flagsOf(ask(type, filter))).toEqual(expected);
});

test('the first question', () => {
  expect(listRules.query(ask('Active'), 1)).toEqual({
    ...{ page: 1, perPage: 10, order: 'name|asc', all: 0, archived: 0, culled: 0, sold: 0, to_cull: 0 },
    ...{ butchered: 0, died: 0, sex: '', searchQuery: '', update_weight_format: true },
    ...{ 'filters[name]': '', 'filters[breed]': '', 'filters[cage]': '', 'filters[color]': '' },
    ...{ 'filters[prefix]': '', 'filters[tattoo]': '', 'filters[category_id]': '', 'filters[bred]': '' },
    ...{ 'filters[date_of_birth][from]': '', 'filters[date_of_birth][to]': '' },
    ...{ 'filters[aquired][from]': '', 'filters[aquired][to]': '' },
    timezone: expect.any(String),
  });
});

test('a narrowed question', () => {
  const filter = {
    ...open,
    isDoe: 'Does',
    bornFrom: '2025-03-09',
    category: { id: 4, name: 'Show' },
  } as const;
  expect(listRules.query(ask('All', filter, { search: 'BeLLa', sorting: 'Age (desc)' }), 3)).toMatchObject({
    ...{ page: 3, order: 'date_of_birth|desc', all: 1, sex: 'doe', searchQuery: 'bella' },
    ...{ 'filters[bred]': false, 'filters[category_id]': 4, 'filters[date_of_birth][from]': '09/03/2025' },
  });
});

test.each([
  [ask('Active'), 'Activename|asc000000___________'],
  [
    ask('Inactive', { breed: 'Rex' }, { tab: 'Inactive', sorting: 'Cage' }),
    'Inactivecage|asc011111__Rex_________',
  ],
  [ask('All', { ...sold, isDoe: 'Does' }, { tab: 'All' }), 'DoesSoldAllname|asc000010___________'],
  [ask('Archived', { bornTo: '2025-03-09' }), 'Activename|asc000000_______09/03/2025____'],
])('copies of lists keep their names', (question, key) => {
  expect(listRules.cacheKey(question)).toBe(key);
});

test('tags name what the filter narrows, and take it back', () => {
  const filter: BreederFilter = {
    ...emptyFilter(),
    ...{ ...sold, category: { id: 4, name: 'Show' }, breed: 'Rex', id: '7A', isDoe: 'Bucks' },
    ...{ bornFrom: '2025-03-09', bornTo: '2025-04-10', acquiredTo: '2025-04-10' },
  };
  const titles = (rest: BreederFilter) => listRules.tags(rest).map(({ title }) => title);
  expect(titles(filter)).toEqual([
    'Sold',
    'Category: Show',
    'Breed: Rex',
    'Bucks',
    'Id: 7A',
    'Born: 09/03/2025 - 10/04/2025',
  ]);
  const cleared = listRules.tags(filter).reduce((rest, { key }) => listRules.clearTag(rest, key), filter);
  expect(cleared).toEqual({ ...emptyFilter(), acquiredTo: '2025-04-10' });
});

test.each([
  [ask('Active'), true],
  [ask('All'), false],
  [ask('Active', {}, { search: 'x' }), false],
  [ask('Active', { bornTo: '2025-04-10' }), false],
])('only a list that nothing narrows says that there are no breeders yet', (question, isUnfiltered) => {
  expect(listRules.isUnfiltered(question)).toBe(isUnfiltered);
});

test.each<[BreederQuestion, Partial<Breeder>, boolean]>([
  [ask('Active'), { culled: 1 }, false],
  [ask('Active'), { culled: 0 }, true],
  [ask('Inactive'), { archived: 0, died: 1 }, true],
  [ask('Inactive'), { sold_at: null }, false],
  [ask('All'), { butchered: 1 }, true],
  [ask('All', sold), { sold_at: '2025-03-09' }, true],
  [ask('All', sold), { sold_at: null, died: 1 }, false],
])('a list holds those of its tab and status only', (question, breeder, isHeld) => {
  expect(listRules.holds(breeder as Breeder, question)).toBe(isHeld);
});
