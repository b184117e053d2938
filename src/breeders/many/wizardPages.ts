import type { BulkBreederEntry } from '#/api/breeders/BulkBreederEntry';
import { importedMembers, type ImportedBreederRow } from '#/api/breeders/ImportedBreederRow';
import type { ImageRef } from '#/api/images/ImageRef';
import { emptyBreeder } from '#/breeders/editor/breederBodies';
import { BreederDataFields, BreederStatus, needsStatusDate } from '#/ui/tables/breederChoices';

/** What is missing in the row is as in any new breeder. */
function importedEntry(row: ImportedBreederRow): BulkBreederEntry {
  const read = importedMembers.filter((name) => row[name]).map((name) => [name, row[name]]);
  return { ...emptyBreeder(), ...Object.fromEntries(read), aquired: row.acquired || null };
}

/** The pages at the start: those of an import, or an empty one. The first breeder is active unless its row knows better. */
export function firstPages(rows: readonly ImportedBreederRow[] = []): BulkBreederEntry[] {
  const [first = emptyBreeder(), ...others] = rows.map(importedEntry);
  return [first.status ? first : { ...first, status: { ...BreederStatus[0] } }, ...others];
}

/** The page at an index. A new one has no status until the user chooses it. */
export const pageAt = (pages: readonly BulkBreederEntry[], index: number): BulkBreederEntry =>
  pages[index] ?? { ...emptyBreeder(), status: {} };

export function withPhoto(page: BulkBreederEntry, image: ImageRef): BulkBreederEntry {
  const { base64Image: _uploaded, ...others } = page;
  return { ...others, image, images: [image] };
}

/** "Active", or "Died - 02/14/2026". */
export function statusText({ status, status_date }: BulkBreederEntry): string {
  const name = typeof status === 'string' ? status : status.name;
  const known = BreederStatus.find((choice) => choice.name === name);
  if (!known) return '';
  return needsStatusDate(known) ? `${known.name} - ${status_date ?? ''}` : known.name;
}

/** Members that every page has, whatever fields were chosen. */
const fixedMembers = [
  ...['id', 'category_id', 'name', 'sex', 'father_id', 'mother_id', 'father_name', 'mother_name'],
  ...['archived', 'culled', 'died', 'died_at', 'butchered', 'butchered_at', 'sold_at'],
  ...['status', 'status_date', 'image', 'images', 'notes', 'level'],
];

/** What adds all breeders in one request. Those with a photo come last. */
export function bulkBody(pages: readonly BulkBreederEntry[], chosenFields: readonly { id: number }[]) {
  const isChosen = (id: number) => chosenFields.some((field) => field.id === id);
  return {
    emptyBreeder: emptyBreeder(),
    breeders: [
      ...pages.filter(({ images }) => !images.length),
      ...pages.filter(({ images }) => images.length),
    ],
    fields: Object.fromEntries([
      ...fixedMembers.map((member) => [member, true] as const),
      ...BreederDataFields.map(({ id, value }) => [value, isChosen(id)] as const),
    ]),
  };
}
