import type { Breeder } from '#/api/breeders/Breeder';

/** Neither sold nor dead, butchered, culled or archived: only then can a breeder's pedigree be changed. */
export function isInHerd(breeder: Breeder | undefined): boolean {
  if (!breeder || breeder.sold_at) return false;
  return !breeder.died && !breeder.butchered && !breeder.culled && !breeder.archived;
}
