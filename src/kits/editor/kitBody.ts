import { mainImage } from '#/api/images/mainImage';
import type { Kit } from '#/api/kits/Kit';
import type { Id } from '#/api/records';
import { dayMillis, userDate } from '#/core/dates/userDate';
import { GlobalSettings } from '#/core/settings/GlobalSettings';
import { readWeight } from '#/core/weights/readWeight';
import { isInPounds } from '#/kits/weighings';
import type { WeightEntry } from '#/ui/weights/WeightEntry';
import { withIds } from '#/ui/weights/weightLists';

/** The weighings of a kit as the editor lists them. */
export function readKitWeights(kit: Partial<Kit>): WeightEntry[] {
  const { weight, weight_date, weight_slug_array } = kit;
  return withIds(
    (weight_slug_array ?? []).map((text, index) => ({
      weight: text,
      date: userDate(weight_date?.[index] || Date.now()),
      ...(isInPounds(kit) && { pounds: readWeight(weight?.[index]) || 0 }),
    })),
  );
}

/** A kit while it is edited. */
export type KitDraft = Partial<Kit> & { weight_data: readonly WeightEntry[] };

export const draftOf = <Known extends Partial<Kit>>(kit: Known) => ({
  ...kit,
  breed: kit.breed || GlobalSettings.DefaultBreed,
  weight_data: readKitWeights(kit) as readonly WeightEntry[],
});

/** What the server gets of a kit: the whole record. */
export function kitBody<Draft extends KitDraft>({ weight_data, ...kit }: Draft) {
  const images = kit.images ?? [];
  return {
    ...kit,
    weight: weight_data.map(({ weight, pounds }) => pounds ?? weight),
    weight_date: weight_data.map(({ date }) => dayMillis(date)),
    image: mainImage(images, kit.image),
    images,
  };
}

/** The same for a kit that joins a litter. */
export const newKitBody = (draft: KitDraft, litterId: Id): Partial<Kit> => ({
  ...kitBody(draft),
  id: 0,
  litter_id: Number(litterId),
  original_litter_id: Number(litterId),
  level: '',
  current_weight: '',
});
