import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { askCameraPermission, cameraPermission, openAppSettings } from '#/platform/QrCamera';

import { QRScanner } from './QRScanner';

let read: (text: string) => void;

jest.mock('#/platform/QrCamera', () => ({
  cameraPermission: jest.fn(),
  askCameraPermission: jest.fn(),
  openAppSettings: jest.fn(async () => {}),
  QrCamera: ({ onRead }: { onRead: typeof read }) => {
    read = onRead;
    return null;
  },
}));

const settle = () => act(() => new Promise<void>((done) => setTimeout(done)));

test('the camera is asked for, then hands on one code each time the scanner is drawn', async () => {
  jest.mocked(cameraPermission).mockResolvedValue('denied');
  jest.mocked(askCameraPermission).mockResolvedValue('granted');
  const onSucess = jest.fn();
  render(<QRScanner onSucess={onSucess} />);
  await settle();
  fireEvent.press(screen.getByText('Continue'));
  await settle();
  await act(() => ['first', 'second'].forEach(read));
  expect(onSucess.mock.calls).toEqual([['first']]);
  fireEvent.press(screen.getByLabelText('Torch'));
  await act(() => read('second'));
  expect(onSucess.mock.calls).toEqual([['first'], ['second']]);
});

test('who has blocked the camera is led to the settings of the system', async () => {
  jest.mocked(cameraPermission).mockResolvedValue('blocked');
  render(<QRScanner onSucess={() => {}} />);
  await settle();
  fireEvent.press(screen.getByText('Open settings'));
  expect(screen.queryByText('Continue')).toBeNull();
  expect(openAppSettings).toHaveBeenCalled();
});
