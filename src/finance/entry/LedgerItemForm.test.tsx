import { act, fireEvent, render, screen } from '@testing-library/react-native';

import type { Breeder } from '#/api/breeders/Breeder';
import type { LedgerCategory } from '#/api/finance/LedgerCategory';
import { LedgerCategoryService } from '#/api/finance/LedgerCategoryService';
import type { LedgerEntry } from '#/api/finance/LedgerEntry';
import { LedgerService } from '#/api/finance/LedgerService';
import type { Litter } from '#/api/litters/Litter';
import { LitterService } from '#/api/litters/LitterService';
import { getLedgers, setLedgerCategories, setLedgers } from '#/api/LocalCache';
import { AppAlert } from '#/core/alerts';
import { LedgerItemForm } from './LedgerItemForm';
import type { LedgerFormParams } from './useLedgerForm';

const categories: LedgerCategory[] = ['Litter', 'Breeder', 'Feed'].map((name, index) => ({
  id: index + 1,
  name,
}));
const ok = <T,>(data: T) => ({ status: 200, ok: true, data });
const alert = jest.spyOn(AppAlert, 'show').mockImplementation(() => {});
const add = jest.spyOn(LedgerService, 'addNewLedger');
const update = jest.spyOn(LedgerService, 'updateLedger');
const askCategories = jest.spyOn(LedgerCategoryService, 'getLedgerCategories');
const ask = jest.spyOn(LedgerService, 'getLedgers');
const onCompleted = jest.fn();

/** What the server has by the time of a save. */
const store = (entry: LedgerEntry) =>
  ask.mockResolvedValue(ok({ ledger: { data: [entry], current_page: 1, last_page: 1 } }));

beforeEach(async () => {
  jest.clearAllMocks();
  await setLedgerCategories(categories);
  askCategories.mockResolvedValue(ok(categories));
  add.mockResolvedValue(ok({ id: 50 } as LedgerEntry));
});

async function open(params: Omit<LedgerFormParams, 'onCompleted'>) {
  render(<LedgerItemForm closeModal={jest.fn()} params={{ onCompleted, ...params }} />);
  await act(async () => {});
}
const type = (field: string, text: string) => fireEvent.changeText(screen.getByLabelText(field), text);
const press = (text: string) => act(async () => void fireEvent.press(screen.getByText(text)));

const parents = [
  { name: 'Max', sex: 'buck' },
  { name: 'Bella', sex: 'doe' },
];
const litter = { id: 8, given_id: '12', parents } as Litter;
const hay: LedgerEntry = {
  id: 40,
  date: '03/01/2026',
  name: 'Hay',
  category: { id: 3, name: 'Feed' },
  debit: 0,
  amount: '85.00',
};

test('an income of a breeder belongs to the breeder, and needs an amount', async () => {
  await open({ type: 'Income', breeder: { id: 7, name: 'Ivy', tattoo: '155' } as Breeder });
  expect(screen.getByText('Ivy : 155')).toBeTruthy();
  expect(screen.queryByLabelText('Add photo')).toBeNull();
  await press('Date');
  await press('Today');
  type('Name', 'Stud fee');
  await press('Add');
  expect(screen.getByText('The amount field is required.')).toBeTruthy();
  expect(screen.queryByText('The name field is required.')).toBeNull();
  expect(add).not.toHaveBeenCalled();

  type('Amount', '12.50');
  expect(screen.queryByText('The amount field is required.')).toBeNull();
  add.mockResolvedValueOnce({ status: 422, ok: false, data: { errors: { name: ['Too long.'] } } as never });
  await press('Add');
  expect(alert).toHaveBeenLastCalledWith('Failed', 'Too long.');
  expect(onCompleted).not.toHaveBeenCalled();
  await press('Add');
  expect(add).toHaveBeenLastCalledWith(
    expect.objectContaining({
      name: 'Stud fee',
      category_id: 2,
      category_name: 'Breeder',
      associated_id: 7,
      debit: 1,
      amount: '12.50',
      images: [],
    }),
  );
  expect(onCompleted).toHaveBeenCalledTimes(1);
});

test('a corrected amount leaves all else as it is by now, and a category that the device has no list of', async () => {
  const feed = { ...hay, category: { id: 9, name: 'Bedding' }, date: '03/02/2026' };
  // The entry has moved to another day, on which nobody looks for it at first.
  ask.mockResolvedValueOnce(ok({ ledger: { data: [], current_page: 1, last_page: 1 } }));
  store(feed);
  update.mockResolvedValue(ok(feed));
  // Another device has changed the date format since.
  await open({ ledger: { ...hay, category: feed.category, date: '25/03/2026' } });
  type('Amount', '90');
  await press('Save changes');
  expect(update).toHaveBeenCalledWith(
    expect.objectContaining({
      id: 40,
      amount: '90',
      category_id: 9,
      category_name: 'Bedding',
      date: feed.date,
    }),
  );
});

test('what was changed before the categories came is kept, saved, and put into the copy of the ledger', async () => {
  store(hay);
  let answer = (_: { status: number; ok: boolean; data: LedgerCategory[] | null }) => {};
  askCategories.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  await setLedgers({ ledgers: [hay] }, 'AllAllDate (desc)');
  await open({ ledger: hay });
  type('Name', 'Straw');
  await act(async () => answer(ok(categories.slice())));
  update.mockResolvedValue(ok({ ...hay, name: 'Straw' }));
  await press('Save changes');
  expect(update).toHaveBeenCalledWith(
    expect.objectContaining({ id: 40, name: 'Straw', category_id: 3, amount: '85.00', associated_id: null }),
  );
  expect((await getLedgers('AllAllDate (desc)'))?.ledgers[0]?.name).toBe('Straw');
});

test('an entry stays with its litter, whether that can be named or not, until another category is chosen', async () => {
  const ofLitter = { ...hay, category: { id: 1, name: 'Litter' }, associated_id: 8 };
  store(ofLitter);
  const askLitter = jest
    .spyOn(LitterService, 'getLitter')
    .mockRejectedValueOnce(new Error('Network request failed'));
  update.mockResolvedValue(ok(ofLitter));
  await open({ ledger: ofLitter });
  await press('Save changes');
  expect(update).toHaveBeenLastCalledWith(expect.objectContaining({ associated_id: 8, category_id: 1 }));
  screen.unmount();

  askLitter.mockResolvedValueOnce(ok(litter));
  await open({ ledger: ofLitter });
  expect(screen.getByText('12 : Bella/Max')).toBeTruthy();
  await press('Category');
  await press('All');
  await press('Save changes');
  expect(update).toHaveBeenLastCalledWith(
    expect.objectContaining({ associated_id: null, category_id: '', category_name: 'ledger' }),
  );
});
