import { invalidateAll } from '#/core/invalidateAll';
import type { Answer } from '#/core/requests/Answer';
import { isRefused } from '#/core/requests/refusal';
import { withRequestOptions } from '#/core/requests/send';
import { withLock } from './withLock';

type Requests<Stored, Body, Data> = {
  /** The kind and id of each record that is sent: changes of one record wait for each other. */
  record: string | readonly string[];
  /** Asks the server for the record. */
  ask: () => Promise<Answer<Stored>>;
  /** Sends the whole record. */
  send: (body: Body) => Promise<Answer<Data>>;
};

/**
 * Saves an existing record. The server takes records whole, so this first asks for the newest one, and `change` puts
 * the user's edits into it: what others have changed since the form was opened stays. Without the newest record nothing
 * is sent, and the answer is a refusal.
 */
export function readModifyWrite<Stored extends object, Body, Data>(
  { record, ask, send }: Requests<Stored, Body, Data>,
  change: (newest: Stored) => Body,
): Promise<Answer<Data>> {
  return withLock(record, async () => {
    const newest = await withRequestOptions({ isUserAction: true }, ask);
    // Somebody else has deleted it, and the list behind the form still offers it.
    if (newest.status === 410) invalidateAll();
    // Not a copy, because the caller may pass this very object to `suppressAlert`.
    if (!newest.ok) return newest as Answer<never>;
    const stored = isRefused(newest) ? null : newest.data;
    // A refused record comes as a message in its place, sometimes under a success status.
    if (!stored || 'message' in stored) return { ...newest, ok: false, data: newest.data as Data | null };
    return send(change(stored));
  });
}
