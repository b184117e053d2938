import type { BreedChain } from '#/core/settings/BreedChain';

export type ChainPreviewTask = {
  breed_chain_item_id: number | string;
  name: string;
  date: string;
  icon: string;
};

/** A chain with the tasks that it would create from a given date. */
export type ChainPreview = {
  breed_chain: BreedChain;
  events: ChainPreviewTask[];
  isSelected?: boolean;
};
