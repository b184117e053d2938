import { createHash } from 'node:crypto';

const mockDigest = (algorithm: string, text: string) => createHash(algorithm).update(text).digest('hex');

jest.mock('expo-crypto', () => ({
  CryptoDigestAlgorithm: { SHA1: 'sha1' },
  digestStringAsync: async (algorithm: string, text: string) => mockDigest(algorithm, text),
}));

function serviceOf(ISPRODUCTION: boolean) {
  jest.resetModules();
  const buildSettings = { cloudName: 'barn', cloudKey: '123', cloudSecret: 'abc', cloudPreset: 'open' };
  jest.doMock('#/platform/buildSettings', () => ({
    ...{ buildSettings, ISPRODUCTION, apiBaseUri: 'https://server/', imageHostUri: 'https://host/' },
  }));
  return (require('./ImageUploadService') as typeof import('./ImageUploadService')).ImageUploadService;
}

test('only a production build signs, and the folder is part of what it signs', async () => {
  jest.spyOn(Date, 'now').mockReturnValue(1_700_000_000_900);
  const endpoint = 'https://host/v1_1/barn/image/upload';
  expect(await serviceOf(false).GetUploadUrl('kits')).toBe(`${endpoint}?upload_preset=open`);
  const signature = mockDigest('sha1', 'folder=kits&timestamp=1700000000abc');
  expect(await serviceOf(true).GetUploadUrl('kits')).toBe(
    `${endpoint}?api_key=123&timestamp=1700000000&signature=${signature}&folder=kits`,
  );
});
