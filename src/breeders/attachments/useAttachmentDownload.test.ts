import { act, renderHook } from '@testing-library/react-native';

import type { Attachment } from '#/api/breeders/Attachment';
import { BreederService } from '#/api/breeders/BreederService';
import { AppAlert, AppCustomAlert } from '#/core/alerts';
import { downloadFile, type DownloadResult } from '#/core/downloadFile';
import { useAttachmentDownload } from './useAttachmentDownload';

jest.mock('#/core/downloadFile', () => ({ downloadFile: jest.fn() }));

const papers = { id: 7, filename: 'papers.pdf', filetype: 'application/pdf' } as Attachment;

test.each<[string, string | undefined, DownloadResult, string[]]>([
  ['a file that arrives', 'https://host/file', 'done', ['Download Successfully']],
  ['a file that gets lost', 'https://host/file', 'failed', ['Failed']],
  ['a refused right to store it', 'https://host/file', 'denied', ['Permission denied']],
  ['one refused for good', 'https://host/file', 'never_ask_again', ['Storage Access']],
  ['a refusal in place of the address', '{"message":"No permission"}', 'done', ['Failed']],
  ['a script in place of the address', 'javascript:alert(1)', 'done', ['Failed']],
  ['no answer', undefined, 'done', []],
])('%s', async (_name, address, result, told) => {
  jest.spyOn(BreederService, 'getAttachmentUrl').mockResolvedValue(address);
  jest.mocked(downloadFile).mockResolvedValue(result);
  const titles: unknown[] = [];
  for (const alert of [AppAlert, AppCustomAlert]) {
    jest.spyOn(alert, 'show').mockImplementation((title) => void titles.push(title));
  }
  const view = renderHook(useAttachmentDownload);
  await act(() => view.result.current.download(papers));
  expect(titles).toEqual(told);
  expect(view.result.current.isDownloading).toBe(false);
});
