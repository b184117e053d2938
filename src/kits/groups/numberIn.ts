import type { Kit } from '#/api/kits/Kit';
import { withLitter } from '#/kits/withLitter';

/** What tells a kit from the others of its litter or cage. Some may have come from another litter, with the same numbers. */
export function numberIn(kits: readonly Kit[], kit: Kit): string {
  const number = kit.given_id ?? '';
  const isShared = kits.some(({ id, given_id }) => id !== kit.id && given_id === number);
  return number && isShared ? withLitter(number, kit) : number;
}
