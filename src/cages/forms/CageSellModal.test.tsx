/*
 * Runs the sale form of a cage against stubbed service calls. Both tests start from three loaded
 * kits with a price on the third, then press Save and follow the order of the sale: first the
 * transfer check, then the save, and closing only after an accepted answer.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { CageCardService } from '#/api/cages/CageCardService';
import type { Kit } from '#/api/kits/Kit';
import { AppAlert } from '#/core/alerts';
import { cageKits } from './cageKits';
import { CageSellModal } from './CageSellModal';

jest.mock('#/core/settings/askSettings');

const kits: Kit[] = [1, 2, 3].map((id) => ({ id, given_id: `12-${id}` }));
/**
 * Wraps data as a successful request, so a refusal in these tests comes from the content of the
 * data and not from the HTTP status.
 */
const answer = <Data,>(data: Data) => ({ status: 200, ok: true, data });

const show = jest.spyOn(AppAlert, 'show').mockImplementation(() => {});
/**
 * These spies have no stub yet and would call the real service; each test sets the answers it
 * needs before pressing Save.
 */
const check = jest.spyOn(CageCardService, 'checkTransferrable');
const sell = jest.spyOn(CageCardService, 'saveCage');
const closeModal = jest.fn();

/**
 * The async `act` lets the promises started by the press settle before the expectations run.
 */
const press = (name: string) => act(async () => void fireEvent.press(screen.getByText(name)));

beforeEach(async () => {
  // Clears recorded calls but keeps implementations, so `show` stays silent in each test.
  jest.clearAllMocks();
  jest.spyOn(cageKits, 'ask').mockResolvedValue(answer(kits));
  const cage = { id: 7, name: 'B7', all_kits_count: 3 };
  render(<CageSellModal afterSave={jest.fn()} cage={cage} closeModal={closeModal} />);
  // Waiting for the label also waits for the kits to load. Kits 1 and 2 get no price.
  fireEvent.changeText(await screen.findByLabelText('Price of 12-3'), '25');
});

test('nothing is sold to an address that may not have the records', async () => {
  check.mockResolvedValue(answer({ message: 'This is your own email.' }));
  // The trailing space shows that the address is trimmed before it is checked.
  fireEvent.changeText(screen.getByLabelText('Transfer To'), 'ann@x.test ');
  await press('Save');
  expect(check).toHaveBeenCalledWith(1, { email: 'ann@x.test' }, false);
  expect(show).toHaveBeenCalledWith('Failed', 'Failed to Transferrable mail');
  expect(sell).not.toHaveBeenCalled();
  expect(closeModal).not.toHaveBeenCalled();
});

test('the server decides about a sale without an address, and only a true status counts as sold', async () => {
  check.mockResolvedValue(answer({ message: 'Kit is transferrable to this email.' }));
  // An answer without `status` is refused even though the request itself succeeded.
  sell.mockResolvedValue(answer({}));
  await press('Save');
  expect(check).toHaveBeenCalledWith(1, { email: '' }, false);
  expect(show).toHaveBeenCalledWith('Failed', 'Failed to save the sell try again later');
  expect(closeModal).not.toHaveBeenCalled();

  sell.mockResolvedValue(answer({ status: true }));
  await press('Save');
  // Unpriced kits are sent too, with a null `sale_value`; only kit 3 carries '25'.
  const sold = kits.map((kit) => ({ ...kit, sale_value: kit.id === 3 ? '25' : null }));
  // The refused attempt called `saveCage` as well, so the last call is the one to look at.
  expect(sell.mock.lastCall).toEqual([7, { date: expect.anything(), transfer_to: '', kits: sold }]);
  expect(closeModal).toHaveBeenCalledTimes(1);
});
