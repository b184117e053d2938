/*
 * Tests the path from the server's keyed tree to lists of generations, the chain of ancestors
 * below a grandparent, and the return of a saved entry into the tree. The names in `fullTree`
 * spell each ancestor's place, so 'mfm' is the mother of the mother's father, and a misplaced
 * entry shows by its name.
 */
import { chainOf } from '#/pedigree/layouts/chainOf';
import { fullTree } from './fullTree.fixture';
import { generationsOf } from './generationsOf';
import { withEntry } from './withEntry';

test('every parent of eight generations stands where its child looks for it', () => {
  const generations = generationsOf(fullTree(8));
  // 1 + 2 + 4 and so on up to 128 makes 255.
  expect(generations.flat()).toHaveLength(255);
  generations.slice(0, -1).forEach((entries, generation) =>
    entries.forEach((child, index) => {
      // The child at index 3 has its parents at 6 and 7, hence `slice(6, 8)`.
      const parents = generations[generation + 1]?.slice(2 * index, 2 * index + 2);
      expect(parents?.map((parent) => parent?.name)).toEqual([`${child?.name}f`, `${child?.name}m`]);
    }),
  );
});

test('a tree ends with the generations that it holds, and without an animal it is empty', () => {
  expect(generationsOf(fullTree(1))).toHaveLength(1);
  expect(generationsOf({ g2: fullTree(2).g2 })).toEqual([]);
});

test('below each grandparent hang its own ancestors, each once', () => {
  const generations = generationsOf(fullTree(5));
  // The columns are the grandparents ff, fm, mf and mm, so column 2 starts at 'mf'.
  const chains = [0, 1, 2, 3].map((column) => chainOf(generations, column).map(({ name }) => name));
  expect(chains[2]).toEqual(['mf', 'mff', 'mfm', 'mfff', 'mffm', 'mfmf', 'mfmm']);
  // Five generations give each chain 1 + 2 + 4 = 7 entries, and four chains without a shared
  // ancestor give 28.
  expect(new Set(chains.flat()).size).toBe(28);
});

test('an entry is found by its id, however its level is counted', () => {
  const tree = fullTree(4);
  const father = tree.g2?.f1;
  // Seen from the subject, this ancestor's father stands one generation further back.
  const changed = withEntry(tree, { ...father, level: 'g3.f1', name: 'Robin' });
  // The id leads to `f1` of the second generation, which takes the new name but keeps its own
  // level.
  expect(changed).toEqual({ ...tree, g2: { ...tree.g2, f1: { ...father, name: 'Robin' } } });
});

test('an ancestor that the server sends as null has no card, and its parents keep theirs', () => {
  // `f2` of the third generation is 'mf', the very entry with which column 2 starts.
  const tree = { ...fullTree(4), g3: { ...fullTree(4).g3, f2: null } };
  const names = chainOf(generationsOf(tree), 2).map(({ name }) => name);
  expect(names).toEqual(['mff', 'mfm']);
});

test.each(['me', 'g2.m1', 'g4.m3'])(
  'a saved entry takes its place "%s" and changes nothing else',
  (level) => {
    const tree = fullTree(4);
    const names = (one: typeof tree) =>
      generationsOf(one).map((entries) => entries.map((entry) => entry?.name));
    // No entry of the tree has the id 7, so the level decides the place.
    const changed = withEntry(tree, { id: 7, level, name: 'New' });
    const found = generationsOf(changed)
      .flat()
      .filter((entry) => entry?.name === 'New');
    expect(found).toEqual([{ id: 7, level, name: 'New' }]);
    // The tree that was passed in must stay as it was.
    expect(names(tree).flat()).not.toContain('New');
    // A place that the tree does not have gives back the same object, not a copy.
    expect(withEntry(tree, { level: 'g9.f1', name: 'Lost' })).toBe(tree);
  },
);
