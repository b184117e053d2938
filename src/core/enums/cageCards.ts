export const CageCardOrientations = {
  Vertical: 'vertical',
  Horizontal: 'horizontal',
} as const;
export type CageCardOrientations = (typeof CageCardOrientations)[keyof typeof CageCardOrientations];

/** The sizes as the server names them. */
export const CageCardSizes = {
  Business: '2_3_business',
  Index: '3_5_index',
  Large: '4_7_large',
} as const;
export type CageCardSizes = (typeof CageCardSizes)[keyof typeof CageCardSizes];

export const FontSizes = {
  Small: 'sm',
  Medium: 'm',
  Large: 'l',
} as const;
export type FontSizes = (typeof FontSizes)[keyof typeof FontSizes];
