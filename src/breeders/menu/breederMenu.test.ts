import type { Breeder } from '#/api/breeders/Breeder';
import { breederMenu, type MenuHost } from './breederMenu';

const active = { id: 1, name: 'Bella', sex: 'doe', died: 0, archived: 0, culled: 0, butchered: 0 } as Breeder;
const all = { rabbitEdit: true, rabbitDelete: true };

function labels(host: MenuHost, change: Partial<Breeder>, permissions = all, isButcheringAllowed = true) {
  const menu = breederMenu({ ...active, ...change }, { host, permissions, isButcheringAllowed });
  return menu.map(({ label }) => label).join(', ');
}

const everything =
  'Edit, Breed, Birth, Cage Card, Pedigree, Sell, Weight, Butcher, Died, Archive, Cull, Notes, Delete';

test.each<[MenuHost, Partial<Breeder>, string]>([
  ['list', {}, everything],
  ['list', { sold_at: '2025-01-01' }, 'Pedigree, Undo Sold, Notes, Delete'],
  ['list', { died: 1 }, 'Pedigree, Undo Died, Notes, Delete'],
  ['list', { butchered: 1 }, 'Pedigree, Undo Butchered, Notes, Delete'],
  ['list', { died: 1, archived: 1 }, 'Pedigree, Undo Died, UnArchive, Notes, Delete'],
  ['profile', { sold_at: '2025-01-01' }, 'UnSold, Delete'],
  ['profile', { culled: 1 }, 'UnCull, Delete'],
  ['profile', { died: 1, archived: 1 }, 'Delete'],
  [
    'pedigree',
    { sold_at: '2025-01-01', died: undefined },
    'Edit, Breed, Birth, Cage Card, UnSold, Butcher, Undo Died, Archive, Cull, Delete',
  ],
])('the menu of the %s offers a breeder with %j its ways', (host, change, expected) => {
  expect(labels(host, change)).toBe(expected);
});

test('nobody is offered what they may not do', () => {
  expect(labels('list', {}, { rabbitEdit: false, rabbitDelete: true })).toBe('Delete');
  expect(labels('list', {}, { rabbitEdit: true, rabbitDelete: false })).not.toContain('Delete');
  expect(labels('list', {}, all, false)).toBe(everything.replace('Butcher, ', ''));
  expect(labels('profile', { butchered: 1 }, all, false)).toBe('Delete');
});
