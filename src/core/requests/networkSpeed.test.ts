import { isNetworkFast, noteRequestTime } from './networkSpeed';

test('a busy device makes no slow network, and a slow network is noticed', () => {
  [40, 60, 900, 1200].forEach(noteRequestTime);
  expect(isNetworkFast()).toBe(true);
  Array.from({ length: 10 }, () => 1000).forEach(noteRequestTime);
  expect(isNetworkFast()).toBe(false);
});
