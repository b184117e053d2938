/*
 * Lets a visitor and a second device work on the same animals at the same time. The visitor opens
 * a form, the other device changes the data behind it, and the visitor then saves. The outcome is
 * read back through the other device, so it is the server's state that is checked and not what the
 * screen claims.
 */
import { strict as assert } from 'node:assert';

import { type Walk, walk } from './harness/walk';

type Other = Walk['other'];
type Kit = { id: number; given_id: string; sold_at: string | null; color: string; cage: string };

/** The kits with these numbers, as another device sees them. */
async function findKits<Numbers extends readonly string[]>(other: Other, ...numbers: Numbers) {
  const { kits } = await other.read<{ kits: { data: Kit[] } }>('kits?perPage=all');
  const found = numbers.map(
    (number) => kits.data.find(({ given_id }) => given_id === number) ?? assert.fail(number),
  );
  // The mapped type gives a tuple as long as the arguments, so callers can destructure without
  // checking for undefined.
  return found as { [Place in keyof Numbers]: Kit };
}

walk(
  'Kits are sold while another phone moves and sells some of them',
  async ({ visitor, other, kept }) => {
    const [first, moved, sold, last] = await findKits(other, '2201', '2202', '2203', '2204');
    // Reads the kit anew each time. The objects from findKits are copies from the start of the
    // walk and don't show later sales.
    const isSold = async ({ id }: Kit) => Boolean((await other.read<Kit>(`kits/${id}`)).sold_at);

    await visitor.press('Litter');
    const sell = async () => {
      await visitor.press('Menu of litter 22');
      await visitor.pressInDialog('Sell');
    };
    await sell();
    await visitor.type('Price of 2201', '20');
    await visitor.type('Price of 2202', '25');
    // Moves 2202 to litter 18 while its price is already typed into the open form. The sale has to
    // hold for it all the same.
    await other.send('foster-update', { kit_id: moved.id, litter_id: kept.litter('18').id });
    await visitor.press('Save');
    await visitor.reads('All Litter kit sold successfully');
    assert.deepEqual([await isSold(first), await isSold(moved)], [true, true]);

    await sell();
    await visitor.press('Entire Litter');
    await visitor.type('Entire sale price', '90');
    // The other device sells 2203 while the form still counts it under the entire litter.
    await other.send(`kits/${sold.id}/sold`, { sold: 1, value: '12' });
    await visitor.press('Save');
    // The first save must stop and tell of the sold kit. The check after it shows that 2204 wasn't
    // sold along the way.
    await visitor.reads(/2203 has been sold\./);
    assert.equal(await isSold(last), false);
    // Two are left to bring the price.
    assert.equal(await visitor.field('Average sale per kit').inputValue(), '45.00');
    // The price of 90 stays and is now shared by two kits, 45.00 each. Only this second save sells
    // them.
    await visitor.press('Save');
    await visitor.reads('All Litter kit sold successfully');
    assert.equal(await isSold(last), true);
  },
  { isSignedIn: true },
);

walk(
  'A fostered kit is told from the one whose number it shares',
  async ({ visitor, other }) => {
    const [own, fostered] = await findKits(other, '2201', '1703');
    // The list entry has no litter in its type, so the kit is read by itself to learn where the
    // other one has to go.
    const { litter_id } = await other.read<{ litter_id: number }>(`kits/${own.id}`);
    // Gives 1703 the number 2201 before it moves into the same litter, so two kits there differ
    // only by id and origin.
    await other.change(`kits/${fostered.id}`, { given_id: '2201', image: null });
    await other.send('foster-update', { kit_id: fostered.id, litter_id });

    await visitor.press('Litter');
    await visitor.press('Menu of litter 22');
    await visitor.pressInDialog('Sell');
    // The label names the litter the kit came from, which tells the fostered kit from the litter's
    // own 2201.
    await visitor.type('Price of 2201, Litter 17', '20');
    await visitor.press('Save');
    await visitor.reads('All Litter kit sold successfully');
    const sold = [own, fostered].map(async ({ id }) => (await other.read<Kit>(`kits/${id}`)).sold_at);
    // Only the fostered kit got a price, so only it may be sold. A sale matched by number could
    // have hit the other.
    assert.deepEqual((await Promise.all(sold)).map(Boolean), [false, true]);
  },
  { isSignedIn: true },
);

