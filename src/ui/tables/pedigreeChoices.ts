/** The fields of a pedigree card; `name` is the field's switch in the pedigree settings. */
export const PedigreeField = [
  { id: 1, name: 'prefix', lable: 'Prefix' },
  { id: 2, name: 'photo', lable: 'Photo' },
  { id: 3, name: 'birthdate', lable: 'Birthdate' },
  { id: 4, name: 'acquired_date', lable: 'Acquired' },
  { id: 5, name: 'genotype', lable: 'Genotype' },
  { id: 6, name: 'reg_number', lable: 'Reg #' },
  { id: 7, name: 'legs', lable: 'Legs' },
  { id: 8, name: 'name', lable: 'Name' },
  { id: 9, name: 'breed', lable: 'Breed' },
  { id: 10, name: 'champ_number', lable: 'Champ #' },
  { id: 11, name: 'weight', lable: 'Weight' },
  { id: 12, name: 'color', lable: 'Color' },
  { id: 13, name: 'ear_number', lable: 'Ear #' },
] as const;

/** How many generations a pedigree may show. */
export const Generation = [1, 2, 3, 4, 5, 6, 7, 8].map((id) => ({ id, name: id }));
