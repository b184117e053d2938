/*
 * These end-to-end walks check what is stored when a day, weight, price or count is entered in one
 * notation and the account switches to the other before it is saved. In most steps the visitor
 * fills in a form, changeWriting flips the settings from another device, the visitor saves, and
 * the kept record is compared with an ISO date, whole ounces or a plain decimal. The flips add up
 * within a walk, so adding or removing one changes which fields and separators the later steps
 * meet. One walk makes the change on the visitor's own device instead.
 */
import { strict as assert } from 'node:assert';

import { type Walk, walk } from './harness/walk';

type Visitor = Walk['visitor'];

// Both ways of writing it make a date of this day, though not the same one.
const now = new Date();
/**
 * The day has to differ from the month, or a swapped reading would go unnoticed. March 5 is 03/05
 * in one notation, and read in the other it is May 3. In May the fifth would be 05/05 both ways,
 * so the sixth is taken.
 */
const number = now.getMonth() === 4 ? 6 : 5;
const day = `${now.toLocaleDateString('en-US', { month: 'long' })} ${number}, ${now.getFullYear()}`;
/**
 * Put together from local parts, because toISOString goes through UTC and can land on a
 * neighbouring day. The fixed 0 before the number holds only while the number has one digit.
 */
const iso = `${now.getFullYear()}-${String(now.getMonth() + 1).padStart(2, '0')}-0${number}`;

/**
 * The label of a day, such as "March 5, 2025", names the month in words, so this helper works
 * under either notation. The day lies in the current month, so no step has to turn the calendar's
 * pages.
 */
async function chooseDay(visitor: Visitor, field: string | RegExp) {
  await visitor.press(field);
  await visitor.press(day);
}

/**
 * Takes the first weighing as the latest and rounds it, since kilograms rarely convert to whole
 * ounces. A record without weighings gives 0, so a lost weight fails the comparison instead of
 * throwing.
 */
const ounces = ({ weighings: [latest] }: { weighings: { ounces: number }[] }) =>
  Math.round(latest?.ounces ?? 0);

/**
 * Another device has the account write its days and weights in the other way, and nobody tells this one. Begins with
 * pounds and ounces.
 */
const changeWriting = (other: Walk['other']) =>
  other.changeSettings(({ user }) =>
    user.date_format === 'INT'
      ? { date_format: 'US', general_weight_units: 'Pound/Ounces' }
      : { date_format: 'INT', general_weight_units: 'Kilograms' },
  );

walk(
  'Breeders keep their days and weights when another device changes how they are written',
  async ({ visitor, other, rabbitry, kept: { breeder } }) => {
    // Read before anything is edited: the form also holds this untouched date, and saving it under
    // the other notation must not swap its day and month.
    const born = breeder('Acorn').date_of_birth;
    await visitor.press('Breeder');
    await visitor.pressInMenu('Menu of Acorn', 'Edit');
    await visitor.sees('Edit Breeder');
    await chooseDay(visitor, 'Acquired');
    // The flip comes after the day is chosen and before it is saved, which is the moment under
    // test. Earlier, the form could open in the new notation already; later, the record would be
    // stored already.
    await changeWriting(other);
    await visitor.press('Save changes');
    await visitor.reads('Breeder Updated Successfully');
    assert.deepEqual([breeder('Acorn').aquired, breeder('Acorn').date_of_birth], [iso, born]);

    await visitor.press('Add');
    await visitor.press('ADD');
    await visitor.type('Name', 'Quince');
    await visitor.type(/^ID$/, 'Q1');
    await visitor.press('Weights');
    // The first flip has left the account on kilograms, so there is one weight field, and the
    // comma is a decimal sign: the dialog then shows 4.2 kg.
    await visitor.type(/^Weight$/, '4,2');
    await visitor.sees(/^kg$/);
    await visitor.pressInDialog('Save');
    await visitor.sees(/^4.2 kg/);
    await chooseDay(visitor, 'Date of Birth');
    await changeWriting(other);
    await visitor.press('Save');
    await visitor.reads('New Breeder Added Successfully');
    // 4.2 kg × 35.274 is about 148.2 ounces, hence 148, although the account is back on pounds
    // when the breeder is saved.
    assert.deepEqual([breeder('Quince').date_of_birth, ounces(breeder('Quince'))], [iso, 148]);

    await visitor.pressInMenu('Menu of Acorn', 'Weight');
    // The second flip brought the pounds field back. 9 lb × 16 is 144 ounces, and it must not be
    // taken for 9 kg, which would be about 317.
    await visitor.type('Pounds (lbs)', '9');
    await changeWriting(other);
    await visitor.pressInDialog('Save');
    await visitor.reads('Breeder Updated Successfully');
    assert.equal(ounces(breeder('Acorn')), 144);

    await visitor.pressInMenu('Menu of Boone', 'Sell');
    // Typed while days are written the international way, yet the comma still groups thousands
    // here, as the dot after it marks the decimals. The stored value is the text 1250.00.
    await visitor.type('Sale Price', '1,250.00');
    await chooseDay(visitor, 'Sale Date');
    await changeWriting(other);
    await visitor.press('Mark as Sold');
    await visitor.answer('Confirm');
    await visitor.reads('Boone has been sold.');
    assert.deepEqual([breeder('Boone').sold_at, breeder('Boone').sold_value], [iso, '1250.00']);

    // Before the day is chosen.
    await visitor.pressInMenu('Menu of Acorn', 'Edit');
    await visitor.sees('Edit Breeder');
    await changeWriting(other);
    await visitor.press('Acquired');
    await visitor.press('Today');
    await visitor.press('Save changes');
    await visitor.reads('Breeder Updated Successfully');
    assert.deepEqual(
      [breeder('Acorn').aquired, breeder('Acorn').date_of_birth],
      [rabbitry.world().today(), born],
    );
    await visitor.pressInMenu('Menu of Acorn', 'Edit');
    // After five flips the account writes days the international way, so 2024-03-05 has to appear
    // as 05/03/2024.
    await visitor.sees(String(born).split('-').reverse().join('/'));
  },
  { isSignedIn: true },
);

