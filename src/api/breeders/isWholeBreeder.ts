import type { Breeder } from './Breeder';

/** A breeder that came with another record, such as a litter's parent, lacks its lists, its weights and its figures. */
export const isWholeBreeder = ({ images }: Partial<Breeder>) => Boolean(images);
