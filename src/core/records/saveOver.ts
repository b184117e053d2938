import type { Answer } from '#/core/requests/Answer';
import { isRefused } from '#/core/requests/refusal';
import type { Edit } from './Edit';
import { layOver } from './layOver';

type Requests<Entries, Data> = {
  /** Asks the server for the record, in the form in which the edit has its members. */
  ask: () => Promise<Answer<Entries>>;
  /** Sends the whole record. */
  send: (record: Entries) => Promise<Answer<Data>>;
};

/**
 * Saves a record that exists. A save sends it whole, so it begins with the newest one: what somebody else has changed
 * since the form was opened stays. When the newest one can't be had, nothing is sent, and the answer is a refusal.
 */
export async function saveOver<Entries extends object, Data>(
  { ask, send }: Requests<Entries, Data>,
  edit: Edit<Entries>,
): Promise<Answer<Data>> {
  const newest = await ask();
  if (isRefused(newest) || !newest.data) return { ...newest, ok: false, data: newest.data as Data | null };
  return send(layOver(newest.data, edit));
}
