import type { Breeder } from '#/api/breeders/Breeder';
import { blankImage, type ImageRef } from '#/api/images/ImageRef';
import type { PedigreeBody, PedigreeEntry } from '#/api/pedigrees/PedigreeTree';
import type { Sex } from '#/api/records';
import { type Alleles, readAlleles, withoutAlleles, writeAlleles } from '#/breeders/editor/alleles';
import { readDay } from '#/core/dates/Day';
import { typedWeight } from '#/core/weights/typedWeight';
import { amountIn, unitOf, type WeightUnit } from '#/core/weights/weightUnits';
import type { PickedImage } from '#/platform/photoLibrary';

/** What the user has changed of an entry and the server doesn't know yet. */
export type EntryChange = Partial<Omit<PedigreeBody, 'weight'>> &
  Partial<Alleles> & {
    photo?: PickedImage;
    /** The weight as it was typed, or as a breeder has it, with the unit that stood beside it. */
    weighed?: { text: number | string; unit: WeightUnit };
  };

/** An entry as its form shows it. */
export type EntryDraft = PedigreeBody & EntryChange & Alleles;

const texts = [
  'prefix',
  'name',
  'custom_id',
  'color',
  'breed',
  'aquired',
  'registration_number',
  'champion_number',
  'legs',
] as const;

/** An ancestor of unknown sex stands where a father or a mother does. */
function sexOf({ sex, level }: PedigreeEntry): Sex {
  return sex || (/\.f\d+$/.test(level) ? 'buck' : 'doe');
}

export function draftOf(entry: PedigreeEntry, change: EntryChange = {}): EntryDraft {
  return {
    ...entry,
    ...Object.fromEntries(texts.map((name) => [name, entry[name] ?? ''])),
    born: entry.day_of_birth ?? '',
    sex: sexOf(entry),
    ...readAlleles(entry),
    ...change,
  };
}

/**
 * What an entry takes over from a breeder of the rabbitry; one that names no genotype leaves the alleles as they are.
 * Without a breeder it only loses its link, and keeps its data.
 */
export function changeFrom(breeder: Breeder | null): EntryChange {
  if (!breeder) return { rabbit_breeders_id: null };
  const { id, sex, weight, weight_unit, image } = breeder;
  return {
    prefix: breeder.prefix ?? '',
    name: breeder.name ?? '',
    custom_id: breeder.tattoo ?? '',
    color: breeder.color ?? '',
    breed: breeder.breed ?? '',
    born: readDay(breeder.date_of_birth) ?? '',
    aquired: readDay(breeder.aquired) ?? '',
    registration_number: breeder.registration_number ?? '',
    champion_number: breeder.champion_number ?? '',
    legs: breeder.legs ?? '',
    weighed: { text: weight?.[0] ?? '', unit: unitOf(weight_unit) },
    image: image ?? null,
    rabbit_breeders_id: id,
    ...(sex && { sex }),
    ...(breeder.genotype && readAlleles(breeder)),
  };
}

type BodyOptions = {
  /** The entry stays one with the breeder from which it was filled. */
  isLinked: boolean;
  /** What came of the chosen photo. */
  picture?: ImageRef;
  now?: number;
};

/** The weight in the unit that the entry has by now. */
function sentWeight({ weight, weight_unit }: PedigreeBody, weighed: EntryChange['weighed']) {
  if (!weighed) return String(weight ?? '');
  return String(
    amountIn(unitOf(weight_unit), { amount: typedWeight(weighed.text), unit: weighed.unit }) || '',
  );
}

/** The whole entry as it is saved, with what the server sent beside the members of the form. */
export function entryBody(
  { photo: _, weighed, ...entry }: EntryDraft,
  { isLinked, picture, now = Date.now() }: BodyOptions,
): PedigreeBody {
  const { name, oldImage, path, temp } = { ...blankImage, ...(picture ?? entry.image) };
  return {
    ...withoutAlleles(entry),
    ...writeAlleles(entry),
    day_of_birth: entry.born,
    weight: sentWeight(entry, weighed),
    weight_date: Math.floor(now / 1000) * 1000,
    image: { delete: false, name, oldImage, path, temp },
    notes: entry.notes ?? null,
    rabbit_breeders_id: isLinked ? entry.rabbit_breeders_id : null,
  };
}
