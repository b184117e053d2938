/** Font Awesome 5 comes in three files. */
export const iconFamilies = {
  solid: 'FontAwesome5Free-Solid',
  regular: 'FontAwesome5Free-Regular',
  brands: 'FontAwesome5Free-Brand',
} as const;
