import type { ImageRef } from '#/api/images/ImageRef';
import type { Sex } from '#/api/records';
import type { Day } from '#/core/dates/Day';
import type { Weight } from '#/core/weights/weightUnits';
import type { PickedImage } from '#/platform/photoLibrary';

/** What became of a breeder; nothing as long as nobody said so. */
export type EntryStatus = { id?: number; name?: string };

/** One breeder among several that are added together. Those of an imported file may bring days and weights as texts. */
export type BulkBreederEntry = {
  aquired: Day | string | null;
  archived: 0;
  breed: string;
  butchered: 0;
  butchered_at: null;
  cage: string;
  category_id: string;
  champion_number: string;
  color: string;
  culled: 0;
  date_of_birth: Day | string | null;
  died: 0;
  died_at: null;
  father_id: 0;
  father_name: string | null;
  id: 0;
  image: ImageRef;
  images: ImageRef[];
  legs: string;
  level: string;
  mother_id: 0;
  mother_name: string | null;
  name: string;
  notes: string;
  prefix: string;
  registration_number: string;
  sex: Sex;
  sold_at: null;
  /** An imported breeder may bring its own text. */
  status: EntryStatus | string;
  status_date: Day | string | null;
  tattoo: string;
  weight: Weight | string;
  /** A photo that waits for its upload. */
  base64Image?: PickedImage;
};
