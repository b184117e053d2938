/** The fields that the user may choose when adding many breeders; `value` is the server's name of the field. */
export const BreederDataFields = [
  { id: 1, name: 'Prefix', value: 'prefix' },
  { id: 2, name: 'Tattoo / ID', value: 'tattoo' },
  { id: 3, name: 'Cage', value: 'cage' },
  { id: 4, name: 'Color', value: 'color' },
  { id: 5, name: 'Breed', value: 'breed' },
  { id: 6, name: 'Weight', value: 'weight' },
  { id: 7, name: 'Photo', value: 'photo' },
  { id: 8, name: 'Date of Birth', value: 'date_of_birth' },
  { id: 9, name: 'Date Aquired', value: 'aquired' },
  { id: 10, name: 'Registration #', value: 'registration_number' },
  { id: 11, name: 'Champion Number', value: 'champion_number' },
  { id: 12, name: 'Legs', value: 'legs' },
] as const;

/** What became of a new breeder; the server wants the row as it stands here. */
export const BreederStatus = [
  { id: 1, name: 'Active' },
  { id: 2, name: 'Archived' },
  { id: 3, name: 'Died' },
  { id: 4, name: 'Butchered' },
  { id: 5, name: 'Sold' },
] as const;

/** Whether the status came about on a day that the user should give: died, butchered or sold. */
export const needsStatusDate = ({ id }: { id: number }) => id > 2;
