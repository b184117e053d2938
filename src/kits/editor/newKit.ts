import type { Kit } from '#/api/kits/Kit';
import type { Litter } from '#/api/litters/Litter';
import { GlobalSettings } from '#/core/settings/GlobalSettings';

/** What a kit that is added to a litter starts with. */
export function newKit({ prefix, breed }: Litter, kits: readonly Kit[]): Partial<Kit> {
  return {
    given_id: nextId(kits),
    name: '',
    prefix,
    breed: breed || '',
    sex: 'doe',
    color: '',
    notes: '',
    weight_slug_array: [],
    weight_unit_short: GlobalSettings.WeightUnit,
    image: { name: '', oldImage: '', path: '', delete: false, temp: true },
    images: [],
  };
}

/** One above the largest number with which a kit's ID begins. The first kit is the user's to name. */
function nextId(kits: readonly Kit[]): string {
  if (kits.length === 0) return '';
  const numbers = kits.map(({ given_id }) => Number.parseInt(given_id ?? '', 10) || 0);
  return String(Math.max(...numbers) + 1);
}
