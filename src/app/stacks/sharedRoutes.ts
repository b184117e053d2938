import { lazyScreen } from '#/app/navigation/lazyScreen';
import { plainScreen } from '#/app/navigation/plainScreen';

/** Screens that several stacks open under the same name. */
export const sharedRoutes = {
  BreederProfile: lazyScreen(
    async () => (await import('#/breeders/profile/BreederProfileScreen')).BreederProfileScreen,
  ),
  LitterProfile: plainScreen('Litter'),
  BuckOrDoePicker: plainScreen('Select Breeder'),
  ScheduleBreed: plainScreen('Schedule Breed'),
  KitListing: plainScreen('Kits'),
  PrintCageCard: plainScreen('Print Cage Cards'),
  PickCategory: plainScreen('Select Category'),
};
