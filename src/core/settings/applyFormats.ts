import { AppEventBus, EventSubscription } from '#/core/events';
import { removeFarmRecords } from '#/core/storage/farmRecords';
import { changeUser } from './currentSettings';
import { GlobalSettings, setFormats } from './GlobalSettings';
import type { User } from './UserSettings';

/**
 * Takes over the account's date format, units and currency, if they have changed. Copies on the device are in the old
 * formats, so they are deleted, and everything that listens to `DateFormatEvent` loads again. Entries in open forms
 * stay: they don't depend on the formats.
 */
export async function applyFormats(user: User): Promise<void> {
  const { date_format, date_format_js, date_format_js_short } = user;
  const { general_weight_units, weight_slug, currency } = user;
  const { DateFormat, WeightUnit, Currency } = GlobalSettings;
  if (!DateFormat || !date_format_js) return;
  if (DateFormat === date_format_js && WeightUnit === weight_slug && Currency === currency) return;
  await removeFarmRecords();
  setFormats(user);
  // The next start needs the formats even without a network.
  const days = { date_format, date_format_js, date_format_js_short };
  await changeUser({ ...days, general_weight_units, weight_slug, currency });
  AppEventBus.publish(EventSubscription.DateFormatEvent);
}
