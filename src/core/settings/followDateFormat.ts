import { AppEventBus, EventSubscription } from '#/core/events';
import { removeFarmRecords } from '#/core/storage/farmRecords';
import { GlobalSettings, setDateFormat } from './GlobalSettings';
import type { User } from './UserSettings';

/**
 * Reads days as the account writes them from now on. Copies on the device and lists in sight hold their days as texts in
 * the former date format: the copies go, and everything that listens asks again.
 */
export async function followDateFormat({ date_format_js, date_format_js_short }: User): Promise<void> {
  if (!GlobalSettings.DateFormat || !date_format_js || GlobalSettings.DateFormat === date_format_js) return;
  await removeFarmRecords();
  setDateFormat(date_format_js, date_format_js_short);
  AppEventBus.publish(EventSubscription.DateFormatEvent);
}
