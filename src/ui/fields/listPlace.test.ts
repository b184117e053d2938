import { listPlace } from './listPlace';

const phone = { width: 390, top: 40, bottom: 800 };

test.each([
  [
    'below its field',
    { left: 16, top: 100, width: 358, height: 60 },
    200,
    { left: 16, top: 164, width: 358, maxHeight: 200 },
  ],
  [
    'above a field at the foot',
    { left: 16, top: 700, width: 358, height: 60 },
    200,
    { left: 16, top: 496, width: 358, maxHeight: 200 },
  ],
  [
    'as high as it may',
    { left: 16, top: 100, width: 358, height: 60 },
    5000,
    { left: 16, top: 164, width: 358, maxHeight: 300 },
  ],
  [
    'inside the window',
    { left: 324, top: 100, width: 50, height: 60 },
    100,
    { left: 266, top: 164, width: 120, maxHeight: 100 },
  ],
])('a list opens %s', (_, field, height, place) => {
  expect(listPlace(field, height, phone)).toEqual(place);
});
