/*
 * Checks what becomes of unsaved entries and where Back leads. An accident, such as a press on a
 * tab or the browser's Back, has to bring up a question as long as something would be lost; a form
 * that is empty, saved or cancelled closes without one. `keepsEntries` causes an accident and
 * declines to leave, so the form stays as it was and several accidents can follow each other. The
 * later walks take Back through sheets and screens until it leaves the app, and try a reload
 * without a network.
 */
import { strict as assert } from 'node:assert';

import { type Walk, walk } from './harness/walk';

/**
 * Shared by the steps that expect the question and those that rule it out. With a wording of its
 * own, a check for its absence could pass while the question is on the screen.
 */
const question = 'They are not saved yet.';

/** Whether the browser would close the page at once. */
const closing = `dispatchEvent(new Event('beforeunload', { cancelable: true }))`;

/** Answers the question that stands between an accident and the entries. */
async function keepsEntries(visitor: Walk['visitor'], accident: () => Promise<unknown>) {
  // The accident is handed over as a function, so that it happens here and not while the arguments
  // are put together. The question must be gone before the return, or the next accident might be
  // credited with the old one.
  await accident();
  await visitor.sees(question);
  await visitor.press('Keep editing');
  await visitor.missesNow(question);
}

walk(
  'What was entered survives a slip of the thumb, and "Cancel" asks nothing',
  async ({ visitor }) => {
    const openForm = async () => {
      await visitor.press('Add');
      await visitor.press('ADD');
      await visitor.sees('Add New Breeder');
    };
    await visitor.press('Breeder');
    await openForm();
    // Nothing has been entered yet, so the tab closes the form without a question.
    await visitor.press('Breeder');
    await visitor.missesNow('Add New Breeder');

    await openForm();
    await visitor.type('Name', 'Hazel');
    await keepsEntries(visitor, () => visitor.press('Breeder'));
    await keepsEntries(visitor, () => visitor.goBack());
    await visitor.press('Category');
    await visitor.sees('Breeding stock');
    // The choice of a category is in front of the form now, and the name behind it has to be
    // protected all the same. The Back that follows closes the choice and leaves the form.
    await keepsEntries(visitor, () => visitor.press('Breeder'));
    await visitor.goBack();
    assert.equal(await visitor.field('Name').inputValue(), 'Hazel');
    // `dispatchEvent` returns false when a listener has called `preventDefault`, which is how a
    // page asks the browser to hold it. After "Cancel" it has to be true again.
    assert.equal(await visitor.page.evaluate(closing), false, 'The page closes without a question');
    await visitor.press('Cancel');
    await visitor.missesNow('Add New Breeder');
    assert.equal(await visitor.page.evaluate(closing), true);

    await visitor.press('More');
    await visitor.press('Health');
    await visitor.press('Add');
    await visitor.press('ADD');
    await visitor.type('Symptoms', 'Hard belly');
    // Clicks a point near the upper edge instead of a named control. The numbers are pixels from
    // the left and the top, so a different layout could put something else under them.
    await keepsEntries(visitor, () => visitor.page.mouse.click(195, 40));
    await keepsEntries(visitor, () => visitor.goBack());
    // The question is answered with "Discard" this time, which is why this step stands outside
    // `keepsEntries`.
    await visitor.goBack();
    await visitor.press('Discard');
    await visitor.missesNow('Add an Ailment');
    await visitor.sees('Sore hocks');
  },
  { isSignedIn: true, browserOnly: 'Its Back and its page are asked for.' },
);

