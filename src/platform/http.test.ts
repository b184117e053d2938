import { NativeModules } from 'react-native';

import { clearCookies, escapeAddress } from './http';

test('an address loses every character that would have iOS escape it again', () => {
  expect(
    escapeAddress('http://[::1]:81/admin/x?order=name|asc&filters[breed]=Rex é&q=5%25&timezone:A/B'),
  ).toBe('http://[::1]:81/admin/x?order=name%7Casc&filters%5Bbreed%5D=Rex%20%C3%A9&q=5%25&timezone:A/B');
});

test('a phone that has no cookies keeps nobody from signing in', async () => {
  jest.useFakeTimers();
  NativeModules.Networking.clearCookies = () => {};
  const cleared = clearCookies();
  jest.runOnlyPendingTimers();
  await expect(cleared).resolves.toBeUndefined();
});
