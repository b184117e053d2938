import { Alert } from 'react-native';

import { showAlert } from './alert';

test('a notice that is still to be read is not shown a second time; questions always are', () => {
  const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
  const notice = { title: '', message: 'No internet' };
  const buttons = [{ text: 'Yes' }, { text: 'No' }];
  const shown = () => alert.mock.calls.length;

  showAlert(notice);
  showAlert(notice);
  expect(shown()).toBe(1);
  showAlert({ ...notice, title: 'Failed' });
  expect(shown()).toBe(2);

  alert.mock.calls[0]?.[2]?.[0]?.onPress?.();
  showAlert(notice);
  expect(shown()).toBe(3);

  showAlert({ ...notice, buttons });
  showAlert({ ...notice, buttons });
  expect(shown()).toBe(5);
});
