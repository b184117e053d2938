import { deviceStorage } from './deviceStorage';

/** How the keys of those copies begin that hold the records of one farm. Only they have days in them. */
const farmRecords = [
  ...['breeder', 'bucks', 'does', 'breed_plan', 'plans_', 'litt', 'kit', 'died_kit', 'foster_litters'],
  ...['task', 'events', 'all_events', 'calendar_events', 'notification', 'statistics'],
  ...['padigree', 'card_', 'template_first', 'ledgers_', 'contact_list', 'main_contact'],
  ...['ailments', 'treatments'],
] as const;

/** The others belong to the device or the account, and stay when another farm is shown. */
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

/** Each copy on the device stands in one of the two lists: no farm may show the rabbits of another. */
export type StoredKey = `${(typeof farmRecords)[number] | OtherRecord}${string}`;

export const removeFarmRecords = (): Promise<void> =>
  deviceStorage
    .removeWhere((key) => !key.endsWith('_sorting') && farmRecords.some((start) => key.startsWith(start)))
    .catch((error: unknown) => console.warn('The copies of the records were not removed', error));
