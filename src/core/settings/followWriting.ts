import { AppEventBus, EventSubscription } from '#/core/events';
import { removeFarmRecords } from '#/core/storage/farmRecords';
import { changeUser } from './currentSettings';
import { GlobalSettings, setWriting } from './GlobalSettings';
import type { User } from './UserSettings';

/**
 * Reads days and weights as the account writes them from now on, and shows money in its currency. Copies on the device
 * and lists in sight hold them in the former way: the copies go, and everything that listens asks again. What the user
 * has entered needs no change.
 */
export async function followWriting(user: User): Promise<void> {
  const { date_format, date_format_js, date_format_js_short } = user;
  const { general_weight_units, weight_slug, currency } = user;
  const { DateFormat, WeightUnit, Currency } = GlobalSettings;
  if (!DateFormat || !date_format_js) return;
  if (DateFormat === date_format_js && WeightUnit === weight_slug && Currency === currency) return;
  await removeFarmRecords();
  setWriting(user);
  // The next start reads by it, with or without a network.
  const days = { date_format, date_format_js, date_format_js_short };
  await changeUser({ ...days, general_weight_units, weight_slug, currency });
  AppEventBus.publish(EventSubscription.DateFormatEvent);
}
