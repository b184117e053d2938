/*
 * Checks which entries a kit's menu has, and in what order, for each kind of list. Every case lays
 * a few members over a living kit and compares the labels joined into one string, so a moved entry
 * fails as surely as a missing one.
 */
import type { Kit } from '#/api/kits/Kit';
import type { KitHost } from './kitHosts';
import { kitMenuEntries } from './kitMenuEntries';

/**
 * The base of all cases: alive, unsold, and neither archived, culled, fostered nor promoted.
 */
const kit: Kit = { id: 1, alive: 1, survived: 1, improved: 0, archived: 0, culled: 0, foster: 0 };
const sold = { sold_at: '03/01/2026' };
const dead = { alive: 0, survived: 0, death_reason: 'Heat' } as const;
/**
 * The cause of a death is saved before the death itself. With alive still 1 the kit counts as
 * living, so the full menu is expected and the death can be tried again.
 */
const betweenRequests = { death_reason: 'Heat' };
/**
 * Not alive but survived is what marks a butchered kit, as long as it isn't a breeder.
 * is_butchered matters on its own once the kit is also culled: outside a litter's list it alone
 * keeps 'Undo Butcher' in the menu.
 */
const butchered = { alive: 0, survived: 1, is_butchered: 1 } as const;

type Case = [host: KitHost, what: string, members: Partial<Kit>, entries: string];
const end = 'Pedigree, Birth Certificate, Delete';
/**
 * The full menu of a living kit; the undo entries and the links to other screens are absent.
 */
const all = `Edit, Sell, Died, Breeder, Cull, Butcher, Foster, Archive, ${end}`;

test.each<Case>([
  ['listing', 'living', {}, all],
  ['listing', 'sold', sold, `Undo Sold, Archive, ${end}`],
  ['listing', 'archived', { archived: 1 }, `UnArchive, ${end}`],
  [
    'listing',
    'promoted',
    { improved: 1 },
    'Edit, View as Breeder, Cull, Butcher, Foster, Pedigree, Birth Certificate',
  ],
  [
    'listing',
    'promoted and gone',
    { alive: 0, survived: 1, improved: 1 },
    'Edit, Butcher, Foster, View as Breeder, Pedigree, Birth Certificate',
  ],
  ['listing', 'butchered', butchered, `Cull, Undo Butcher, Archive, ${end}`],
  [
    'listing',
    'culled and butchered',
    { ...butchered, culled: 1 },
    `Undo Cull, Undo Butcher, Archive, ${end}`,
  ],

  ['litter', 'living', {}, all],
  ['litter', 'sold', sold, `Edit, Undo Sold, ${end}`],
  ['litter', 'butchered', butchered, `Edit, Undo Butcher, Archive, ${end}`],
  [
    'litter',
    'fostered in',
    { foster: 1 },
    `Edit, Sell, Died, Breeder, View Birth Litter, Cull, Butcher, Foster, Archive, ${end}`,
  ],

  ['cage', 'living', {}, all],
  ['cage', 'sold and culled', { ...sold, culled: 1 }, `Undo Sold, Undo Cull, ${end}`],
  [
    'cage',
    'promoted and gone',
    { alive: 0, survived: 1, improved: 1 },
    'Edit, View as Breeder, Butcher, Foster, Pedigree, Birth Certificate',
  ],
  ['cage', 'butchered', butchered, `Cull, Undo Butcher, Archive, ${end}`],

  ['listing', 'dead', dead, `Edit, Cull, Archive, ${end}`],
  ['litter', 'dead', dead, `Edit, Cull, Archive, ${end}`],
  ['cage', 'dead', dead, `Edit, Cull, Archive, ${end}`],
  ['litter', 'alive, though the cause of its death is known', betweenRequests, all],
])('%s: a kit that is %s', (host, _what, members, entries) => {
  // Both permissions are granted, so a missing entry is due to the kit or the list.
  const permissions = { rabbitEdit: true, rabbitDelete: true };
  const menu = kitMenuEntries({ ...kit, ...members }, { host, permissions, isButcheringAllowed: true });
  expect(menu.join(', ')).toBe(entries);
});

test('a kit that lives in another litter now only leads there', () => {
  // Goes with foster: 1 below, since the short menu needs isFosteredAway, the right to edit and
  // that flag together.
  const options = { host: 'litter', isFosteredAway: true, isButcheringAllowed: true } as const;
  const menu = (rabbitEdit: boolean) =>
    kitMenuEntries({ ...kit, foster: 1 }, { ...options, permissions: { rabbitEdit, rabbitDelete: false } });
  expect(menu(true)).toEqual(['View Foster Litter']);
  // Without the right to edit, the shortcut is skipped and the normal rows are built. The changing
  // ones drop out, and so does 'Delete' for lack of its permission.
  expect(menu(false)).toEqual(['Pedigree', 'Birth Certificate']);
});
