import { fireEvent, render, screen } from '@testing-library/react-native';

import { SwipeActionType } from '#/core/enums/recordActions';
import { AppText } from '#/ui/core/AppText';
import { SwipeRow } from './SwipeRow';

test('every action can be reached without swiping', () => {
  const [edit, open] = [jest.fn(), jest.fn()];
  render(
    <SwipeRow rightActions={[{ type: SwipeActionType.Edit, onPress: edit }]}>
      <AppText onPress={open}>Contact</AppText>
    </SwipeRow>,
  );
  fireEvent.press(screen.getByRole('button', { name: 'Edit' }));
  fireEvent.press(screen.getByText('Contact'));
  expect(edit).toHaveBeenCalledTimes(1);
  expect(open).toHaveBeenCalledTimes(1);
});
