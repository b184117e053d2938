/*
 * Tests the plain functions behind the charts: ticks and scales, the room beside an axis, the
 * paths of lines and slices, and the order and width of bars. Nothing is rendered, since they take
 * numbers or rows and return their results.
 */
import { axisRoom } from './axisRoom';
import { barOrder, chartWidth, shortName, valuesWidth } from './barPlan';
import { linePath, nearestPlace } from './linePath';
import { pieSlices } from './pieSlices';
import { scale, ticksTo } from './scale';

// The count is only a goal: 70 with about 5 steps gives 7 steps of 10. No tick passes the highest
// value, so 0.35 ends at 0.3.
test.each([
  [9, 10, 0, [0, 1, 2, 3, 4, 5, 6, 7, 8, 9]],
  [0.35, 4, 0, [0, 0.1, 0.2, 0.3]],
  [70, 5, 1, [0, 10, 20, 30, 40, 50, 60, 70]],
  [2, 8, 1, [0, 1, 2]],
  [0, 8, 1, [0]],
])('an axis up to %p with about %p steps of at least %p', (highest, count, leastStep, ticks) => {
  expect(ticksTo(highest, count, leastStep)).toEqual(ticks);
});

test('the longest figure beside an axis is not cut', () => {
  // Six digits need 8 + 6 * 8 = 56, while a single one stays under the least room of 44.
  expect([9, 100_000].map((highest) => axisRoom([0, highest], 8, 44))).toEqual([44, 56]);
});

test('an axis reaches down to what is negative', () => {
  expect(ticksTo(4, 6, 1, -3)).toEqual([-3, -2, -1, 0, 1, 2, 3, 4]);
  // Seven units share 350 pixels, 50 each, so zero lies 4 * 50 = 200 from the top.
  const place = scale(4, 350, 0, -3);
  expect([-3, 0, 4].map(place)).toEqual([350, 200, 0]);
});

test('a line starts anew where the ages of the next kit begin', () => {
  const places = [
    { x: 1, y: 5 },
    { x: 2, y: 4 },
    { x: 1, y: 6 },
    { x: 1, y: 7 },
  ];
  // Only an x that falls, here from 2 to 1, starts a new line; an equal one goes on.
  expect(linePath(places)).toBe('M1 5L2 4M1 6L1 7');
  expect(nearestPlace(places, { x: 2, y: 3 })).toBe(places[1]);
  expect(nearestPlace(places, { x: 80, y: 3 })).toBeNull();
});

test('a pie draws its slices by their share, and one alone as a whole', () => {
  // 6 of 8 is a share of 0.75. Being over half a circle, its arc needs the large-arc flag set to
  // 1.
  const [half, none, rest] = pieSlices([6, 0, 2], 10);
  expect([half?.share, none?.share, rest?.share]).toEqual([0.75, 0, 0.25]);
  expect(half?.path).toContain('A10 10 0 1 1');
  expect(none?.path).toBe('');
  expect(rest?.path).toContain('A10 10 0 0 1');
  // One arc cannot draw a full circle, as its two ends would meet, so the path has two.
  expect(pieSlices([3], 10)[0]).toMatchObject({ x: 0, y: 0, path: expect.stringMatching(/A.*A/) });
  expect(pieSlices([0, 0], 10).map(({ path }) => path)).toEqual(['', '']);
});

test('bars stand with the highest first, under names that fit', () => {
  const rows = Object.entries({ A: 10, B: 30, D: 5, E: 5 }).map(([name, value]) => ({
    id: name,
    name,
    value,
  }));
  // D and E are equal, and the later row comes first.
  expect(barOrder(rows).map(({ name }) => name)).toEqual(['B', 'A', 'E', 'D']);
  expect(['Fifteen letters', 'Sixteen letters!'].map(shortName)).toEqual([
    'Fifteen letters',
    'Sixteen letters...',
  ]);
});

// Three bars ignore the width asked for and take 0.9 * 390 = 351; forty need 40 * 18 = 720.
test.each([
  [3, 500, 351],
  [4, undefined, 1000],
  [4, 500, 500],
  [40, 500, 720],
])('%p bars with %p asked for are %p wide on a phone', (bars, asked, width) => {
  expect(chartWidth(bars, 390, asked)).toBe(width);
});

test('forty kit weights have room beside each other', () => {
  // The longest value sets the room for all: six characters make 6 * 6 + 6 = 42 for each bar.
  const rows = Array.from({ length: 40 }, (_, id) => ({ id, name: '', value: id ? 9 : 126.67 }));
  // In its font such a number is 35 wide.
  expect(valuesWidth(rows)).toBeGreaterThan(40 * 35);
});
