import type { CageCardFields, CageCardSampleRecords, CageCardTemplate } from '#/api/cages/CageCardTemplate';
import { notesOf } from '#/api/pedigrees/entryNotes';
import { FisrtLetterUpper } from '#/core/helpers/FisrtLetterUpper';

/*
 * A place on a card holds the key of a record's field, such as "date_of_birth". The free text stands for no field:
 * its place holds the key and the text, as in "custom:Do not feed".
 */

const slots = Array.from({ length: 17 }, (_, index) => String(index + 1));
export const tableColumns = ['litter_table_1', 'litter_table_2', 'litter_table_3'] as const;

export const keyOf = (value: string): string => value.replace(/:.*/s, '');
export const isFreeText = (value: string): boolean => value.startsWith('custom');
export const freeTextOf = (value: string): string => value.slice(keyOf(value).length + 1);
export const withFreeText = (value: string, text: string): string =>
  text ? `${keyOf(value)}:${text}` : keyOf(value);

/** The places that a card has, and nothing else that a stored template may hold. */
export function serializeFields(stored: CageCardFields = {}): CageCardFields {
  const filled = (places: readonly string[]) =>
    Object.fromEntries(places.flatMap((place) => (stored[place] ? [[place, stored[place]]] : [])));
  return { ...filled(slots), table: stored.table === 'yes' ? 'yes' : 'no', ...filled(tableColumns) };
}

/** What the user calls a field. */
export function fieldName(key: string): string {
  if (key === 'tattoo' || key === 'given_id') return 'Id';
  return FisrtLetterUpper(key.replaceAll('_', ' ').replace(/ id\b/, '')) ?? '';
}

/** The value of a field in the sample record. */
export function getSampleText(
  key: string,
  type: CageCardTemplate['type'],
  samples: CageCardSampleRecords | null,
): string {
  const record: object = samples?.[type] ?? {};
  const value = (record as Record<string, unknown>)[memberOf(key, type)];
  return key === 'notes' ? notesOf({ notes: textOf(value) }).join(', ') : textOf(value);
}

/** Breeders name their parents under other members than litters do. */
function memberOf(key: string, type: CageCardTemplate['type']): string {
  if (key === 'given_id') return key;
  const member = key.replace('_id', '');
  const isParent = member === 'father' || member === 'mother';
  return type === 'breeder' && isParent ? `${member}_id` : member;
}

function textOf(value: unknown): string {
  const [first] = [value].flat();
  if (typeof first === 'object') return textOf((first as { name?: unknown } | null)?.name ?? '');
  return String(first ?? '');
}
