import { SortBy } from '#/core/helpers/SortBy';

test('texts are ordered whatever their case, numbers by size', () => {
  const rabbits = [
    { name: 'cherry', age: 10 },
    { name: 'Banana', age: 9 },
    { name: 'apple', age: 100 },
  ];
  const names = (list: typeof rabbits) => list.map(({ name }) => name);

  expect(names(rabbits.toSorted(SortBy('name')))).toEqual(['apple', 'Banana', 'cherry']);
  expect(names(rabbits.toSorted(SortBy('age', 'desc')))).toEqual(['apple', 'cherry', 'Banana']);
});
