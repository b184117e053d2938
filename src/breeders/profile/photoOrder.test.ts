import type { ImageRef } from '#/api/images/ImageRef';
import { photoOrder } from './photoOrder';

const pictures = (paths: string) => [...paths].map((path) => ({ path }) as ImageRef);

test.each([
  ['A', 'C', 'CA'],
  ['AB', 'C', 'ACB'],
  ['AB', 'CD', 'ACDB'],
  ['', 'C', 'C'],
  ['ABCDE', 'F', 'ABCDF'],
])('to the pictures %s the photos %s are added as %s', (stored, picked, order) => {
  expect(photoOrder({ images: pictures(stored) }, [...picked]).join('')).toBe(order);
});
