import { Alert, AppState } from 'react-native';

import { showAlert } from './alert';

jest.mock('./device', () => ({ isAndroid: true }));
const device = jest.requireMock<{ isAndroid: boolean }>('./device');
const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
const shown = () => alert.mock.calls.map(([, message]) => message);
/** Presses the first button of the newest window. */
const answer = () => alert.mock.lastCall?.[2]?.[0]?.onPress?.();

test('messages show one after the other, and a notice that is still to be read only once', () => {
  const onYes = jest.fn();
  const question = { title: '', message: 'Log out?', buttons: [{ text: 'Yes', onPress: onYes }] };
  const notice = { title: '', message: 'No internet', isMerged: true };
  const refusal = { title: 'Failed', message: 'The birth was refused' };
  [question, notice, notice, question, { ...notice, title: 'Failed' }, refusal, refusal].forEach(showAlert);
  expect(shown()).toEqual(['Log out?']);

  for (let count = 0; count < 7; count++) answer();
  const refusals = [refusal.message, refusal.message];
  expect(shown()).toEqual(['Log out?', 'No internet', 'Log out?', 'No internet', ...refusals]);
  expect(onYes).toHaveBeenCalledTimes(2);
  showAlert(notice);
  expect(shown()).toHaveLength(7);
  answer();
});

test('a message is shown again when the user comes back to the app, and answers once', () => {
  alert.mockClear();
  const onYes = jest.fn();
  showAlert({ title: '', message: 'Log out?', buttons: [{ text: 'Yes', onPress: onYes }] });
  const closeFirst = alert.mock.lastCall?.[3]?.onDismiss;
  const [, tell] = jest.mocked(AppState.addEventListener).mock.calls[0] ?? [];
  tell?.('active');
  // The system closes the first window for the second one.
  closeFirst?.();
  answer();
  expect(shown()).toEqual(['Log out?', 'Log out?']);
  expect(onYes).toHaveBeenCalledTimes(1);
});

test('on iOS a message waits until the user is back in the app, and is shown once', () => {
  alert.mockClear();
  device.isAndroid = false;
  const [, tell] = jest.mocked(AppState.addEventListener).mock.calls[0] ?? [];
  Object.assign(AppState, { currentState: 'background' });
  showAlert({ title: 'Unable to connect', message: 'Try again' });
  showAlert({ title: '', message: 'Saved' });
  expect(shown()).toEqual([]);
  Object.assign(AppState, { currentState: 'active' });
  tell?.('active');
  tell?.('active');
  expect(shown()).toEqual(['Try again']);
  answer();
  expect(shown()).toEqual(['Try again', 'Saved']);
  answer();
});
