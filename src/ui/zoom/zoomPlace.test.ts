/*
 * Checks the bounds of a place on each axis, and that zooming keeps the point under the fingers.
 */
import { boundPlace, zoomAround } from './zoomPlace';

const frame = { width: 300, height: 500 };
const content = { width: 1000, height: 400 };

// At zoom 0.2 the content is 200 by 80, which leaves 100 and 420 free, hence 50 and 210.
test.each([
  ['far to the left', { x: -5000, y: 0, zoom: 1 }, { x: -700, y: 50 }],
  ['far to the right', { x: 80, y: 0, zoom: 1 }, { x: 0, y: 50 }],
  ['inside', { x: -100, y: -200, zoom: 2 }, { x: -100, y: -200 }],
  ['smaller than the frame', { x: -20, y: 300, zoom: 0.2 }, { x: 50, y: 210 }],
])('content that is %s', (_where, place, bound) => {
  expect(boundPlace(place, frame, content)).toEqual({ ...bound, zoom: place.zoom });
});

test('what lies under the fingers stays there', () => {
  const before = { x: -40, y: 10, zoom: 0.5 };
  const fingers = { x: 100, y: 200 };
  const after = zoomAround(before, 1.25, fingers);
  const under = ({ x, y, zoom }: typeof before) => [(fingers.x - x) / zoom, (fingers.y - y) / zoom];
  // Both sides give 280 and 380: the corner moves to -250, -275 as the zoom grows 2.5 times.
  expect(under(after)).toEqual(under(before));
});
