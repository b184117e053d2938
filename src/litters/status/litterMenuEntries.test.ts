import type { Litter } from '#/api/litters/Litter';
import { type LitterHost, litterMenuEntries } from './litterMenuEntries';

const inBarn = { archived: 0, butchered: 0 } as const;
const permissions = { rabbitEdit: true, rabbitDelete: true };
type Case = [host: LitterHost, litter: Pick<Litter, 'archived' | 'butchered'>, menu: string, change?: object];

test.each<Case>([
  ['list', inBarn, 'Edit, Weight, Sell, Butcher, Cage Card, Archive, Notes, Delete'],
  ['list', { ...inBarn, archived: 1 }, 'UnArchive, Notes, Delete'],
  ['list', { ...inBarn, butchered: 1 }, 'Undo Butcher, Archive, Notes, Delete'],
  ['list', { ...inBarn, butchered: 1 }, 'Archive, Notes, Delete', { isButcheringAllowed: false }],
  ['profile', inBarn, 'Add Kit, Edit, Weight, Sell, Butcher, Cage Card, Archive, Delete'],
  ['profile', { ...inBarn, butchered: 1 }, 'UndoButcher, Archive, Delete'],
  ['profile', inBarn, 'Delete', { permissions: { rabbitEdit: false, rabbitDelete: true } }],
  ['breeder', inBarn, 'Edit, Butcher, Archive, Delete'],
  ['breeder', { ...inBarn, butchered: 1 }, 'Undo Butcher, Delete'],
  ['breeder', { ...inBarn, archived: 1 }, 'Butcher, Unarchive, Delete'],
])('the %s offers for %j: %s', (host, litter, menu, change = {}) => {
  const entries = litterMenuEntries(litter, { host, permissions, isButcheringAllowed: true, ...change });
  expect(entries.map(({ label }) => label).join(', ')).toBe(menu);
});
