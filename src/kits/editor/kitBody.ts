import { blankImage, type ImageRef } from '#/api/images/ImageRef';
import type { Kit } from '#/api/kits/Kit';
import type { Id } from '#/api/records';
import { dayMillis, userDate } from '#/core/dates/userDate';
import { readWeight } from '#/core/weights/readWeight';
import { isInPounds } from '#/kits/weighings';
import type { WeightEntry } from '#/ui/weights/WeightEntry';

/** The weighings of a kit as the editor lists them. */
export function readKitWeights(kit: Partial<Kit>): WeightEntry[] {
  const { weight, weight_date, weight_slug_array } = kit;
  return (weight_slug_array ?? []).map((text, id) => ({
    id,
    weight: text,
    date: userDate(weight_date?.[id] || Date.now()),
    ...(isInPounds(kit) && { pounds: readWeight(weight?.[id]) || 0 }),
  }));
}

type KitEntries = { kit: Partial<Kit>; weights: readonly WeightEntry[]; images: ImageRef[] };

/** What the server gets of a kit: the whole record, with its main picture first. */
export function kitBody({ kit, weights, images }: KitEntries): Partial<Kit> {
  return {
    ...kit,
    weight: weights.map(({ weight, pounds }) => pounds ?? weight),
    weight_date: weights.map(({ date }) => dayMillis(date)),
    image: images[0] ?? blankImage,
    images,
  };
}

/** The same for a kit that joins a litter. */
export const newKitBody = (entries: KitEntries, litterId: Id): Partial<Kit> => ({
  ...kitBody(entries),
  id: 0,
  litter_id: Number(litterId),
  original_litter_id: Number(litterId),
  level: '',
  current_weight: '',
});
