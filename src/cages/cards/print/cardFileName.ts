import type { CageCardTemplate } from '#/api/cages/CageCardTemplate';

/** The month counts from 0, as in the files that users already have. */
export function cardFileName({ type, orientation, size }: CageCardTemplate, now: Date): string {
  const day = [now.getFullYear(), now.getMonth(), now.getDate()];
  const time = [now.getHours(), now.getMinutes(), now.getSeconds()];
  return `${['20', type, orientation, size, ...day, ...time].join('_')}.pdf`;
}
