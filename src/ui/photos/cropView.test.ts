import { cutOf, filledView, wholeView } from './cropView';

const wide = { width: 4000, height: 3000 };

test.each([
  ['as it opens: the middle', wholeView, { originX: 500, originY: 0, width: 3000 }],
  [
    'dragged far to the right: its left end',
    { x: 999, y: 50, zoom: 1 },
    { originX: 0, originY: 0, width: 3000 },
  ],
  ['dragged far to the left: its right end', { x: -999, y: 0, zoom: 1 }, { originX: 1000, width: 3000 }],
  ['at double size: half of it', { x: 0, y: 0, zoom: 2 }, { originX: 1250, originY: 750, width: 1500 }],
  ['pinched too small: it still fills the frame', { x: 0, y: 0, zoom: 0.2 }, { originX: 500, width: 3000 }],
])('what is cut out of a photo %s', (_name, view, cut) => {
  expect(cutOf(filledView(view, wide, 300), wide, 300)).toMatchObject(cut);
});
