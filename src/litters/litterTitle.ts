import type { Litter } from '#/api/litters/Litter';

/** "Ruby Max - 17": how forms name a litter whose parents are known. */
export function litterTitle({ given_id, parents = [] }: Litter) {
  const [one, other] = parents;
  return one && other ? `${one.name} ${other.name} - ${given_id}` : given_id;
}