walk(
  'What was added to a list is an entry, and so is a note that is half written',
  async ({ visitor, rabbitry }) => {
    await visitor.press('Litter');
    await visitor.press('Kits');
    await visitor.press('Menu of 1703');
    await visitor.pressInDialog('Edit');
    await visitor.type('Color', 'Red');
    await visitor.press('Weight');
    await visitor.type('Pounds (lbs)', '9');
    await visitor.press('Add');
    await visitor.sees('9 lbs 0 oz');
    // The colour is the old one again, but the weight is new.
    await visitor.press('Kit Information');
    await visitor.type('Color', 'Black');
    await keepsEntries(visitor, () => visitor.pressLast('Litter'));
    await visitor.press('Close');
    await visitor.missesNow('Kit Information');

    await visitor.pressLast('More');
    await visitor.press('Schedule Setting');
    await visitor.press('Weekly Digest');
    await keepsEntries(visitor, () => visitor.press('Back'));
    // Switches the digest back, so that the next question can be due to the added step alone.
    await visitor.press('Weekly Digest');
    await visitor.press('Add');
    await visitor.pressInDialog(/^Task Type/);
    await visitor.press('Custom - Heart');
    await visitor.pressInDialog('Save');
    await visitor.type('Name', 'Handle the doe');
    await visitor.type('Days', '10');
    await visitor.pressInDialog('Save');
    await visitor.sees('10 Days');
    await keepsEntries(visitor, () => visitor.press('Back'));
    await visitor.press('Back');
    await visitor.press('Discard');
    await visitor.missesNow('Handle the doe');

    await visitor.pressLast('Breeder');
    await visitor.press('Acorn');
    await visitor.press('Pedigree');
    await visitor.press('Show notes');
    await visitor.type(/^Note$/, 'Calm');
    await keepsEntries(visitor, () => visitor.press('Notes'));
    const answer = rabbitry.fail({ match: 'PUT', delay: 60_000 });
    // While the first note waits for its answer, a longer one is typed into the same field. The
    // success of the first must neither empty the field nor let the second pass for saved.
    await visitor.press('Add Note');
    await visitor.type(/^Note$/, 'Calm with kits');
    answer();
    await visitor.reads('Pedigree notes created successfully.');
    assert.equal(await visitor.field(/^Note$/).inputValue(), 'Calm with kits');
    await keepsEntries(visitor, () => visitor.press('Back'));

    for (let step = 0; step < 4; step += 1) await visitor.press('Zoom out');
    await visitor.press('Menu of Finch');
    await keepsEntries(visitor, () => visitor.press('View Pedigree'));
    await visitor.press('Menu of Finch');
    await visitor.press('Edit');
    await visitor.type(/^Name$/, 'Robin');
    // Two entries are open by now, the note and the name typed for Finch. Leaving for another page
    // has to ask about them.
    await keepsEntries(visitor, () => visitor.press('View As a Breeder'));
    // "Close" gives up the entry in sight, but another one may be taken for saved.
    await visitor.press('Selected Breeder Level');
    await visitor.press(/Maple - Generation 2/);
    await keepsEntries(visitor, () => visitor.press('Close'));
    // Back at Finch, the entry to be given up is in sight, so "Close" asks nothing. The name goes,
    // and the note outside this form has to remain.
    await visitor.press('Previous: Finch');
    await visitor.press('Close');
    assert.equal(await visitor.field(/^Note$/).inputValue(), 'Calm with kits');
  },
  { isSignedIn: true },
);

walk(
  'A sheet keeps what was added, and nothing is asked about what is saved or changed back',
  async ({ visitor }) => {
    // Puts a weight on the sheet's list without saving it. Whole pounds are passed, as the text
    // awaited ends in "0 oz": "9" becomes "9 lbs 0 oz".
    const addWeight = async (pounds: string) => {
      await visitor.typeInDialog('Pounds (lbs)', pounds);
      await visitor.pressInDialog('Add');
      await visitor.sees(`${pounds} lbs 0 oz`);
    };
    await visitor.press('Breeder');
    await visitor.press('Menu of Acorn');
    await visitor.pressInDialog('Weight');
    await addWeight('9');
    await keepsEntries(visitor, () => visitor.goBack());
    await visitor.press('Cancel');
    await visitor.missesNow('Pounds (lbs)');

    await visitor.press('Menu of Acorn');
    await visitor.pressInDialog('Edit');
    await visitor.press(/^Weights/);
    await addWeight('8');
    await visitor.pressInDialog('Save');
    await visitor.missesNow('Pounds (lbs)');
    await visitor.reads('Breeder Updated Successfully');
    await visitor.sees(/^8 lbs 0 oz/);
    // The added weight was saved from its sheet, so the form holds nothing unsaved and Back closes
    // it at once.
    await visitor.goBack();
    await visitor.missesNow('Edit Breeder');

    await visitor.press('Acorn');
    await visitor.press('Pedigree');
    await visitor.press('Pedigree settings');
    await visitor.press('Border 3');
    // Goes to another part of the settings and back, after which the changed border must still
    // count as an entry.
    await visitor.press('Content');
    await visitor.press('Style');
    await keepsEntries(visitor, () => visitor.goBack());
    await visitor.press('Close');

    await visitor.pressLast('Breeder');
    await visitor.press('Add');
    await visitor.press('ADD');
    await visitor.type('Name', 'Hazel');
    // Without its session the save can't succeed, and the visitor ends at the welcome. The form
    // goes with the session, so its question must not be left standing there.
    await visitor.clearCookies();
    await visitor.press('Save');
    await visitor.sees('everything in your rabbitry');
    await visitor.dismissMessages();
    await visitor.missesNow(question);
    await visitor.press('Login');
    // A letter in the login form isn't worth a question: Back leads straight to the welcome.
    await visitor.type('Email Address', 'a');
    await visitor.goBack();
    await visitor.sees('everything in your rabbitry');
  },
  { isSignedIn: true, browserOnly: 'Its Back is asked for.' },
);

