/*
 * Takes a signed-in visitor through the whole life of one ailment: a save that is refused, one
 * that goes through, then a search, an edit and a deletion. The record is named Bloat from the
 * form to the prompt that deletes it, and each step works on what the step before left, so their
 * order matters.
 */
import { walk } from './harness/walk';

walk(
  'A sick kit is recorded with its first treatment, which is found, changed and deleted later',
  async ({ visitor }) => {
    await visitor.press('More');
    await visitor.press('Health');
    await visitor.sees('Sore hocks');
    await visitor.press('Treatments');
    await visitor.sees('Sore hocks treatment');

    await visitor.press('Add');
    await visitor.press('Health Record');
    // Nothing is filled in yet, so this save must be refused. The form then stays open and is
    // switched from a breeder to a kit.
    await visitor.press('Save');
    await visitor.sees('The Breeder field is required.');
    await visitor.press('The record is about a kit');
    await visitor.press('Select Litter');
    await visitor.choose(/^15 : /);
    await visitor.press('Select Kit');
    await visitor.choose('1501');
    await visitor.type('Ailments', 'Bloat');
    await visitor.type('Symptoms', 'Hard belly');
    await visitor.pressInDialog('Existing Treatment');
    await visitor.choose('Default');
    await visitor.press('Save');
    await visitor.reads('Treatment Added Successfully');

    await visitor.press('Ailments');
    await visitor.search('bloat');
    await visitor.missesNow('Sore hocks');
    await visitor.press('Show more data');
    await visitor.sees('Fenbendazole');

    await visitor.press('Menu of Bloat');
    await visitor.press('Edit');
    await visitor.type('Symptoms', 'Hard belly, no appetite');
    await visitor.press('Update');
    await visitor.reads('Ailments Updated Successfully');
    await visitor.sees('Hard belly, no appetite');

    await visitor.press('Menu of Bloat');
    await visitor.pressInDialog('Delete');
    await visitor.sees('Do you want to Delete Bloat');
    await visitor.pressInDialog('Delete');
    await visitor.reads('Ailment deleted successfully.');
    // The search for bloat still narrows the list, so deleting one record empties it, although
    // Sore hocks is listed without the search.
    await visitor.sees('No Record found!');
  },
  { isSignedIn: true },
);
