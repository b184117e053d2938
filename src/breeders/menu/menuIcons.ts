/** The glyph of each entry of a breeder's menu, by the name of the entry. */
export const menuIcons: Record<string, string> = {
  Edit: 'pencil-alt',
  Breed: 'venus-mars',
  Birth: 'birthday-cake',
  'Cage Card': 'list-alt',
  Pedigree: 'sitemap',
  Sell: 'dollar-sign',
  Weight: 'balance-scale',
  Butcher: 'utensils',
  Died: 'heart',
  Archive: 'archive',
  Cull: 'cut',
  Notes: 'sticky-note',
  Delete: 'trash-alt',
};
