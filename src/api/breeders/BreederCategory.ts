/** A group of breeders that the user has named. */
export type BreederCategory = {
  /** "new" until the server holds the category. */
  id: number | 'new';
  name: string;
  count?: number;
  description?: string | null;
  isSelected?: boolean;
};
