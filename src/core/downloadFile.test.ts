import { shareFile, storeFile } from '#/platform/files';
import { platformFetch } from '#/platform/http';

import { downloadFile } from './downloadFile';

jest.mock('#/platform/http', () => ({ platformFetch: jest.fn() }));
jest.mock('#/platform/files', () => ({
  askStoragePermission: async () => 'granted',
  storeFile: jest.fn(async (_bytes, name: string, mime: string) => ({ uri: 'file:///x', name, mime })),
  shareFile: jest.fn(),
}));

const file = { address: 'https://host/pdf', name: '../a/b: 1.pdf', mime: 'application/pdf' };

function serve(status: number, type: string) {
  const headers = new Headers({ 'content-type': type });
  const answer = { ok: status === 200, status, headers, arrayBuffer: async () => new ArrayBuffer(3) };
  jest.mocked(platformFetch).mockResolvedValue(answer as unknown as Response);
}

test('the file is stored under a name that stays in its folder, and handed on', async () => {
  serve(200, 'application/pdf');
  expect(await downloadFile(file)).toBe('done');
  expect(shareFile).toHaveBeenCalledWith({ uri: 'file:///x', name: '_a_b_ 1.pdf', mime: 'application/pdf' });
});

test.each([
  ['an error', 500, 'application/pdf'],
  ['the sign-in page of an ended session', 200, 'text/html'],
  ['a refusal that comes as a success', 200, 'application/json'],
])('%s is not taken for the file', async (_name, status, type) => {
  jest.spyOn(console, 'warn').mockImplementation();
  jest.mocked(storeFile).mockClear();
  serve(status, type);
  expect(await downloadFile(file)).toBe('failed');
  expect(storeFile).not.toHaveBeenCalled();
});
