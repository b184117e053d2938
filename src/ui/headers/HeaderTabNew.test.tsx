/*
 * Follows one tab strip through presses and new lists of tabs, telling the shown tab by the text
 * of its screen.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { AppText } from '#/ui/core/AppText';
import { HeaderTabNew } from './HeaderTabNew';

/**
 * Shared by all tabs and never cleared, so the check that nothing was called has to come before
 * the first press that counts.
 */
const onPress = jest.fn();

function strip(marked: string, disabled = false) {
  const tabs = ['Active', 'Sold', 'All'].map((title) => ({
    title,
    isSelected: title === marked,
    onPress: () => onPress(title),
    screen: <AppText>{`${title} rabbits`}</AppText>,
  }));
  return <HeaderTabNew disabled={disabled} tabs={tabs} />;
}

const shown = () => screen.getByText(/rabbits/).props.children;
const press = (name: string) => fireEvent.press(screen.getByRole('tab', { name }));

test('the shown tab is the pressed one until a new list marks another', () => {
  render(strip('Sold'));
  expect(shown()).toBe('Sold rabbits');
  press('Sold');
  expect(onPress).not.toHaveBeenCalled();
  press('All');
  expect(onPress).toHaveBeenCalledWith('All');
  expect(shown()).toBe('All rabbits');
  // No tab is marked in this list, and the first one is shown.
  screen.rerender(strip('nothing'));
  expect(shown()).toBe('Active rabbits');
  screen.rerender(strip('Sold', true));
  // The strip is disabled now, so the press leaves "Sold" in place.
  press('All');
  expect(shown()).toBe('Sold rabbits');
});
