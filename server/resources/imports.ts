/*
 * Turns an uploaded spreadsheet or pedigree page into breeder records and hands them back in the
 * answer without storing them. Both readers yield the same kind of row, keyed by the names in the
 * column table, so the steps after them need not know which format came in. Headings and printed
 * labels go through the same lookup.
 */
import { refused } from '../http/Reply';
import type { AccountCall, Routes } from '../http/router';

/** What the columns of a spreadsheet, and the labels of a printed pedigree, may be called. */
const columns: Record<string, string[]> = {
  name: ['name'],
  prefix: ['prefix'],
  tattoo: ['tattoo', 'id', 'tattooid', 'ear', 'earno', 'earnumber'],
  cage: ['cage'],
  breed: ['breed'],
  color: ['color', 'colour', 'variety'],
  sex: ['sex', 'gender'],
  weight: ['weight', 'wt'],
  date_of_birth: ['dateofbirth', 'dob', 'born', 'birthdate'],
  acquired: ['acquired', 'aquired', 'dateacquired'],
  registration_number: ['registrationnumber', 'registration', 'reg', 'regno'],
  champion_number: ['championnumber', 'champion', 'gc', 'gcno'],
  legs: ['legs'],
  notes: ['notes', 'remarks'],
  father_name: ['father', 'fathername', 'sire'],
  mother_name: ['mother', 'mothername', 'dam'],
  status: ['status'],
  status_date: ['statusdate'],
};

/**
 * Case, spaces, digits and punctuation are dropped before the lookup: "Ear No." becomes "earno"
 * and gives tattoo. An unlisted label gives undefined, and both readers then leave its value out.
 */
const columnOf = (label: string) => {
  const plain = label.toLowerCase().replace(/[^a-z]/g, '');
  return Object.keys(columns).find((name) => columns[name]?.includes(plain));
};

type Row = Record<string, string>;

/** Cells may be quoted, with doubled quotes and line breaks inside. */
function cellsOf(line: string): string[][] {
  const rows: string[][] = [[]];
  for (const [, quoted, plain, end] of line.matchAll(/(?:"((?:[^"]|"")*)"|([^",\r\n]*))(,|\r?\n|$)/g)) {
    rows.at(-1)?.push((quoted?.replaceAll('""', '"') ?? plain ?? '').trim());
    if (end && end !== ',') rows.push([]);
    // An empty end means the text is used up. Without the break, the pattern would match once more
    // at the end and add an empty cell.
    if (!end) break;
  }
  // Blank rows go, so the headings are the first row with any content.
  return rows.filter((row) => row.some(Boolean));
}

function readSheet(sheet: string): Row[] {
  const [head = [], ...rows] = cellsOf(sheet.replace(/^\uFEFF/, ''));
  const names = head.map(columnOf);
  // Empty cells leave no key at all. If two headings give the same name, the later filled cell
  // wins.
  return rows.map((row) =>
    Object.fromEntries(row.flatMap((cell, index) => (names[index] && cell ? [[names[index], cell]] : []))),
  );
}

/** A printed pedigree names each animal by "Name:", followed by its other labels. */
export function readPedigreePage(page: string): Row[] {
  const lines = page
    .replace(/<(style|script)[\s\S]*?<\/\1>/gi, '')
    .replace(/<[^>]+>/g, '\n')
    .replaceAll('&nbsp;', ' ')
    .replaceAll('&amp;', '&');
  const animals: Row[] = [];
  for (const [, label = '', value = ''] of lines.matchAll(/([A-Za-z][A-Za-z .#]*):\s*([^\n]+)/g)) {
    const name = columnOf(label);
    // Labels that come before the first name belong to no animal and are skipped.
    if (name === 'name') animals.push({});
    const animal = animals.at(-1);
    if (animal && name) animal[name] = value.trim();
  }
  return animals;
}

/**
 * Anything that does not start with b or m counts as a doe, a missing value too.
 */
const readSex = (sex = '') => (/^(b|m)/i.test(sex) ? 'buck' : 'doe');

function importBreeders({ files, format }: AccountCall) {
  const file = files.import;
  if (!file) return refused({ import: 'The file field is required.' });
  const content = file.content.toString('utf8');
  const rows = /\.html?$/i.test(file.name) ? readPedigreePage(content) : readSheet(content);
  const day = (value?: string) => format.day(format.readDay(value));
  // Accounts in pounds and ounces send weights in ounces, but a spreadsheet holds pounds.
  const unit = format.unit === 'Pound/Ounces' ? 'Pounds' : format.unit;
  // The converted values must follow the spread row, or its raw texts would replace them.
  const breeders = rows
    .filter(({ name }) => name)
    .map((row) => ({
      ...row,
      sex: readSex(row.sex),
      ...(row.weight && { weight: format.weight(format.ounces(row.weight, unit)) }),
      date_of_birth: day(row.date_of_birth),
      acquired: day(row.acquired),
      ...(row.status && { status_date: day(row.status_date) }),
    }));
  if (!breeders.length) return refused({ import: 'No breeders were found in this file.' });
  return { breeders };
}

export const importRoutes: Routes = { 'POST admin/import': importBreeders };
