/** The list whose kits have the menu: all kits of the rabbitry, those of a litter, or those of a cage. */
export type KitHost = 'listing' | 'litter' | 'cage';

type Texts = {
  noLitter: string;
  noBreeder: string;
  isBreeder: (name: string) => string;
  /** What the user reads after a sale; null for nothing. */
  sold: (name: string) => string;
  transferred: (name: string) => string | null;
};

const usual: Texts = {
  noLitter: 'There is no litter associated with this kit',
  noBreeder: 'This Breeder not found',
  isBreeder: () => 'Are you sure this is a breeder?',
  sold: (name) => `${name} has been sold.`,
  transferred: (name) => `${name} has been transferred.`,
};

/** What each list tells and asks. */
export const kitHosts: Record<KitHost, Texts> = {
  listing: usual,
  litter: {
    ...usual,
    noBreeder: 'Failed to find breeders in your account.',
    isBreeder: (name) => `Are you sure this ${name} kit is a breeder?`,
  },
  cage: {
    ...usual,
    noLitter: 'Failed to fined a litter id',
    sold: () => 'The kit has been marked sold',
    transferred: () => null,
  },
};
