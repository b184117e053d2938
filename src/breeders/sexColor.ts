import type { Breeder } from '#/api/breeders/Breeder';
import { palette } from '#/ui/core/palette';

/** Does and bucks are told apart by colour wherever they are listed. */
export function sexColor({ sex }: Pick<Breeder, 'sex'>): string {
  if (sex === 'doe') return palette.doe;
  return sex === 'buck' ? palette.buck : '#a1a1a1';
}
