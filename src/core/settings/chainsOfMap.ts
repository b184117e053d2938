import type { BreedChain, BreedChainMap } from './BreedChain';

/** The chains with the items that a save has sent for them. */
export function chainsOfMap(chains: BreedChain[] | undefined, map: BreedChainMap): BreedChain[] | undefined {
  return chains?.map((chain) => {
    const sent = map[chain.id];
    if (!sent) return chain;
    const items = Object.entries(sent.name).map(([id, name]) => ({
      id,
      name,
      days: sent.days[id] ?? '0',
      icon: sent.icon[id] ?? '',
    }));
    return { ...chain, items };
  });
}
