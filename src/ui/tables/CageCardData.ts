/** The choices of a cage-card template, by the ids that it stores. */
export const CageCardData = {
  Types: [
    { id: 'breeder', name: 'Breeder' },
    { id: 'litter', name: 'Litter' },
  ],
  Sizes: [
    { id: '2_3_business', name: '2 x 3 business card' },
    { id: '3_5_index', name: '3 x 5 index card' },
    { id: '4_7_large', name: '4 x 7 large card' },
  ],
  Orientations: [
    { id: 'vertical', name: 'Vertical' },
    { id: 'horizontal', name: 'Horizontal' },
  ],
} as const;