walk(
  'Back while a form is being saved asks nothing, and the form closes when it is saved',
  async ({ visitor, rabbitry, answered }) => {
    await visitor.press('More');
    await visitor.press('Ledger');
    await visitor.press('Menu of Nest boxes');
    await visitor.pressInDialog('Edit', 'Delete');
    await visitor.type('Amount', '120');
    const answer = rabbitry.fail({ match: 'PUT admin/ledger', delay: 60_000 });
    await visitor.pressInDialog('Save changes', 'Ledger Item');
    // Back comes while the answer is held. It must neither ask nor close the form, which goes once
    // the answer is there.
    await visitor.goBack();
    await visitor.sees('Ledger Item');
    answer();
    // The dot in the pattern stands for any character, here the slash of the path.
    await answered(/^PUT admin.ledger/);
    await visitor.reads('Ledgers Updated Successfully.');
    await visitor.missesNow(question);
    await visitor.missesNow('Ledger Item');

    await visitor.press('Back');
    await visitor.press('General');
    await visitor.type('Default Prefix', 'Hop');
    const answerUser = rabbitry.fail({ match: 'POST admin/users', delay: 60_000 });
    await visitor.press('Save');
    // The same with the app's own Back. Once the answer has come, the screen with "Manage Farms"
    // has to be in view.
    await visitor.press('Back');
    answerUser();
    await visitor.reads('Rabbitry information save successfully.');
    await visitor.missesNow(question);
    await visitor.sees('Manage Farms');
  },
  { isSignedIn: true },
);

walk(
  "The browser's Back closes what is in front, then the screen, and leaves from the first one",
  async ({ visitor }) => {
    await visitor.press('Breeder');
    await visitor.press('Acorn');
    await visitor.sees('KITS TO DATE');
    await visitor.press('Breeder menu');
    await visitor.pressInDialog('Weight');
    await visitor.sees('Pounds (lbs)');
    // The weights were reached through the menu, yet one Back is enough to return to the doe: the
    // menu must not count as a step of its own.
    await visitor.goBack();
    await visitor.missesNow('Pounds (lbs)');
    await visitor.sees('KITS TO DATE');
    await visitor.goBack();
    await visitor.missesNow('KITS TO DATE');
    // Boone is in the list of breeders, so his absence shows that this Back has left the list for
    // the dashboard. From there the next one leads out.
    await visitor.goBack();
    await visitor.missesNow('Boone');
    await visitor.sees('Dashboard');
    await visitor.backLeads('out of the app');
  },
  { isSignedIn: true, browserOnly: 'Its Back and its page are asked for.' },
);

walk(
  'From a rabbit to its litter and on to the doe, Back leads the same way home',
  async ({ visitor }) => {
    await visitor.press('Breeder');
    await visitor.press('Boone');
    await visitor.sees('KITS TO DATE');
    await visitor.press('Litters');
    await visitor.press('Litter 21');
    await visitor.press('Open Mabel');
    await visitor.sees('KITS TO DATE');
    // Three screens were opened, Boone, the litter and Mabel, and three Backs close them in
    // reverse. After the second, Boone's page has to show his litters again, the part from which
    // the way went on.
    await visitor.press('Back');
    await visitor.sees('SURVIVAL RATE');
    await visitor.press('Back');
    await visitor.sees('Litter 21');
    await visitor.press('Back');
    await visitor.sees('Breeders - Active');
  },
  { isSignedIn: true },
);

walk(
  'Back leaves the app from the welcome too, and not from the form behind it',
  async ({ visitor }) => {
    await visitor.press('Login');
    await visitor.sees('Forgot your password?');
    // The form must not remain as a step once it is closed, or the next Back would lead to it
    // instead of out of the app.
    await visitor.goBack();
    await visitor.sees('everything in your rabbitry');
    await visitor.backLeads('out of the app');
  },
  { browserOnly: "It is about the browser's Back." },
);

walk(
  '"Reload" without a network leaves the app where it is',
  async ({ visitor }) => {
    await visitor.page.context().setOffline(true);
    await visitor.sees('You are currently offline.');
    // The home screen may still have been asking.
    await visitor.dismissMessages();
    // Loading the page at once would put the browser's own error page in place of the app. The
    // message and the dashboard show that it stayed.
    await visitor.press('Reload');
    await visitor.reads('There is still no connection.');
    await visitor.sees('Dashboard');
  },
  {
    isSignedIn: true,
    expectedErrors: /Failed to fetch/,
    browserOnly: 'Only a page can be loaded anew.',
  },
);
