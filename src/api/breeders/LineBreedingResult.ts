/** How closely a buck and a doe are related. */
export type LineBreedingResult = {
  /** In percent. */
  total?: number | string | null;
  message?: string | null;
  ancestors?: {
    common_ancestor?: string | null;
    relationship_to_buck?: string | null;
    relationship_to_doe?: string | null;
  }[];
};
