type Choice = { id: number | string; name: string; isSelected?: boolean };

/** The filters of the list of breeders. Empty texts, and choices named "All", filter nothing. */
export type BreederFilter = {
  name: string;
  /** The tattoo, not the record's id. */
  id: string;
  breed: string;
  cage: string;
  color: string;
  prefix: string;
  /** Days as "YYYY-MM-DD". */
  bornFrom: string;
  bornTo: string;
  acquiredFrom: string;
  acquiredTo: string;
  isDoe: 'Does' | 'Bucks' | '';
  status: Choice;
  category: Choice | '';
  bred: (Choice & { value?: unknown }) | '';
};
