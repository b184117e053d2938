/** The three kinds of chains: where the account keeps each, and what it is called. */
export const chainKinds = {
  breeder: { tab: 'Breeder', title: 'Breeder Chains', list: 'chains', active: 'active_breed_chains_id' },
  litter: { tab: 'Litter', title: 'Litter Chains', list: 'litter_chains', active: 'active_litter_chain_id' },
  treatment: {
    tab: 'Treatment',
    title: 'Treatment Chains',
    list: 'treatment_chains',
    active: 'active_treatment_chain_id',
  },
} as const;

export type ChainKind = keyof typeof chainKinds;

export const kindsOfChains = Object.keys(chainKinds) as ChainKind[];
