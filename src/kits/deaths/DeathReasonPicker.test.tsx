import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { BreederService } from '#/api/breeders/BreederService';
import { KitService } from '#/api/kits/KitService';
import { AppAlert } from '#/core/alerts';
import { DeathReasonPicker } from './DeathReasonPicker';

const answer = (data: object, status = 200) => ({ status, ok: status === 200, data });
const press = (text: string) => act(async () => void fireEvent.press(screen.getByText(text)));

const afterSave = jest.fn();
const closeModal = jest.fn();
let ofKit: jest.SpyInstance;
let ofBreeder: jest.SpyInstance;

beforeEach(() => {
  jest.clearAllMocks();
  const reasons = ['Heat', '', ' ', 'null', 'Old age'];
  jest.spyOn(BreederService, 'getDeathReasons').mockResolvedValue(answer({ reasons }));
  jest.spyOn(AppAlert, 'show').mockImplementation(() => {});
  ofKit = jest.spyOn(KitService, 'saveDeatReason').mockResolvedValue(answer({}));
  ofBreeder = jest.spyOn(BreederService, 'saveDeathReason').mockResolvedValue(answer({}));
});

async function open(animal: { KitId?: number; isFromKits?: boolean; breederId?: number }) {
  render(
    <DeathReasonPicker {...animal} selectedReason="Heat" afterSave={afterSave} closeModal={closeModal} />,
  );
  await act(async () => {});
}

test.each([
  [{ KitId: 4, isFromKits: true }, [[4, 'Old age']], [], undefined],
  [{ breederId: 5 }, [], [[5, { value: 'Old age', isSelected: true }]], undefined],
  [{}, [], [], 'Old age'],
])('for %j the tapped cause is saved or handed over', async (animal, kitCalls, breederCalls, handed) => {
  await open(animal);
  expect(screen.getByRole('radio', { checked: true })).toHaveTextContent(/^Heat/);
  expect(screen.getAllByRole('radio')).toHaveLength(2);
  await press('SAVE');
  expect(AppAlert.show).toHaveBeenCalledWith('', 'Select the died reason first.');

  await press('Old age');
  await press('SAVE');
  expect(ofKit.mock.calls).toEqual(kitCalls);
  expect(ofBreeder.mock.calls).toEqual(breederCalls);
  expect(afterSave.mock.calls).toEqual([[handed]]);
  expect(closeModal).toHaveBeenCalledTimes(1);
});

test('a refused cause keeps the sheet open, and no death follows', async () => {
  ofBreeder.mockResolvedValue(answer({ errors: { value: ['Too long.'] } }, 422));
  await open({ breederId: 5 });
  await press('Old age');
  await press('SAVE');
  expect(AppAlert.show).toHaveBeenCalledWith('Failed', 'Too long.');
  expect(afterSave).not.toHaveBeenCalled();
  expect(closeModal).not.toHaveBeenCalled();
});

test('the sheet stays while the cause is saved, but not the death', async () => {
  afterSave.mockResolvedValueOnce(false);
  await open({ KitId: 4, isFromKits: true });
  await press('Old age');
  await press('SAVE');
  expect(closeModal).not.toHaveBeenCalled();
  await press('SAVE');
  expect(ofKit).toHaveBeenCalledTimes(2);
  expect(closeModal).toHaveBeenCalledTimes(1);
});
