import { makeStack } from '#/app/navigation/makeStack';
import { plainScreen } from '#/app/navigation/plainScreen';
import { profileRoutes } from '#/app/stacks/profileRoutes';
import { sharedRoutes } from '#/app/stacks/sharedRoutes';

export const LittersStack = makeStack({
  Litters: plainScreen('Litters'),
  PrintCageCard2: sharedRoutes.PrintCageCard,
  LitterProfile: sharedRoutes.LitterProfile,
  EditKitNew: plainScreen('Kit'),
  NewPedigree1: plainScreen('Pedigree'),
  CageCardsKitsDetailes: plainScreen('Cage'),
  BreederProfile: sharedRoutes.BreederProfile,
  ...profileRoutes,
  KitsPicker: profileRoutes.CategoryPicker,
});
