import { fireEvent, render, screen } from '@testing-library/react-native';

import { ActionButton } from './ActionButton';
import { BlockButton } from './BlockButton';
import { PickerButton } from './PickerButton';
import { RadiusButton } from './RadiusButton';

const onPress = jest.fn();
beforeEach(() => onPress.mockClear());

test('RadiusButton stays in progress, and silent, until its owner says otherwise', () => {
  const button = (progress: { isProgress?: boolean }) => (
    <RadiusButton progressText="Save changes..." title="Save" onPress={onPress} {...progress} />
  );
  render(button({ isProgress: true }));
  screen.rerender(button({}));
  fireEvent.press(screen.getByText('Save changes...'));
  expect(onPress).not.toHaveBeenCalled();
  screen.rerender(button({ isProgress: false }));
  fireEvent.press(screen.getByText('Save'));
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('a disabled PickerButton still explains itself', () => {
  render(
    <PickerButton
      infoview
      isDisabled
      helperText="As on the pedigree."
      title="Breed"
      value=""
      onPress={onPress}
    />,
  );
  fireEvent.press(screen.getByText('Breed'));
  expect(onPress).not.toHaveBeenCalled();
  fireEvent.press(screen.getByRole('button', { name: 'About Breed' }));
  expect(screen.getByText('As on the pedigree.')).toBeTruthy();
  fireEvent.press(screen.getByText('Done'));
  expect(screen.queryByText('As on the pedigree.')).toBeNull();
});

test('BlockButton tells its type, and nothing while it loads', () => {
  render(<BlockButton isLoading type="Change Password" onPress={onPress} />);
  fireEvent.press(screen.getByText('Change Password'));
  expect(onPress).not.toHaveBeenCalled();
  screen.rerender(<BlockButton type="Change Password" onPress={onPress} />);
  fireEvent.press(screen.getByText('Change Password'));
  expect(onPress).toHaveBeenCalledWith('Change Password');
});

test('an empty ActionButton is no button', () => {
  render(<ActionButton actionType="Empty" onPress={onPress} />);
  expect(screen.queryByRole('button')).toBeNull();
  expect(screen.queryByText('Empty')).toBeNull();
});
