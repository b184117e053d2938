export type Farm = {
  id: number;
  name: string;
  location?: string | null;
  notes?: string | null;
  date_added?: string | null;
  breeders_count?: number | null;
};
