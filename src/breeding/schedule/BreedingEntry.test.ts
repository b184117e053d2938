import type { Breeder } from '#/api/breeders/Breeder';
import type { BreedPlan } from '#/api/breeding/BreedPlan';
import { GlobalSettings } from '#/core/settings/GlobalSettings';
import { breedingBody, breedingOf } from './BreedingEntry';

const buck = { id: 1, name: 'Boone', tattoo: 'B1', sex: 'buck' } as Breeder;
const acorn: Breeder = { ...buck, id: 2, name: 'Acorn', sex: 'doe' };
const blossom: Breeder = { ...acorn, id: 3, name: 'Blossom' };
const chain = { breed_chain: { id: 7, name: 'Default', items: [] }, events: [] };
const plan = {
  id: 9,
  date: '10/03/2026',
  breeders: [acorn, buck],
  breed_chain_id: 5,
  is_future_breeding: 1,
} as BreedPlan;

beforeEach(() => void Object.assign(GlobalSettings, { DateFormat: 'DD/MM/YYYY' }));

type Known = Parameters<typeof breedingOf>[0];

test.each<[string, Known, object, string]>([
  [
    'a new pair',
    { buck, doe: acorn },
    { chain },
    '{"doe":2,"buck":1,"date":{"iso":"2026-03-10"},"breed_chain_id":7,"is_future_breeding":true}',
  ],
  [
    'several does',
    { buck, doeArray: [blossom, acorn] },
    {},
    '{"does":[3,2],"buck":1,"date":{"iso":"2026-03-10"},"is_future_breeding":true}',
  ],
  [
    'a plan, which mostly is opened to say that it took place',
    { plan },
    {},
    '{"doe":2,"buck":1,"date":{"iso":"2026-03-10"},"breed_chain_id":5,"is_future_breeding":false}',
  ],
  [
    'a plan that is moved to another day, and is still to come',
    { plan, isEdit: true },
    {},
    '{"doe":2,"buck":1,"date":{"iso":"2026-03-10"},"breed_chain_id":5,"is_future_breeding":true}',
  ],
])('the server gets %s', (_case, known, members, body) => {
  const entry = { ...breedingOf(known), date: { iso: '2026-03-10' }, ...members };
  expect(JSON.stringify(breedingBody(entry, known))).toBe(body);
});

test('a day that nobody here can read stays as the plan has it', () => {
  const known = { plan: { ...plan, date: '03/25/2026' } };
  expect(breedingBody(breedingOf(known), known).date).toBe('03/25/2026');
});
