import type { BulkBreederEntry } from '#/api/breeders/BulkBreederEntry';
import { importedMembers, type ImportedBreederRow } from '#/api/breeders/ImportedBreederRow';
import type { ImageRef } from '#/api/images/ImageRef';
import { emptyBreeder } from '#/breeders/editor/breederBodies';
import { type Day, dayText, readDay } from '#/core/dates/Day';
import { typedWeight } from '#/core/weights/typedWeight';
import { accountUnit } from '#/core/weights/weightUnits';
import { BreederDataFields, BreederStatus, needsStatusDate } from '#/ui/tables/breederChoices';

/** What can't be read stays as it is in the file. */
const dayOr = (given: Day | string | null | undefined) => readDay(given) ?? (given || null);

/** Nor does the app know better than the file what "7 lbs 3 oz" or "2 kg" weighs. */
function weightOr(given: number | string) {
  const unit = accountUnit();
  const amount = typedWeight(given, unit);
  return Number.isNaN(amount) ? String(given) : { amount, unit };
}

/** What is missing in the row is as in any new breeder. */
function importedEntry(row: ImportedBreederRow): BulkBreederEntry {
  const read = importedMembers.filter((name) => row[name]).map((name) => [name, row[name]]);
  return {
    ...emptyBreeder(),
    ...Object.fromEntries(read),
    ...{ date_of_birth: dayOr(row.date_of_birth), status_date: dayOr(row.status_date) },
    aquired: dayOr(row.acquired),
    weight: row.weight ? weightOr(row.weight) : '',
  };
}

/** The pages at the start: those of an import, or an empty one. The first breeder is active unless its row knows better. */
export function firstPages(rows: readonly ImportedBreederRow[] = []): BulkBreederEntry[] {
  const [first = emptyBreeder(), ...others] = rows.map(importedEntry);
  return [first.status ? first : { ...first, status: { ...BreederStatus[0] } }, ...others];
}

/** The page at an index. A new one has no status until the user chooses it. */
export const pageAt = (pages: readonly BulkBreederEntry[], index: number): BulkBreederEntry =>
  pages[index] ?? { ...emptyBreeder(), status: {} };

/** The pages with one of them changed, or begun. */
export const changedAt = (
  pages: readonly BulkBreederEntry[],
  index: number,
  members: Partial<BulkBreederEntry>,
): BulkBreederEntry[] => [
  ...pages.slice(0, index),
  { ...pageAt(pages, index), ...members },
  ...pages.slice(index + 1),
];

/** The pages with the uploaded pictures, of which there is one for each photo. */
export function withPhotos(pages: readonly BulkBreederEntry[], pictures: readonly ImageRef[]) {
  const waiting = [...pictures];
  return pages.map((page): BulkBreederEntry => {
    const { base64Image, ...others } = page;
    if (!base64Image) return page;
    const { localPath: _onDevice, ...image } = waiting.shift() ?? page.image;
    return { ...others, image, images: [image] };
  });
}

/** The status as a choice; an imported breeder may have brought its name. */
export function statusOf({ status }: BulkBreederEntry) {
  const name = typeof status === 'string' ? status : status.name;
  return BreederStatus.find((choice) => choice.name === name);
}

/** "Active", or "Died - 02/14/2026". */
export function statusText(page: BulkBreederEntry): string {
  const known = statusOf(page);
  if (!known) return '';
  const day = needsStatusDate(known) && dayText(readDay(page.status_date));
  return day ? `${known.name} - ${day}` : known.name;
}

/** All members of a breeder, of which the server is told whether the pages had them. */
const members = [
  ...['id', 'category_id', 'prefix', 'name', 'breed', 'cage', 'tattoo', 'sex', 'weight'],
  ...['father_id', 'mother_id', 'father_name', 'mother_name', 'color', 'date_of_birth', 'aquired'],
  ...['registration_number', 'champion_number', 'legs', 'archived', 'culled', 'died', 'died_at'],
  ...['butchered', 'butchered_at', 'sold_at', 'status', 'status_date', 'image', 'images', 'notes', 'level'],
  'photo',
];

/** What adds all breeders in one request. Those with a photo come last. */
export function bulkBody(pages: readonly BulkBreederEntry[], chosenFields: readonly { id: number }[]) {
  const left = BreederDataFields.filter(({ id }) => !chosenFields.some((field) => field.id === id));
  return {
    emptyBreeder: emptyBreeder(),
    breeders: [
      ...pages.filter(({ images }) => !images.length),
      ...pages.filter(({ images }) => images.length),
    ],
    fields: Object.fromEntries(members.map((name) => [name, !left.some(({ value }) => value === name)])),
  };
}
