import AsyncStorage from '@react-native-async-storage/async-storage';

import { deviceStorage } from './deviceStorage';
import { TokenStorage } from './TokenStorage';

const mockSecrets = new Map<string, string>();

jest.mock('expo-secure-store', () => ({
  getItemAsync: async (key: string) => mockSecrets.get(key) ?? null,
  setItemAsync: async (key: string, text: string) => void mockSecrets.set(key, text),
  deleteItemAsync: async (key: string) => void mockSecrets.delete(key),
}));

beforeEach(async () => {
  mockSecrets.clear();
  await deviceStorage.clear();
});

test('the token is kept in the secure store alone', async () => {
  expect(await TokenStorage.getAccessToken()).toBe('');
  await TokenStorage.setAccessToken('session=abc');
  expect(await TokenStorage.getAccessToken()).toBe('session=abc');
  expect(mockSecrets.get('AccessToken')).toBe('session=abc');
  expect(await AsyncStorage.getItem('AccessToken')).not.toContain('abc');
});

test('a plain token of an older version moves over', async () => {
  await AsyncStorage.setItem('AccessToken', 'session=old');
  expect(await TokenStorage.getAccessToken()).toBe('session=old');
  expect(mockSecrets.get('AccessToken')).toBe('session=old');
  expect(await AsyncStorage.getItem('AccessToken')).not.toContain('old');
  expect(await TokenStorage.getAccessToken()).toBe('session=old');
});

test('a token that outlived the app is deleted, not used', async () => {
  mockSecrets.set('AccessToken', 'session=former');
  expect(await TokenStorage.getAccessToken()).toBe('');
  expect(mockSecrets.size).toBe(0);
});

test('signing in right after clearing keeps the new token', async () => {
  await TokenStorage.setAccessToken('session=1');
  void deviceStorage.clear();
  TokenStorage.removeAccessToken();
  void TokenStorage.setAccessToken('session=2');
  expect(await TokenStorage.getAccessToken()).toBe('session=2');
});
