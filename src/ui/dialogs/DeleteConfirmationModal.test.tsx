import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Modal } from 'react-native';

import { AppText } from '#/ui/core/AppText';
import { DeleteConfirmationModal } from './DeleteConfirmationModal';

const labels = () => screen.getAllByRole('button').map((button) => button.props.accessibilityLabel);

test('it is locked from the press until its owner hides it, and opens unlocked again', () => {
  const onDelete = jest.fn();
  const dialog = (visible: boolean) => (
    <DeleteConfirmationModal
      deleteTitle="Unarchive"
      deletingTitle="Unarchiving..."
      visible={visible}
      onDelete={onDelete}
    />
  );
  render(dialog(true));
  fireEvent.press(screen.getByText('Unarchive'));
  screen.rerender(dialog(true));
  fireEvent.press(screen.getByText('Unarchiving...'));
  expect(onDelete).toHaveBeenCalledTimes(1);
  screen.rerender(dialog(false));
  screen.rerender(dialog(true));
  fireEvent.press(screen.getByText('Unarchive'));
  expect(onDelete).toHaveBeenCalledTimes(2);
});

test.each([
  ['Delete', ['Cancel', 'Delete', 'Archive']],
  ['Archive', ['Cancel', 'Archive', 'Delete']],
  ['Cull', ['Cancel', 'Cull', 'Delete']],
  ['Sold', ['Cancel', 'Sold']],
])('beside "%s" it offers the other action, if there is one', (deleteTitle, expected) => {
  render(<DeleteConfirmationModal isOtherActionDisplay visible deleteTitle={deleteTitle} />);
  expect(labels()).toEqual(expected);
});

test("the system's back cancels, so that the same record can be asked about again", () => {
  function Row() {
    const [isAsking, setAsking] = useState(false);
    return (
      <>
        <AppText onPress={() => setAsking(true)}>Bin</AppText>
        <DeleteConfirmationModal visible={isAsking} onCancel={() => setAsking(false)} />
      </>
    );
  }
  render(<Row />);
  fireEvent.press(screen.getByText('Bin'));
  fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose');
  expect(screen.queryByText('Confirmation')).toBeNull();
  fireEvent.press(screen.getByText('Bin'));
  expect(screen.getByText('Confirmation')).toBeTruthy();
});
