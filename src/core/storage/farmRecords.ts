import { deviceStorage } from './deviceStorage';

/** How the keys of those copies begin that hold the records of one farm. Only they have days in them. */
const farmRecords = [
  ...['breeder', 'bucks', 'does', 'breed_plan', 'plans_', 'litt', 'kit', 'died_kit', 'foster_litters'],
  ...['task', 'events', 'all_events', 'calendar_events', 'notification', 'statistics'],
  ...['padigree', 'card_', 'template_first', 'ledgers_', 'contact_list', 'main_contact'],
  ...['ailments', 'treatments'],
];

export const removeFarmRecords = (): Promise<void> =>
  deviceStorage
    .removeWhere((key) => !key.endsWith('_sorting') && farmRecords.some((start) => key.startsWith(start)))
    .catch((error: unknown) => console.warn('The copies of the records were not removed', error));
