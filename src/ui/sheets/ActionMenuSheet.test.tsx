/*
 * Presses entries and the backdrop of a menu whose owner also holds a second sheet, and checks the
 * order of what follows. The component and the tests share `events`, where each callback leaves a
 * word, so one comparison shows both what ran and when.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { AppText } from '#/ui/core/AppText';
import { ActionMenuSheet } from './ActionMenuSheet';
import { BottomSheet } from './BottomSheet';

let events: string[];
beforeEach(() => {
  events = [];
});

/**
 * With `takesMenuAway` the menu is unmounted as soon as it closes, instead of staying with
 * `visible` false. The chosen entry must run either way.
 */
function KitRow({ takesMenuAway = false }) {
  const [isOpen, setOpen] = useState(true);
  const [isEditing, setEditing] = useState(false);
  function close() {
    events.push('close');
    setOpen(false);
  }
  function edit() {
    // While "Weigh" can still be found the menu is on screen, so an entry that runs too early
    // records a different word and fails the test.
    events.push(screen.queryByText('Weigh') ? 'edit below the menu' : 'edit');
    setEditing(true);
  }
  return (
    <>
      {(isOpen || !takesMenuAway) && (
        <ActionMenuSheet
          visible={isOpen}
          rows={[
            { icon: 'pencil-alt', label: 'Edit', onPress: edit },
            { icon: 'balance-scale', label: 'Weigh', onPress: () => events.push('weigh') },
            { icon: 'trash-alt', label: 'Delete', hidden: true, onPress: () => events.push('delete') },
          ]}
          onClose={close}
        />
      )}
      <BottomSheet title="Edit Kit" visible={isEditing} onClose={() => setEditing(false)}>
        <AppText>Name</AppText>
      </BottomSheet>
    </>
  );
}

test.each([false, true])('an entry runs once the menu has gone (taken away: %s)', (takesMenuAway) => {
  render(<KitRow takesMenuAway={takesMenuAway} />);
  expect(screen.queryByText('Delete')).toBeNull();
  fireEvent.press(screen.getByText('Edit'));
  expect(events).toEqual(['close', 'edit']);
  expect(screen.getByText('Edit Kit')).toBeTruthy();
});

test('closing the menu runs nothing', () => {
  render(<KitRow />);
  fireEvent.press(screen.getByTestId('backdrop'));
  expect(events).toEqual(['close']);
});
