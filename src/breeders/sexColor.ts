import type { Breeder } from '#/api/breeders/Breeder';
import { ThemeConstants } from '#/ui/core/ThemeConstants';

/** Does and bucks are told apart by colour wherever they are listed. */
export function sexColor({ sex }: Pick<Breeder, 'sex'>): string {
  if (sex === 'doe') return ThemeConstants.DOE;
  return sex === 'buck' ? ThemeConstants.BUCK : '#a1a1a1';
}
