import type { Barn, Breeder, Kit, LedgerEntry } from './Barn';
import type { Day } from './days';
import { number } from './values';
import type { World } from './World';

type Sold = Breeder | Kit;

/** Finds the entry of a sale in the ledger again. It belongs to the breeder, or to the kit's litter. */
const markOf = (sold: Sold) => ({
  name: `Sale of ${sold.name || ('given_id' in sold ? sold.given_id : sold.tattoo)}`,
  debit: 1 as const,
  ...('litter_id' in sold
    ? { category_id: 1, associated_id: sold.litter_id }
    : { category_id: 2, associated_id: sold.id }),
});

/** The rabbit goes, its price comes into the ledger. */
export function sellFor(value: string, date: Day, sold: Sold, barn: Barn, world: World) {
  Object.assign(sold, { sold_at: date, sold_value: value });
  const amount = number(value.replace(',', '.'));
  if (!amount) return;
  const id = world.nextId();
  const entry = { id, date, amount, description: '', images: [], contact_id: 0, archived: 0 as const };
  barn.ledger.set(id, { ...entry, ...markOf(sold) });
}

export function takeBack(sold: Sold, barn: Barn) {
  Object.assign(sold, { sold_at: null, sold_value: '' });
  const mark = Object.entries(markOf(sold));
  const isIncome = (entry: LedgerEntry) =>
    mark.every(([member, value]) => entry[member as keyof LedgerEntry] === value);
  const income = [...barn.ledger.values()].find(isIncome);
  if (income) barn.ledger.delete(income.id);
}
