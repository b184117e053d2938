/*
 * Walks through the reports, the dead kits and the profile menus as a signed-in visitor. Each walk
 * changes something, such as a date range, a filter or a weight, and then checks that the figures
 * shown follow it. The steps build on the screen left by the step before, so their order matters.
 */
import { walk } from './harness/walk';

walk(
  'Reports tell of the days and the breeders that are asked for',
  async ({ visitor }) => {
    await visitor.press('More');
    await visitor.press('Reports');
    await visitor.sees(/^\d+ Live Kits$/);

    // Saving without a picked day has to be refused with a message. The same path is then taken
    // again with a day.
    await visitor.press('Date range');
    await visitor.press('Select Date Range');
    await visitor.press('Save');
    await visitor.reads('Please select date range first');
    await visitor.press('Date range');
    await visitor.press('Select Date Range');
    // The space before the 1 keeps out the 11th, 21st and 31st, so this is the first of the month
    // in whatever month is shown.
    await visitor.press(/ 1, \d{4}$/);
    await visitor.press('Save');
    await visitor.sees(/^From .* To /);
    await visitor.press('Clear dates');

    // Maple 9 is seen before the filter is set, so its vanishing under Pets is due to the
    // category, and its return shows that clearing works.
    await visitor.press('Litter Size');
    await visitor.picture(/Maple 9/).waitFor();
    await visitor.press('Category');
    await visitor.press('Pets');
    await visitor.picture(/Maple 9/).waitFor({ state: 'hidden' });
    await visitor.press('Clear category');
    await visitor.picture(/Maple 9/).waitFor();
    await visitor.press('Back');

    await visitor.press('Production');
    await visitor.press('Maple');
    // Picking a breeder should leave a chart whose label tells of 2 lines.
    await visitor.picture(/, 2 lines/).waitFor();
  },
  { isSignedIn: true },
);

walk(
  'The dead kits of one cause lead to their mother and her figures',
  async ({ visitor }) => {
    await visitor.press('More');
    await visitor.press('Reports');
    await visitor.press('Kit Mortality');
    // This number is on the list before the filter and must be gone after it. Without this check,
    // missesNow below could pass on a list that hadn't loaded.
    await visitor.sees('102');
    await visitor.press('Cause of death');
    await visitor.choose('Heat');
    await visitor.press('SAVE');
    await visitor.missesNow('102');
    await visitor.press('Raven');
    await visitor.press('Stats');
    await visitor.sees('SURVIVAL RATE');
    await visitor.sees('Kit Status');
    await visitor.press('Breeder Weight Performance');
    await visitor.press('Back');
    await visitor.sees('Inactive Breeders');
  },
  { isSignedIn: true },
);

walk(
  'What is done from the menu of a profile shows in the tab below it',
  async ({ visitor }) => {
    // Opens a menu on the page, then picks the entry inside the dialog, so an equal label on the
    // page behind isn't pressed.
    const choose = async (menu: string, entry: string) => {
      await visitor.press(menu);
      await visitor.pressInDialog(entry);
    };
    await visitor.press('Litter');
    await visitor.press('Litter: 20');
    await visitor.press('Stats');
    // The Stats tab is open before the weighing, so the new total has to reach a tab that is
    // already showing.
    await visitor.sees(/^Total: /);
    await choose('Litter menu', 'Weight');
    await visitor.press('Entire Litter');
    await visitor.typeInDialog(/Pounds/, '40');
    await visitor.pressInDialog('Save');
    await visitor.reads('Weight saved successfully');
    // The 40 pounds were given for the entire litter, so the total is 40 and not 40 for each kit.
    await visitor.sees('Total: 40 lbs 0 oz');

    await visitor.press('Breeder');
    await visitor.press('Acorn');
    await visitor.press('Pedigree');
    // Makes sure that the pedigree tab is showing before the weight is changed from the menu above
    // it.
    await visitor.sees('GENOTYPE');
    await choose('Breeder menu', 'Weight');
    await visitor.type('Pounds (lbs)', '20');
    await visitor.press('Add');
    await visitor.press('Save');
    await visitor.reads('Breeder Updated Successfully');
    await visitor.sees('20 lbs 0 oz');
  },
  { isSignedIn: true },
);
