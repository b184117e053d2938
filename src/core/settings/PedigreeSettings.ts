/** How the account's pedigrees are fetched and drawn. Members unknown to the app travel back with every save. */
export type PedigreeSettings = {
  /** 1 to 8; the animal itself is the first. */
  generations?: number | string;
  border_type?: string;
  color_scheme?: string;
  layout?: string;
  /** Which fields a card shows, by the names of the table `PedigreeField`. */
  toggles?: Record<string, unknown>;
};
