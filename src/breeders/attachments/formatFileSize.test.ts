import { formatFileSize } from './formatFileSize';

test.each([
  [5, '0 kb'],
  [500, '0.49 kb'],
  [1023, '1 kb'],
  [1536, '1.5 kb'],
  [1024 ** 2 - 1, '1024 kb'],
  [1024 ** 2, '1 mb'],
  [5 * 1024 ** 3, '5 gb'],
])('%p bytes are written as %p', (size, text) => {
  expect(formatFileSize(size)).toBe(text);
});
