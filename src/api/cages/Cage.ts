/** A cage, which is a named group of kits. */
export type Cage = {
  id: number;
  name: string;
  all_kits_count: number;
  combined_weight?: number | string | null;
  average_age?: string | null;
  /** Marked in the list of cages; never sent. */
  isCheck?: boolean;
};
