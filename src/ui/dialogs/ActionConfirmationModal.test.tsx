import { fireEvent, render, screen } from '@testing-library/react-native';
import { Modal } from 'react-native';

import type { ActionType } from '#/core/enums/recordActions';

import { ActionConfirmationModal } from './ActionConfirmationModal';

const labels = () => screen.queryAllByRole('button').map((button) => button.props.accessibilityLabel);

test.each<[ActionType, string, string[], string, string]>([
  ['Delete', 'Do you want to delete Clover?', ['Yes', 'No', 'Archive'], 'Archive', 'Archiving...'],
  ['Archive', 'Do you want to archive Clover?', ['Yes', 'No', 'Delete'], 'Yes', 'Archiving...'],
  ['Cull', 'Do you want to cull Clover?', ['Yes', 'No', 'Delete'], 'Yes', 'Culling...'],
  ['Undo Butcher', 'Do you want to undo butcher Clover?', ['Yes', 'No'], 'Yes', ''],
])('%s: asks "%s" and shows progress once answered', (actionType, question, buttons, press, progress) => {
  const onYesPress = jest.fn();
  const onOtherActionPress = jest.fn();
  const dialog = () => (
    <ActionConfirmationModal
      visible
      actionType={actionType}
      itemName="Clover"
      onOtherActionPress={onOtherActionPress}
      onYesPress={onYesPress}
    />
  );
  render(dialog());
  expect(screen.getByText(question)).toBeTruthy();
  expect(labels()).toEqual(buttons);

  fireEvent.press(screen.getByText(press));
  expect(press === 'Yes' ? onYesPress : onOtherActionPress).toHaveBeenCalledTimes(1);
  expect(screen.getByText(progress)).toBeTruthy();
  expect(labels()).toEqual([]);

  // Closed while it shows progress, it opens with its buttons again.
  fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose');
  screen.rerender(dialog());
  expect(labels()).toEqual(buttons);
});

test('"No" closes before it tells', () => {
  const told: string[] = [];
  render(
    <ActionConfirmationModal
      visible
      actionType="Breed"
      onNoPress={() => told.push('no')}
      onRequestClose={() => told.push('close')}
    />,
  );
  expect(screen.queryByText(/Do you want/)).toBeNull();
  fireEvent.press(screen.getByText('No'));
  expect(told).toEqual(['close', 'no']);
  expect(screen.queryByText('Yes')).toBeNull();
});
