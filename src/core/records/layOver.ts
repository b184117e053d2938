import { sameJson } from '#/core/sameJson';
import type { Edit } from './Edit';

type Laid<Stored, Entries> = Omit<Stored, keyof Entries> & {
  [Name in keyof Entries]: Entries[Name] | (Name extends keyof Stored ? Stored[Name] : never);
};

/**
 * The newest record with what the user has touched, and nothing else of what the form had loaded. Lists merge entry by
 * entry, so that a weighing of this user doesn't take away that of another. A day that nobody touched stays the text
 * that came, whatever the account's date format.
 */
export function layOver<Entries extends object>(newest: Entries, edit: Edit<NoInfer<Entries>>): Entries;
export function layOver<Stored extends object, Entries extends object>(
  newest: Stored,
  edit: Edit<Entries>,
): Laid<Stored, Entries>;
export function layOver(newest: object, { from, to }: Edit<object>): object {
  const [before, after, now] = [from, to, newest] as Record<string, unknown>[];
  const result = { ...now };
  for (const name of Object.keys({ ...before, ...after })) {
    if (!sameJson(before?.[name], after?.[name]))
      result[name] = merged(before?.[name], after?.[name], now?.[name]);
  }
  return result;
}

const merged = (before: unknown, after: unknown, now: unknown) =>
  Array.isArray(before) && Array.isArray(after) && Array.isArray(now)
    ? mergeLists(before, after, now)
    : after;

/** An entry is known by its id; one without an id by all that it holds. */
function keyOf(entry: unknown): string {
  const id = typeof entry === 'object' && entry !== null && 'id' in entry ? entry.id : undefined;
  return id === undefined || id === null ? JSON.stringify(entry) : `id ${String(id)}`;
}

const byKey = (list: readonly unknown[]) => new Map(list.map((entry) => [keyOf(entry), entry]));

/** The user's list in the user's order, with what others have added, changed and removed since. */
function mergeLists(from: readonly unknown[], to: readonly unknown[], newest: readonly unknown[]) {
  const before = byKey(from);
  const now = byKey(newest);
  const after = byKey(to);
  const isNew = (entry: unknown) => !before.has(keyOf(entry)) && !now.has(keyOf(entry));
  const merged = to.flatMap((entry) => {
    const key = keyOf(entry);
    const isMine = !before.has(key) || !sameJson(before.get(key), entry);
    if (isMine) return [entry];
    return now.has(key) ? [now.get(key)] : [];
  });
  newest.forEach((entry, index) => {
    const key = keyOf(entry);
    if (before.has(key) || after.has(key)) return;
    // Behind the entry that it follows on the server. The first place is for what this user has put there.
    const previous = index > 0 ? keyOf(newest[index - 1]) : null;
    const place = merged.findIndex((other) => keyOf(other) === previous) + 1;
    merged.splice(place || merged.filter(isNew).length, 0, entry);
  });
  return merged;
}
