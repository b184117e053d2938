import type { Kit } from '#/api/kits/Kit';
import { litterName } from '#/api/litters/litterName';

/** Kits are numbered within the litter of their birth: among those of several litters, "1" says too little. */
export function withLitter(name: string, { original_litter, litter }: Kit): string {
  const birthplace = original_litter ?? litter;
  return birthplace ? `${name}, ${litterName(birthplace)}` : name;
}
