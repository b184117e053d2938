import AsyncStorage from '@react-native-async-storage/async-storage';

import { clear, getItem, removeItem, setItem } from './keyValueStore';

const rabbit = '🐇';

beforeEach(clear);

test('a long text comes back whole, from pieces that Android can read', async () => {
  const text = `x${rabbit.repeat(600_000)}`;
  await setItem('breeders', text);
  expect((await getItem('breeders')) === text).toBe(true);
  const keys = await AsyncStorage.getAllKeys();
  const entries = await AsyncStorage.multiGet(keys);
  expect(entries.length).toBeGreaterThan(2);
  for (const [, piece] of entries) expect(Buffer.byteLength(piece ?? '')).toBeLessThan(1_500_001);
});

test('no piece outlives its entry', async () => {
  const long = 'x'.repeat(1_200_000);
  await setItem('breeders', long);
  await setItem('breeders', 'short');
  expect(await AsyncStorage.getAllKeys()).toEqual(['breeders']);
  expect(await getItem('breeders')).toBe('short');
  await setItem('breeders', long);
  await removeItem('breeders');
  expect(await AsyncStorage.getAllKeys()).toEqual([]);
});
