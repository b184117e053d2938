import type { Breeder, BreederBody } from '#/api/breeders/Breeder';
import type { BulkBreederEntry } from '#/api/breeders/BulkBreederEntry';
import { blankImage, type ImageRef } from '#/api/images/ImageRef';
import { mainImage } from '#/api/images/mainImage';
import type { Sex } from '#/api/records';
import { applyEdit } from '#/core/records/applyEdit';
import type { Edit } from '#/core/records/Edit';
import { GlobalSettings } from '#/core/settings/GlobalSettings';
import { listedWeight, writeWeights } from '#/ui/weights/weightLists';
import { withoutAlleles, writeAlleles } from './alleles';
import {
  blankBreeder,
  type BreederDraft,
  type BreederEntries,
  type BreederText,
  withLists,
} from './BreederDraft';

/** The server adds a category that comes with a name of its own. */
const categoryId = ({ category_id }: Pick<BreederDraft, 'category_id'>) =>
  category_id === 'new' ? '1' : category_id;

export function createBody(draft: BreederDraft, images: ImageRef[]): BreederBody {
  const fields = Object.entries(blankBreeder).map(([name, blank]) => [
    name,
    draft[name as keyof typeof blankBreeder] ?? blank,
  ]);
  return {
    ...(Object.fromEntries(fields) as Partial<BreederBody>),
    category_id: categoryId(draft),
    weight: [],
    weight_date: [],
    ...writeAlleles(draft),
    ...(draft.weight_data && writeWeights(draft.weight_data)),
    notes: '',
    image: images[0] ?? blankImage,
    images,
    update_weight_format: true,
  };
}

/** The whole record as the server has it now, with what the user has touched. */
export function updateBody(
  newest: Breeder,
  edit: Edit<BreederEntries & Pick<Breeder, 'images'>> = { from: {}, to: {} },
) {
  const entries = applyEdit(withLists(newest), edit);
  const { weight_data, ...record } = withoutAlleles(entries);
  const images = record.images ?? [];
  return {
    ...record,
    category_id: categoryId(record),
    father_id: record.father_id ?? 0,
    mother_id: record.mother_id ?? 0,
    image: mainImage(images, record.image),
    images,
    ...writeAlleles(entries),
    ...(weight_data && writeWeights(weight_data, record.weight_unit)),
    weight_data: weight_data?.map(listedWeight),
    update_weight_format: true,
  };
}

/** What several breeders get in common; an empty text leaves them as they are. */
export function multiEditBody(draft: BreederDraft, breeders: readonly Pick<Breeder, 'id'>[]) {
  return {
    category_id: draft.category_id ?? '',
    prefix: draft.prefix ?? '',
    breed: draft.breed ?? '',
    cage: draft.cage ?? '',
    sex: draft.sex ?? '',
    color: draft.color ?? '',
    breeders: breeders.map(({ id }) => id),
  };
}

/** What is typed for several breeders at once. */
export type SharedText = keyof ReturnType<typeof multiEditBody> & BreederText;

const noPhoto = (): ImageRef => ({ ...blankImage, temp: true });

/** A parent of which only the name and the ID are known. It is sent without a prefix. */
export function quickBody({ name, tattoo, sex }: { name: string; tattoo: string; sex: Sex }): BreederBody {
  const { prefix: _prefix, ...blank } = blankBreeder;
  return {
    ...blank,
    category_id: '1',
    name,
    tattoo,
    sex,
    breed: GlobalSettings.DefaultBreed ?? '',
    weight: 0,
    image: noPhoto(),
    images: [],
    notes: '',
  };
}

/** What a breeder that is added together with others starts from. */
export const emptyBreeder = (): BulkBreederEntry => ({
  aquired: null,
  archived: 0,
  breed: GlobalSettings.DefaultBreed ?? '',
  butchered: 0,
  butchered_at: null,
  cage: '',
  category_id: '1',
  champion_number: '',
  color: '',
  culled: 0,
  date_of_birth: null,
  died: 0,
  died_at: null,
  father_id: 0,
  father_name: null,
  id: 0,
  image: noPhoto(),
  images: [],
  legs: '',
  level: '',
  mother_id: 0,
  mother_name: null,
  name: '',
  notes: '',
  prefix: GlobalSettings.DefaultPrefix ?? '',
  registration_number: '',
  sex: 'doe',
  sold_at: null,
  status: '',
  status_date: null,
  tattoo: '',
  weight: '',
});
