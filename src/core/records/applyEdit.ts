import { sameJson } from '#/core/sameJson';
import type { Edit } from './Edit';

type Laid<Stored, Entries> = Omit<Stored, keyof Entries> & {
  [Name in keyof Entries]: Entries[Name] | (Name extends keyof Stored ? Stored[Name] : never);
};

/**
 * Applies an edit to the newest record: only what the user has touched changes. Lists merge entry by entry, so that a
 * weighing by this user doesn't remove another user's. A day that nobody touched stays the server's text.
 */
export function applyEdit<Entries extends object>(newest: Entries, edit: Edit<NoInfer<Entries>>): Entries;
export function applyEdit<Stored extends object, Entries extends object>(
  newest: Stored,
  edit: Edit<Entries>,
): Laid<Stored, Entries>;
export function applyEdit(newest: object, { from, to }: Edit<object>): object {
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

const membersOf = (entry: unknown) => Object(entry) as Record<string, unknown>;

/** An entry is known by its id, a picture by its address, and any other by all that it holds. */
function keyOf(entry: unknown): string {
  const { id, path } = membersOf(entry);
  return String(id ?? path ?? JSON.stringify(entry));
}

const isMadeHere = (entry: unknown) => String(membersOf(entry).id).startsWith('new_');

/** What was typed as a text may come back as a number. */
const isSameText = (one: unknown, other: unknown) =>
  typeof one !== 'object' && typeof other !== 'object' && String(one) === String(other);

/** Whether two entries are equal, apart from their ids and members that only one of them has. */
function areAlike(one: unknown, other: unknown) {
  const { id: _id, ...members } = membersOf(one);
  const known = membersOf(other);
  return Object.entries(members).every(
    ([name, value]) => !(name in known) || sameJson(value, known[name]) || isSameText(value, known[name]),
  );
}

/** Equal entries get different keys, by a number at the end. */
function byKey(list: readonly unknown[]) {
  const keyed = new Map<string, unknown>();
  for (const entry of list) {
    let key = keyOf(entry);
    for (let count = 1; keyed.has(key); count += 1) key = `${keyOf(entry)} ${count}`;
    keyed.set(key, entry);
  }
  return keyed;
}

/**
 * Gives entries that were made on this device the server's ids, if an earlier save has stored them. Its answer may have
 * been lost, or have come after the user's next change.
 */
function withStoredIds(lists: readonly (readonly unknown[])[], newest: readonly unknown[]) {
  const known = new Set(lists.flat().map(keyOf));
  const arrived = newest.filter((entry) => !known.has(keyOf(entry)));
  const ids = new Map<string, unknown>();
  for (const entry of lists.flat()) {
    if (!isMadeHere(entry) || ids.has(keyOf(entry))) continue;
    const at = arrived.findIndex((stored) => areAlike(entry, stored));
    if (at >= 0) ids.set(keyOf(entry), membersOf(arrived.splice(at, 1)[0]).id);
  }
  return lists.map((list) =>
    list.map((entry) => {
      const id = ids.get(keyOf(entry));
      return id === undefined ? entry : { ...membersOf(entry), id };
    }),
  );
}

/** The user's list in the user's order, with what others have added, changed and removed since. */
function mergeLists(first: readonly unknown[], last: readonly unknown[], newest: readonly unknown[]) {
  const [from = [], to = []] = withStoredIds([first, last], newest);
  const before = byKey(from);
  const now = byKey(newest);
  const after = byKey(to);
  const merged = [...after].flatMap(([key, entry]): [string, unknown][] => {
    const isMine = !before.has(key) || !sameJson(before.get(key), entry);
    if (isMine) return [[key, entry]];
    return now.has(key) ? [[key, now.get(key)]] : [];
  });
  [...now].forEach(([key, entry], index, all) => {
    if (before.has(key) || after.has(key)) return;
    // Goes behind the entry that it follows on the server; without one, behind what this user has put first.
    const place = merged.findIndex(([other]) => other === all[index - 1]?.[0]) + 1;
    const added = merged.filter(([other]) => !before.has(other) && !now.has(other));
    merged.splice(place || added.length, 0, [key, entry]);
  });
  return merged.map(([, entry]) => entry);
}
