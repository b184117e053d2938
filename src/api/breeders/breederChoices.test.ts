import type { Breeder } from './Breeder';
import { breederChoices } from './breederChoices';

const breeder = (id: number, name: string, change: Partial<Breeder> = {}) =>
  ({ id, name, tattoo: `T${id}`, ...change }) as Breeder;
const list = {
  bucks: [
    breeder(1, 'Zed'),
    breeder(2, 'alpha', { archived: 1 }),
    breeder(3, 'Max', { sold_at: '2025-01-01' }),
  ],
  does: [breeder(4, 'Ruby'), breeder(5, 'bella', { died: 1 })],
};

test.each([
  [{ sex: 'buck', order: 'code' } as const, 'Max : T3, Zed : T1, alpha : T2'],
  [{ sex: 'doe', withoutIds: ['4', undefined] } as const, 'bella : T5'],
  [{ without: ['archived', 'sold_at'] } as const, 'bella : T5, Ruby : T4, Zed : T1'],
  [
    { sex: 'buck', without: ['archived', 'butchered', 'died', 'sold_at'], order: 'name' } as const,
    'Zed : T1',
  ],
])('a picker with the rules %j', (rules, expected) => {
  const names = breederChoices(list, rules).map(({ searchName }) => searchName);
  expect(names.join(', ')).toBe(expected);
});
