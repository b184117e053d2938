import { fullTree } from '#/pedigree/tree/fullTree.fixture';
import { levelItems } from './PedigreeLevelItem';

const subject = { level: 'me' };

test('the walk goes from generation to generation, father before mother', () => {
  const names = levelItems(fullTree(3), subject).map(({ entry }) => entry.name);
  expect(names).toEqual(['', 'f', 'm', 'ff', 'fm', 'mf', 'mm']);
});

test('it ends with the sixth generation, unless it starts beyond it', () => {
  expect(levelItems(fullTree(8), subject)).toHaveLength(63);
  expect(levelItems(fullTree(8), { level: 'g7.m3' })).toHaveLength(127);
});

test('an entry is called by its name, its generation and its sex', () => {
  const tree = fullTree(2);
  tree.g1 = { level: 'me', prefix: 'ABC', name: 'Max', sex: 'buck' };
  expect(levelItems(tree, subject).map(({ title }) => title)).toEqual([
    'ABC Max - Buck',
    ' f - Generation 2 - ',
    ' m - Generation 2 - ',
  ]);
});