walk(
  'Litters, kits and pedigrees keep theirs',
  async ({ visitor, other, kept: { barn, litter, kit }, rabbitry, answered }) => {
    await visitor.press('Litter');
    await visitor.press('Add');
    await visitor.press('Doe');
    await visitor.press(/^Daisy : /);
    await visitor.press('Save Selection');
    await visitor.type('Litter ID', 'SPRING');
    // A count of kits has to be whole. The refusal quotes what was typed, and the corrected 6 is
    // then saved from the same form, with the day chosen before the flip still in it.
    await visitor.type('# Live Kits', '2.7');
    await chooseDay(visitor, /^Born/);
    await changeWriting(other);
    await visitor.press('Save');
    await visitor.reads(/“2.7” can't be read/);
    await visitor.type('# Live Kits', '6');
    await visitor.press('Save');
    await visitor.reads('Litter save successfully');
    await visitor.press('No');
    // Kept for the next edit, which changes only the day of birth: the breeding day has to come
    // through that save unaltered.
    const { bred } = litter('SPRING');
    assert.equal(litter('SPRING').born, iso);

    await visitor.pressInMenu('Menu of litter SPRING', 'Edit');
    await visitor.press(/^Born/);
    await visitor.press('Today');
    await changeWriting(other);
    await visitor.press('Save');
    await visitor.reads('Litter save successfully');
    assert.deepEqual([litter('SPRING').born, litter('SPRING').bred], [rabbitry.world().today(), bred]);

    await visitor.press('Kits');
    await visitor.pressInMenu('Menu of 1703', 'Edit');
    await visitor.press('Weight');
    await visitor.type('Pounds (lbs)', '4');
    await changeWriting(other);
    await visitor.press('Save');
    await visitor.missesNow('Edit Kit');
    // 4 lb × 16 is 64 ounces, although the account writes kilograms by the time the kit is saved.
    assert.equal(ounces(kit('1703')), 64);

    await visitor.press('Breeder');
    await visitor.pressInMenu('Menu of Acorn', 'Pedigree');
    await visitor.sees('GENOTYPE');
    for (let step = 0; step < 4; step += 1) await visitor.press('Zoom out');
    await visitor.press('Details of Finch');
    await visitor.pressInMenu('Menu of Finch', 'Edit');
    await visitor.press(/^Born/);
    await visitor.press('Today');
    await visitor.type(/^Weight$/, '2,5');
    await changeWriting(other);
    await visitor.press('Save');
    // This save is followed by its request and not by a message on the screen, so the walk waits
    // for the answer before it looks at what was written.
    await answered(/^PUT admin.pedigrees/);
    // A Map keeps the order of insertion, so the search from the end finds the last entry that has
    // something written. Its weight passes through Number before rounding: 2.5 kg is about 88.2
    // ounces, hence 88.
    const ancestor = [...barn.pedigree.values()].findLast(({ written }) => written)?.written;
    assert.equal(ancestor?.day_of_birth, rabbitry.world().today());
    assert.equal(Math.round(Number(ancestor?.weight)), 88);
  },
  { isSignedIn: true },
);

walk(
  'Tasks, bills and treatments keep theirs, and the rabbitry all that was entered',
  async ({ visitor, other, rabbitry, kept: { task, entry, ailment } }) => {
    await visitor.press('Tasks');
    await visitor.press('Trim nails');
    await chooseDay(visitor, /^Date/);
    await changeWriting(other);
    await visitor.press('Save');
    await visitor.reads('Task updated successfully.');
    assert.equal(task('Trim nails').date, iso);

    await visitor.press('More');
    await visitor.press('Ledger');
    await visitor.press('Add');
    await visitor.press('EXPENSES');
    await chooseDay(visitor, /^Date/);
    await visitor.type('Name', 'Straw');
    // Here a comma before three digits groups thousands and gives 1200, while the 0,5 of the
    // dosage below has a decimal comma.
    await visitor.type('Amount', '1,200');
    await changeWriting(other);
    await visitor.pressInDialog('Add', 'Ledger Item');
    await visitor.reads('Ledgers Created Successfully.');
    assert.deepEqual([entry('Straw').date, entry('Straw').amount], [iso, 1200]);

    await visitor.press('Back');
    await visitor.press('Health');
    await visitor.press('Treatments');
    await visitor.press('Add');
    await visitor.press('Health Record');
    await visitor.press('Select Breeder');
    await visitor.choose(/^Acorn/);
    await visitor.type('Ailments', 'Bloat');
    await chooseDay(visitor, 'Select Date');
    await visitor.pressInDialog('Existing Treatment');
    await visitor.choose('Default');
    // A fraction with a slash is refused when the form is saved, and nothing else has to be
    // entered again: after 0,5 replaces it, the treatment is stored with the day chosen before the
    // flip.
    await visitor.type(/^Dosage$/, '1/2');
    await changeWriting(other);
    await visitor.press('Save');
    await visitor.reads(/“1\/2” can't be read/);
    await visitor.type(/^Dosage$/, '0,5');
    await visitor.press('Save');
    await visitor.reads('Treatment Added Successfully');
    assert.equal(ailment('Bloat').start_date, iso);

    await visitor.press('Back');
    await visitor.press('Rabbitry');
    await visitor.type('Rabbitry Name', 'Oak and Sons');
    await changeWriting(other);
    // The refusal comes with status 200, so only its message tells that nothing was saved. The
    // second press has to succeed with the name still in the form, as it isn't typed again.
    rabbitry.fail({ match: 'POST admin/users', status: 200, body: { message: 'Not now.' } });
    await visitor.press('Save');
    await visitor.reads('Not now.');
    await visitor.press('Save');
    await visitor.reads('Rabbitry information save successfully.');
    assert.equal(rabbitry.world().accounts[0]?.rabbitry?.name, 'Oak and Sons');
  },
  { isSignedIn: true },
);

walk(
  'What is open in the other tabs is saved as it was meant after a change in "General"',
  async ({ visitor, kept: { breeder, kit, task } }) => {
    const born = breeder('Acorn').date_of_birth;
    await visitor.press('Breeder');
    await visitor.pressInMenu('Menu of Acorn', 'Edit');
    await visitor.sees('Edit Breeder');
    // This form and the two after it are left open in their tabs, unsaved, while the settings
    // change in a fourth place. Saving any of them earlier would take it out of the test.
    await chooseDay(visitor, 'Acquired');

    await visitor.press('Litter');
    await visitor.press('Kits');
    await visitor.pressInMenu('Menu of 1703', 'Edit');
    await visitor.press('Weight');
    await visitor.type('Pounds (lbs)', '4');

    await visitor.press('Dashboard');
    await visitor.press('Add');
    await visitor.press(/^ADD TASK$/i);
    await visitor.type('Name', 'Shear');
    await chooseDay(visitor, /^Date/);

    await visitor.press('More');
    await visitor.press('General');
    // The notation changes on this device, with the forms still mounted, so what they hold must
    // keep the meaning it had when it was entered.
    await visitor.press(/^Date Format/);
    await visitor.press(/^International/);
    await visitor.press(/^Weight/);
    await visitor.press('Kilograms');
    await visitor.press('Save');
    await visitor.reads('Rabbitry information save successfully.');

    await visitor.press('Breeder');
    await visitor.press('Save changes');
    await visitor.reads('Breeder Updated Successfully');
    assert.deepEqual([breeder('Acorn').aquired, breeder('Acorn').date_of_birth], [iso, born]);
    await visitor.press('Litter');
    await visitor.press('Save');
    await visitor.missesNow('Edit Kit');
    // The 4 was typed as pounds and is saved after the switch to kilograms: 64 ounces is right,
    // and about 141 would mean that the number was taken over with the new unit.
    assert.equal(ounces(kit('1703')), 64);
    await visitor.press('Dashboard');
    await visitor.press('Save');
    await visitor.missesNow('Save');
    assert.equal(task('Shear').date, iso);
  },
  { isSignedIn: true },
);

walk(
  'Kits that are weighed, sold or butchered together keep theirs',
  async ({ visitor, other, kept: { kit }, answered }) => {
    // Each action on the litter starts from the same menu, which has to be opened anew because the
    // one before ended with its form closed.
    const choose = async (entry: string) => {
      await visitor.press('Litter menu');
      await visitor.pressInDialog(entry);
    };
    await visitor.press('Litter');
    await visitor.press('Sort');
    await visitor.press('Age (desc)');
    await visitor.press('Litter: 22');
    await visitor.sees('SURVIVAL RATE');
    await choose('Weight');
    await visitor.type('Pounds (lbs)', '4');
    await changeWriting(other);
    await visitor.press('Save');
    await visitor.missesNow('Record Litter Weight');
    // Each kit has such a field, and no device says which one comes first.
    assert.ok(['2201', '2205'].some((id) => ounces(kit(id)) === 64));

    await choose('Weight');
    await visitor.press('Entire Litter');
    await visitor.type(/^Entire litter Weight/, '5,5');
    await changeWriting(other);
    await visitor.press('Save');
    await visitor.reads('Weight saved successfully');
    // 5.5 kg is about 194 ounces for the whole litter, and a fifth of it is 38.8, hence 39 for
    // this kit.
    assert.equal(ounces(kit('2205')), 39);

    await choose('Sell');
    await visitor.type('Price of 2201', '1,250.00');
    await chooseDay(visitor, /^Date/);
    await changeWriting(other);
    await visitor.press('Save');
    await visitor.reads('All Litter kit sold successfully');
    assert.deepEqual([kit('2201').sold_at, kit('2201').sold_value], [iso, '1250.00']);

    await choose('Butcher');
    await visitor.pressInDialog('2202');
    await visitor.type('Butchered Weight', '1,4');
    await changeWriting(other);
    await visitor.press('Save');
    await visitor.missesNow('Butcher Litter');
    await answered('kits/butch');
    // 1.4 kg is about 49.4 ounces, hence 49. The form may close before the server has answered, so
    // the wait for the request comes first.
    assert.equal(Math.round(kit('2202').butcher_weight), 49);
  },
  { isSignedIn: true },
);

walk(
  'Breedings, pregnancy checks and births keep theirs',
  async ({ visitor, other, kept: { barn, task, litter }, sent, answered }) => {
    await visitor.press('Breeder');
    await visitor.press('Clementine');
    await visitor.sees('KITS TO DATE');
    await visitor.press('Tasks');
    await visitor.pressInMenu('Breeder menu', 'Breed');
    await visitor.press('Breeding has already occurred');
    await visitor.press(/^Buck/);
    await visitor.choose(/^Boone : /);
    await visitor.press('Save Selection');
    await visitor.missesNow('Save Selection');
    await chooseDay(visitor, /^Breed Date/);
    await changeWriting(other);
    await visitor.press('SAVE');
    await visitor.reads('Breeding has been scheduled.');
    // One save has to put the same day in two records: the newest plan, which is the last in the
    // map, and the task made for it.
    assert.deepEqual([[...barn.plans.values()].at(-1)?.date, task('Breed').date], [iso, iso]);

    await visitor.press('Pregnancy check');
    await chooseDay(visitor, /^Pregnancy Check Date/);
    await visitor.press('Birth');
    await changeWriting(other);
    await visitor.press('Save');
    await visitor.reads('Pregnancy check update successfully');
    const [year, month, date] = iso.split('-');
    // This request carries the day as month/day/year whatever the account's notation: 2025-03-05
    // has to be sent as 03/05/2025. So the request is checked here and not a stored record.
    assert.equal(sent('/pregnancy-check')[0]?.date, [month, date, year].join('/'));

    await visitor.press('Yes');
    await visitor.sees('Report Birth');
    // The form asks the server for the next litter ID, and the walk doesn't type one. It waits for
    // the answer before going on, and later finds the litter by the ID that was sent.
    await answered(/users.nextLitterId/);
    await visitor.type('#Born Live Kits', '7');
    await visitor.type('#Born Dead Kits', '0');
    await chooseDay(visitor, /^Date/);
    await changeWriting(other);
    await visitor.press('SAVE');
    await visitor.reads('Litter added successfully');
    assert.equal(litter(String(sent('POST admin/litters')[0]?.given_id)).born, iso);
  },
  { isSignedIn: true },
);

walk(
  'Breeders that are added together, a butchered one and the kits of a cage keep theirs',
  async ({ visitor, other, kept: { breeder, kit } }) => {
    await visitor.press('Breeder');
    await visitor.pressInMenu('Menu of Acorn', 'Butcher');
    await visitor.sees('Butcher Breeder');
    await chooseDay(visitor, /^Date/);
    await visitor.type(/^Value/, '1,250.00');
    await changeWriting(other);
    await visitor.press('SAVE');
    await visitor.reads('Acorn has been butchered.');
    const { butchered_at, butcher_value } = breeder('Acorn');
    // No weight is typed in this form, so 147 ounces shows that the breeder's weight stays right
    // although the account has just gone over to kilograms.
    assert.deepEqual([butchered_at, butcher_value, ounces(breeder('Acorn'))], [iso, '1250.00', 147]);

    await visitor.press('Add');
    await visitor.press(/ADD\s+MANY/);
    await visitor.pressLast('Enter manually');
    await visitor.type('Number of Breeders', '1');
    // The fields picked here are the ones the next page offers for each breeder, so both have to
    // be chosen before "Next".
    for (const field of ['Weight', 'Date of Birth']) await visitor.press(field);
    await visitor.press('Next');
    await visitor.type('Name', 'Juniper');
    await visitor.type('Weight', '4,2');
    await chooseDay(visitor, 'Date of Birth');
    await changeWriting(other);
    await visitor.press('Save');
    await visitor.reads('New Breeders Add Successfully');
    assert.deepEqual([breeder('Juniper').date_of_birth, ounces(breeder('Juniper'))], [iso, 148]);

    const record = async (what: string) => {
      await visitor.press('Menu of Cage # B7');
      await visitor.press(what);
      await visitor.sees(`Record Cage ${what}`);
      await visitor.press('Entire Cage');
    };
    await visitor.press('Litter');
    await visitor.press('Cages');
    await record('Weight');
    await visitor.type('Pounds (lbs)', '17');
    await visitor.type('Ounces (oz)', '8');
    await changeWriting(other);
    await visitor.press('Save');
    await visitor.reads('Weight saved successfully');
    // 17 lb 8 oz is 17 × 16 + 8 = 280 ounces for the cage, and a fifth of it is 56 for this kit.
    assert.equal(ounces(kit('2101')), 56);

    await record('Sell');
    // Unlike the dosage above, this is refused while the form is open, before any press of "Save".
    await visitor.type('Entire sale price', '1/2');
    await visitor.sees(/“1\/2” can't be read/);
    // With both signs present, the last one marks the decimals, so this is 1250.00, and a fifth of
    // it is the 250.00 stored for the kit.
    await visitor.type('Entire sale price', '1.250,00');
    await chooseDay(visitor, /^Date/);
    await changeWriting(other);
    await visitor.press('Save');
    await visitor.reads('sell save the successfully');
    assert.deepEqual([kit('2101').sold_at, kit('2101').sold_value], [iso, '250.00']);
  },
  { isSignedIn: true },
);

walk(
  'A period and the day of a bill are read as another device has them written by now',
  async ({ visitor, other, settled, kept: { barn } }) => {
    // Set before the ledger is opened, so that a period of one day can tell the rows apart: only
    // Hay falls on the chosen day. The others get January 20, as 20 can't be read as a month.
    for (const row of barn.ledger.values()) row.date = row.name === 'Hay' ? iso : '2020-01-20';
    await visitor.press('More');
    await visitor.press('Ledger');
    await visitor.sees('Nest boxes');
    // Who already asks for the settings doesn't ask again, and would hear of the former ones.
    await settled();
    await changeWriting(other);
    await visitor.press(/^Ledger Date Range/);
    await visitor.press(day);
    await visitor.press('Save');
    await visitor.missesNow('Nest boxes');
    await visitor.sees('Hay');
    await visitor.press('Clear dates');

    await changeWriting(other);
    await visitor.search('Nest');
    await visitor.missesNow('Hay');
    await visitor.press('Menu of Nest boxes');
    await visitor.pressInDialog('Edit', 'Delete');
    // The second flip has brought back the American order, so the bill of 2020-01-20 has to open
    // with the month first. The dots in the pattern accept any separator.
    await visitor.control(/^Date\W+01.20.2020/).waitFor();
  },
  { isSignedIn: true },
);
