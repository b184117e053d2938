import { act, fireEvent, render, screen } from '@testing-library/react-native';

import type { Kit } from '#/api/kits/Kit';
import { KitService } from '#/api/kits/KitService';
import type { Litter } from '#/api/litters/Litter';
import { getLitter } from '#/api/LocalCache';
import { AppAlert } from '#/core/alerts';
import { litterKits } from '#/kits/groups/litterKits';
import { ButcherLitterModal } from './ButcherLitterModal';

jest.mock('#/core/settings/askSettings');

const litter: Litter = { id: 7, given_id: '12', weight_unit_short: 'kg' };
const kits: Kit[] = [
  { id: 1, given_id: '12-1' },
  { id: 2, given_id: '12-2' },
];
const answer = <Data,>(status: number, data: Data) => ({ status, ok: status < 300, data });

test('butchered kits leave the copy of the litter; refused ones stay, and so does the form', async () => {
  jest.spyOn(litterKits, 'ask').mockResolvedValue(answer(200, kits));
  const send = jest.spyOn(KitService, 'butcherKits').mockResolvedValue(answer(422, { message: 'No' }));
  const show = jest.spyOn(AppAlert, 'show').mockImplementation(() => {});
  const [afterSave, closeModal] = [jest.fn(), jest.fn()];
  render(<ButcherLitterModal afterSave={afterSave} closeModal={closeModal} litter={litter} />);
  await screen.findByText('12-2');
  const press = (name: string) => act(async () => void fireEvent.press(screen.getByText(name)));

  await press('12-2');
  fireEvent.changeText(screen.getByLabelText('Butchered Weight'), '1,4');
  await press('Save');
  expect(show).toHaveBeenCalledWith('Failed', 'No');
  expect(closeModal).not.toHaveBeenCalled();
  expect(await getLitter(7)).toEqual(kits);

  send.mockResolvedValue(answer(200, { status: true }));
  await press('Save');
  const butcher_weight = { amount: 1.4, unit: 'Pounds' };
  expect(send.mock.lastCall?.[0]).toMatchObject({ litter_id: 7, kits: [{ id: 2, butcher_weight }] });
  expect(afterSave).toHaveBeenCalledTimes(1);
  expect(closeModal).toHaveBeenCalledTimes(1);
  expect(await getLitter(7)).toEqual([kits[0]]);
});
