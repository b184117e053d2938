import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { CageCardService } from '#/api/cages/CageCardService';
import { LedgerService } from '#/api/finance/LedgerService';
import { AppAlert } from '#/core/alerts';
import { KitSell, type KitSellProps } from './KitSell';

const accepted = <Data,>(data: Data) => ({ status: 200, ok: true, data });
const acme = { id: 7, name: 'Ann', company_name: 'Acme', email: 'ann@acme.example' };
const bob = { id: 8, name: 'Bob', email: '' };
const afterSave = jest.fn();
const closeModal = jest.fn();

beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(LedgerService, 'getContacts').mockResolvedValue(accepted({ contacts: [acme, bob] }) as never);
  jest.spyOn(AppAlert, 'show').mockImplementation(() => {});
});

const press = (text: string) => act(async () => void fireEvent.press(screen.getByText(text)));

async function sell(kits: KitSellProps['kits'], price: string, buyer?: string) {
  render(<KitSell kits={kits} afterSave={afterSave} closeModal={closeModal} />);
  fireEvent.changeText(screen.getByLabelText('Sale Price *'), price);
  if (buyer) {
    await press('Sold to');
    await press(buyer);
  }
  await press('Mark as Sold');
}

test('a sale needs a price, and the form goes once the sale is recorded', async () => {
  await sell({ id: 3, name: '', given_id: 'A-1' }, '');
  expect(screen.getByText('Mark A-1 as Sold')).toBeTruthy();
  expect(screen.getByText('Sale price is mandatory.')).toBeTruthy();
  expect(screen.queryByText('Confirm')).toBeNull();

  fireEvent.changeText(screen.getByLabelText('Sale Price *'), '0');
  await press('Mark as Sold');
  expect(screen.getByText('Are you sure you want to sold A-1?')).toBeTruthy();
  afterSave.mockResolvedValueOnce(false);
  await press('Confirm');
  expect(closeModal).not.toHaveBeenCalled();

  await press('Confirm');
  expect(afterSave.mock.calls).toEqual([
    [undefined, '0', null],
    [undefined, '0', null],
  ]);
  expect(closeModal).toHaveBeenCalledTimes(1);
});

test('the question about a buyer shows that the address is missing, and the rabbit is only sold', async () => {
  await sell({ id: 3, given_id: 'A-1' }, '25', 'Bob');
  expect(screen.getByText('Are you sure you want to transfer A-1?')).toBeTruthy();
  expect(screen.getByText('We will transfer A-1 to the email address: ')).toBeTruthy();
  await press('Confirm');
  expect(afterSave).toHaveBeenCalledWith(undefined, '25', null);
});

test('several are sold to somebody only when each of them can be transferred', async () => {
  const check = jest
    .spyOn(CageCardService, 'checkTransferrable')
    .mockResolvedValueOnce(accepted({ message: 'Kit is transferrable to this email.' }))
    .mockResolvedValueOnce(accepted({ message: 'This is your own rabbitry.' }))
    .mockResolvedValue(accepted({ message: 'Breeder is transferrable to this email.' }));
  await sell([{ id: 3 }, { id: 4 }], '25', 'Acme (ann@acme.example)');
  expect(screen.getByText('Are you sure you want to transfer 2 Kits?')).toBeTruthy();
  await press('Confirm');
  expect(check.mock.calls.map(([id]) => id)).toEqual([3, 4]);
  expect(AppAlert.show).toHaveBeenCalledWith('Failed email', 'Something wrong - This is your own rabbitry.');
  expect(afterSave).not.toHaveBeenCalled();

  await press('Confirm');
  expect(afterSave).toHaveBeenCalledWith(acme.email, '25', null);
});
