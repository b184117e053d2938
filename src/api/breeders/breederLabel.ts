import type { Breeder } from './Breeder';

/** A breeder as forms and pickers show it. */
export const breederLabel = ({ name, tattoo }: Pick<Breeder, 'name' | 'tattoo'>) =>
  `${name} : ${tattoo ?? ''}`;
