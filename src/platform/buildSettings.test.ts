import { apiBaseUri } from './buildSettings';

jest.mock('expo-constants', () => ({ __esModule: true, default: { expoConfig: null } }));
jest.mock('expo', () => ({
  requireOptionalNativeModule: () => ({ manifest: '{"extra":{"apiStaging":"https://rabbits.example"}}' }),
}));

test('a package without settings still finds the server', () => {
  expect(apiBaseUri).toBe('https://rabbits.example/');
});