walk(
  'Marked kits get a new cage although one of them is still being saved',
  async ({ visitor, other, rabbitry }) => {
    await visitor.press('Litter');
    await visitor.press('Kits');
    await visitor.press('Menu of 1703');
    await visitor.pressInDialog('Edit');
    await visitor.type('Color', 'Lilac');
    // The long delay keeps the first save under way while the same kit is marked and given a cage.
    // The returned function is called only after both saves were pressed.
    const answer = rabbitry.fail({ match: 'PUT admin/kits/', delay: 60_000 });
    await visitor.press('Save');
    await visitor.press('Close');

    await visitor.hold('1703');
    await visitor.press('Edit the marked kits');
    await visitor.typeInDialog('Cage', 'Z9');
    await visitor.pressInDialog('Save');
    answer();
    await visitor.reads('Kit save successfully');
    const [{ color, cage }] = await findKits(other, '1703');
    // Both changes must survive: the colour of the slow save and the cage of the later one. If
    // either sent its old copy of the whole kit last, one would be lost.
    assert.deepEqual([color, cage], ['Lilac', 'Z9']);
  },
  { isSignedIn: true },
);

walk(
  'Genes and notes of a doe join those that somebody else writes down',
  async ({ visitor, other, kept }) => {
    const acorn = `breeders/${kept.breeder('Acorn').id}`;
    // A picture would go back with the address by which the other device reaches the server.
    const image = null;
    await other.change(acorn, { genotype: ['A', '_', 'B', '_'], image });
    await visitor.press('Breeder');
    await visitor.press('Menu of Acorn');
    await visitor.press('Edit');
    await visitor.press(/^C1/);
    await visitor.press('cchl');
    // Changes the first two pairs while the visitor's form still holds A _ B _ and a new value for
    // the third.
    await other.change(acorn, { genotype: ['A', 'a', 'B', 'b'], image });
    await visitor.press('Save changes');
    await visitor.reads('Breeder Updated Successfully');
    const { genotype } = await other.read<{ genotype: string[] }>(acorn);
    // The visitor touched only the third pair, so the first two keep what the other device wrote.
    assert.deepEqual(genotype.slice(0, 6), ['A', 'a', 'B', 'b', 'cchl', '_']);

    type Entry = { id: number; notes: string | null };
    const { g1 } = await other.read<{ g1: Entry }>(`${acorn}/getPedigree`);
    // Notes are stored as one JSON string, so each write replaces the whole list.
    const note = (...texts: string[]) =>
      other.change(`pedigrees/${g1.id}`, { notes: JSON.stringify(texts), image });
    await note('Calm', 'Eats all hay', 'Shy');
    await visitor.press('Menu of Acorn');
    await visitor.press('Pedigree');
    await visitor.press('Show notes');
    await visitor.press('Menu of note 2');
    await visitor.pressInDialog('Edit');
    await visitor.sees('Edit Note');
    await visitor.type(/^Note$/, 'Eats little');
    // Removing 'Calm' moves the edited note from second to first place while the visitor is
    // typing.
    await note('Eats all hay', 'Shy');
    await visitor.press('Edit Note');
    await visitor.reads('Pedigree notes updated successfully.');
    const { notes } = await other.read<Entry>(`pedigrees/${g1.id}`);
    // The edit has to follow the text of the note. Going by its old place, it would overwrite
    // 'Shy' and leave 'Eats all hay'.
    assert.equal(notes, '["Eats little","Shy"]');
  },
  { isSignedIn: true },
);
