/*
 * Checks the name of the PDF and what the user is told after each outcome of a download. Alerts,
 * crash reports, files and HTTP are mocked at the platform's edge, so the steps between them run
 * for real.
 */
import { NetworkStatus } from '#/core/requests/NetworkStatus';
import { showAlert } from '#/platform/alert';
import { askStoragePermission, shareFile, storeFile } from '#/platform/files';
import { platformFetch } from '#/platform/http';
import { downloadPedigree, pedigreeFileName } from './downloadPedigree';

jest.mock('#/platform/alert', () => ({ showAlert: jest.fn(), showToast: jest.fn() }));
jest.mock('#/platform/crashReports', () => ({ reportMessage: jest.fn() }));
jest.mock('#/platform/http', () => ({ platformFetch: jest.fn() }));
jest.mock('#/platform/files', () => ({
  askStoragePermission: jest.fn(async () => 'granted'),
  storeFile: jest.fn(async () => ({ uri: 'file:///p.pdf' })),
  shareFile: jest.fn(async () => {}),
}));

test.each([
  [14, 'Pedigree_03_03_2025_02_05_09.pdf'],
  [0, 'Pedigree_03_03_2025_12_05_09.pdf'],
])('a file made at %i o\'clock is called "%s"', (hour, name) => {
  // Months count from zero, so 2 is March and prints as 03. Hour 14 becomes 02, and hour 0 becomes
  // 12.
  expect(pedigreeFileName(new Date(2025, 2, 3, hour, 5, 9))).toBe(name);
});

const kit = { id: 8, isKit: true, isTab: false };

// A connection state of null means unknown and does not stop the download, so that row gets as far
// as the server's 500.
test.each([
  ['the PDF', true, 200, 'application/pdf', 'PDF shared successfully.'],
  ['a broken server', null, 500, 'application/json', 'Failed to view the pdf.'],
  ['no network', false, 0, '', 'Please check your Internet connection and try again.'],
])('%s is told as what it is', async (_, isOnline, status, type, message) => {
  jest.clearAllMocks();
  jest.spyOn(NetworkStatus, 'isConnected').mockResolvedValue(isOnline);
  // A response body can be read only once, so each call makes a new response.
  jest
    .mocked(platformFetch)
    .mockImplementation(async () => new Response('%PDF', { status, headers: { 'content-type': type } }));
  await downloadPedigree(kit, () => {});
  expect(showAlert).toHaveBeenCalledTimes(1);
  expect(showAlert).toHaveBeenCalledWith(expect.objectContaining({ message }));
  expect(storeFile).toHaveBeenCalledTimes(status === 200 ? 1 : 0);
  expect(shareFile).toHaveBeenCalledTimes(status === 200 ? 1 : 0);
  // Status 0 marks the offline row, which ends before any request and so has no address to
  // compare.
  if (status) expect(platformFetch).toHaveBeenCalledWith(expect.stringMatching(/admin\/kits\/8\/pdf$/));
});

test('a device that fails before the download is told, too', async () => {
  jest.mocked(askStoragePermission).mockRejectedValueOnce(new Error('no activity'));
  await downloadPedigree(kit, () => {});
  // Calls from the earlier tests are not cleared here, so only the last alert counts.
  expect(showAlert).toHaveBeenLastCalledWith(
    expect.objectContaining({ title: 'Download failed', message: 'File was unable to download.' }),
  );
});
