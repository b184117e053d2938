import { mainImage } from '#/api/images/mainImage';
import type { Kit } from '#/api/kits/Kit';
import type { Id } from '#/api/records';
import { GlobalSettings } from '#/core/settings/GlobalSettings';
import { readWeight } from '#/core/weights/readWeight';
import { amountIn, unitLabel, type WeightUnit } from '#/core/weights/weightUnits';
import { isInPounds, kitUnit } from '#/kits/weighings';
import type { WeightEntry } from '#/ui/weights/WeightEntry';
import { entriesOf, momentsOf } from '#/ui/weights/weightLists';

/** The weighings of a kit as the editor lists them. */
export function readKitWeights(kit: Partial<Kit>): WeightEntry[] {
  const { weight, weight_date, weight_slug_array } = kit;
  const unit = kitUnit(kit);
  const weighings = (weight_slug_array ?? []).map((text, index) => ({
    weight: { amount: readWeight(isInPounds(kit) ? weight?.[index] : text) || 0, unit },
    text,
  }));
  return entriesOf(weighings, weight_date);
}

/** A kit while it is edited. */
export type KitDraft = Partial<Kit> & { weight_data: readonly WeightEntry[] };

export const draftOf = <Known extends Partial<Kit>>(kit: Known) => ({
  ...kit,
  breed: kit.breed || GlobalSettings.DefaultBreed,
  weight_data: readKitWeights(kit) as readonly WeightEntry[],
});

/** Pounds and ounces travel as a number, all else as a text with its unit. */
function sentWeight({ weight, text }: WeightEntry, unit: WeightUnit) {
  if (unit === 'Pound/Ounces') return amountIn(unit, weight);
  return weight.unit === unit ? text : `${amountIn(unit, weight)} ${unitLabel(unit)}`;
}

/** What the server gets of a kit: the whole record. */
export function kitBody<Draft extends KitDraft>({ weight_data, ...kit }: Draft) {
  const images = kit.images ?? [];
  return {
    ...kit,
    weight: weight_data.map((entry) => sentWeight(entry, kitUnit(kit))),
    weight_date: momentsOf(weight_data),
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
