import { deviceStorage } from './deviceStorage';

/** Beginnings of the keys under which the records of one farm are stored. Only these records have days in them. */
const farmRecords = [
  ...['breeder', 'bucks', 'does', 'breed_plan', 'plans_', 'litt', 'kit', 'died_kit', 'foster_litters'],
  ...['task', 'events', 'all_events', 'calendar_events', 'notification', 'statistics'],
  ...['padigree', 'card_', 'template_first', 'ledgers_', 'contact_list', 'main_contact'],
  ...['ailments', 'treatments'],
] as const;

/** Beginnings of the keys that belong to the device or the account. They stay when the farm changes. */
type OtherRecord =
  | 'ACTIVE_FARM_ID'
  | 'MSG_TYPE'
  | 'admin_roles'
  | 'app_install_detail'
  | 'blogpost'
  | 'breed_chain'
  | 'death_reason'
  | 'farm_count'
  | 'fcm_token'
  | 'filed_list'
  | 'ledger_categories'
  | 'message_height'
  | 'prev_user'
  | 'referal'
  | 'review'
  | 'social_account'
  | 'social_login'
  | 'template_'
  | 'user_settings';

/** Every key must begin with an entry of one of the two lists, so that no farm shows the rabbits of another. */
export type StoredKey = `${(typeof farmRecords)[number] | OtherRecord}${string}`;

export const removeFarmRecords = (): Promise<void> =>
  deviceStorage
    .removeWhere((key) => !key.endsWith('_sorting') && farmRecords.some((start) => key.startsWith(start)))
    .catch((error: unknown) => console.warn('The copies of the records were not removed', error));
