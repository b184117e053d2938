import { act, renderHook } from '@testing-library/react-native';

import { BreederService } from '#/api/breeders/BreederService';
import { AppAlert } from '#/core/alerts';
import { pickDocument } from '#/platform/documents';
import { useAttachmentEditor } from './useAttachmentEditor';

jest.mock('#/platform/documents', () => ({ pickDocument: jest.fn() }));
jest.mock('expo-image-picker', () => ({ requestCameraPermissionsAsync: async () => ({ granted: false }) }));

const megabyte = 1_048_576;
const papers = { uri: 'file:///papers.pdf', type: 'application/pdf', name: 'papers.pdf', size: megabyte };

afterEach(() => jest.restoreAllMocks());

test.each([
  [200, { status: true }, 'File Upload successfully', 1],
  [403, { message: 'No permission' }, 'File unable to upload\nNo permission', 0],
])('an upload answered with %p', async (status, data, told, closed) => {
  const send = jest
    .spyOn(BreederService, 'addAttachment')
    .mockResolvedValue({ status, ok: status < 300, data } as never);
  const show = jest.spyOn(AppAlert, 'show').mockImplementation(() => {});
  const onSaved = jest.fn();
  const view = renderHook(() => useAttachmentEditor({ associatedId: 5, onSaved }));
  const editor = () => view.result.current;
  const pick = async (file: typeof papers | null) => {
    jest.mocked(pickDocument).mockResolvedValue(file);
    await act(() => editor().pickFile());
  };

  await act(async () => editor().setTitle('Papers'));
  expect(editor().canSave).toBe(false);
  await pick({ ...papers, size: megabyte + 1 });
  expect(editor()).toMatchObject({ isTooLarge: true, canSave: false });
  await pick(papers);
  await pick(null);
  expect(editor()).toMatchObject({ fileName: 'papers.pdf', canSave: true });
  await act(async () => void (await editor().save()));

  const file = { uri: papers.uri, type: papers.type, name: papers.name };
  expect(send).toHaveBeenCalledWith({
    ...{ title: 'Papers', associated_id: 5, description: '', associated_type: 'breeder' },
    file,
  });
  expect(show.mock.calls.map(([, message]) => message)).toEqual([told]);
  expect(onSaved).toHaveBeenCalledTimes(closed);
  expect(editor().title).toBe('Papers');
});

test('whoever does not let the app use the camera reads how to allow it', async () => {
  const show = jest.spyOn(AppAlert, 'show').mockImplementation(() => {});
  const view = renderHook(() => useAttachmentEditor({ associatedId: 5, onSaved() {} }));
  await act(() => view.result.current.takePhoto());
  expect(show).toHaveBeenCalledWith('Failed', expect.stringContaining('settings'));
});
