import { lazyScreen } from '#/app/navigation/lazyScreen';

/** Screens that several stacks open under the same name. */
export const sharedRoutes = {
  BreederProfile: lazyScreen(
    async () => (await import('#/breeders/profile/BreederProfileScreen')).BreederProfileScreen,
  ),
  LitterProfile: lazyScreen(
    async () => (await import('#/litters/profile/LitterProfileScreen')).LitterProfileScreen,
  ),
  BuckOrDoePicker: lazyScreen(
    async () => (await import('#/breeding/pickers/BuckOrDoePickerScreen')).BuckOrDoePickerScreen,
  ),
  ScheduleBreed: lazyScreen(
    async () => (await import('#/breeding/schedule/ScheduleBreedScreen')).ScheduleBreedScreen,
  ),
  KitListing: lazyScreen(async () => (await import('#/kits/listing/KitListingScreen')).KitListingScreen),
  PrintCageCard: lazyScreen(
    async () => (await import('#/cages/cards/PrintCageCardScreen')).PrintCageCardScreen,
  ),
  PickCategory: lazyScreen(
    async () => (await import('#/finance/categories/PickCategoryScreen')).PickCategoryScreen,
  ),
};
