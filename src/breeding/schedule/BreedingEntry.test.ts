import type { Breeder } from '#/api/breeders/Breeder';
import type { BreedPlan } from '#/api/breeding/BreedPlan';
import type { ChainPreview } from '#/api/breeding/ChainPreview';
import { GlobalSettings } from '#/core/settings/GlobalSettings';
import { breedingBody, breedingOf, tasksFrom } from './BreedingEntry';

const buck = { id: 1, name: 'Boone', tattoo: 'B1', sex: 'buck' } as Breeder;
const acorn: Breeder = { ...buck, id: 2, name: 'Acorn', sex: 'doe' };
const blossom: Breeder = { ...acorn, id: 3, name: 'Blossom' };
const task = (id: number | string, date: string) => ({ breed_chain_item_id: id, name: '', icon: '', date });
const chain = {
  breed_chain: {
    id: 7,
    name: 'Default',
    items: [
      { id: 71, days: 0 },
      { id: 72, days: '14' },
    ],
  },
  events: [task(71, '01/01/2026'), task('72', '15/01/2026'), task(99, '02/02/2026')],
} as unknown as ChainPreview;
const plan = {
  id: 9,
  date: '10/03/2026',
  breeders: [acorn, buck],
  breed_chain_id: 5,
  is_future_breeding: 1,
} as BreedPlan;

beforeEach(() => void Object.assign(GlobalSettings, { DateFormat: 'DD/MM/YYYY' }));

test('the tasks of a template fall due from the day of the breeding, also over a change of the clock', () => {
  expect(tasksFrom(chain, '01/03/2026').map(({ date }) => date)).toEqual([
    '01/03/2026',
    '15/03/2026',
    // The server alone knows when a task outside of the template is due.
    '02/02/2026',
  ]);
});

type Known = Parameters<typeof breedingOf>[0];

test.each<[string, Known, object, string]>([
  [
    'a new pair',
    { buck, doe: acorn },
    { chain },
    '{"doe":2,"buck":1,"date":"10/03/2026","breed_chain_id":7,"is_future_breeding":true}',
  ],
  [
    'several does',
    { buck, doeArray: [blossom, acorn] },
    {},
    '{"does":[3,2],"buck":1,"date":"10/03/2026","is_future_breeding":true}',
  ],
  [
    'a plan, which mostly is opened to say that it took place',
    { plan },
    {},
    '{"doe":2,"buck":1,"date":"10/03/2026","breed_chain_id":5,"is_future_breeding":false,"id":9}',
  ],
  [
    'a plan that is moved to another day, and is still to come',
    { plan, isEdit: true },
    {},
    '{"doe":2,"buck":1,"date":"10/03/2026","breed_chain_id":5,"is_future_breeding":true,"id":9}',
  ],
])('the server gets %s', (_case, known, members, body) => {
  const entry = { ...breedingOf(known), date: '10/03/2026', ...members };
  expect(JSON.stringify(breedingBody(entry, known))).toBe(body);
});
