import type { Litter } from './Litter';

/** A litter that came with a kit lacks what became of it, and its figures. */
export const isWholeLitter = ({ parents, butchered, kits_amount }: Partial<Litter>) =>
  parents !== undefined && butchered !== undefined && kits_amount !== undefined;
