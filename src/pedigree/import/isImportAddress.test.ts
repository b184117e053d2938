import { isImportAddress } from './isImportAddress';

test.each([
  ['https://farm.example.org', true],
  ['HTTPS://My-Farm.Org/p/a_b-1~2.html?id=4&x=%20;y#top_1', true],
  ['https://localhost/p?x=1#a', true],
  ['http://farm.org', false],
  ['https://farm.org:8080/p', false],
  ['https://me@farm.org', false],
  ['https://127.0.0.1/p', false],
  ['https://-farm.org', false],
  ['https://farm', false],
  ['https://farm.org/a b', false],
  ['   ', false],
  [`https://${'a-'.repeat(50_000)}`, false],
])('%.60s', (text, isAccepted) => {
  expect(isImportAddress(text)).toBe(isAccepted);
});
