import type { Litter } from './Litter';

/** How pickers and forms name a litter: its number, and its parents where they are known. */
export const litterLabel = ({ given_id, parents }: Litter) =>
  `${given_id} : ${(parents ?? []).map(({ name }) => name).join('/')}`;
