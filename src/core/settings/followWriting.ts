import { AppEventBus, EventSubscription } from '#/core/events';
import { removeFarmRecords } from '#/core/storage/farmRecords';
import { changeUser } from './currentSettings';
import { GlobalSettings, setWriting } from './GlobalSettings';
import type { User } from './UserSettings';

/**
 * Reads days and weights as the account writes them from now on. Copies on the device and lists in sight hold them in
 * the former way: the copies go, and everything that listens asks again. What the user has entered needs no change.
 */
export async function followWriting(user: User): Promise<void> {
  const { date_format, date_format_js, date_format_js_short, general_weight_units, weight_slug } = user;
  const { DateFormat, WeightUnit } = GlobalSettings;
  if (!DateFormat || !date_format_js || (DateFormat === date_format_js && WeightUnit === weight_slug)) return;
  await removeFarmRecords();
  setWriting(user);
  // The next start reads by it, with or without a network.
  await changeUser({ date_format, date_format_js, date_format_js_short, general_weight_units, weight_slug });
  AppEventBus.publish(EventSubscription.DateFormatEvent);
}
