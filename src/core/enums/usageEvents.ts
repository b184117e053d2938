/** Events as Mixpanel knows them. */
export const MixPanelType = {
  CreateBreeder: 'Create breeder',
  UpdateBreeder: 'Update breeder',
  KitMarkedAsSold: 'Kit marked as sold',
  UpdateKit: 'Update kit',
  CreateKit: 'Create kit',
  KitTransformedToBreeder: 'Kit transformed to breeder',
  KitTransfered: 'Kit transfered',
} as const;
export type MixPanelType = (typeof MixPanelType)[keyof typeof MixPanelType];

/** The same events as Firebase knows them. */
export const FirebaseEvent: Readonly<Record<MixPanelType, string>> = {
  'Create breeder': 'Create_breeder',
  'Update breeder': 'Update_breeder',
  'Kit marked as sold': 'Kit_marked_as_sold',
  'Update kit': 'Update_kit',
  'Create kit': 'Create_kit',
  'Kit transformed to breeder': 'Kit_transformed_to_breeder',
  'Kit transfered': 'Kit_transfered',
};
