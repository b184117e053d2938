import { lazyScreen } from '#/app/navigation/lazyScreen';
import { makeStack } from '#/app/navigation/makeStack';
import { plainScreen } from '#/app/navigation/plainScreen';
import { sharedRoutes } from '#/app/stacks/sharedRoutes';

export const LittersStack = makeStack({
  Litters: plainScreen('Litters'),
  PrintCageCard2: sharedRoutes.PrintCageCard,
  LitterProfile: sharedRoutes.LitterProfile,
  EditKitNew: plainScreen('Kit'),
  NewPedigree1: plainScreen('Pedigree'),
  CageCardsKitsDetailes: plainScreen('Cage'),
  BreederProfile: sharedRoutes.BreederProfile,
  KitsPicker: lazyScreen(
    async () => (await import('#/breeders/categories/CategoryPickerScreen')).CategoryPickerScreen,
  ),
  BuckOrDoePicker: sharedRoutes.BuckOrDoePicker,
  ScheduleBreed: sharedRoutes.ScheduleBreed,
  KitListing: sharedRoutes.KitListing,
});
