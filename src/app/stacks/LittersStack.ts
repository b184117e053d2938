import { lazyScreen } from '#/app/navigation/lazyScreen';
import { makeStack } from '#/app/navigation/makeStack';
import { profileRoutes } from '#/app/stacks/profileRoutes';
import { sharedRoutes } from '#/app/stacks/sharedRoutes';

export const LittersStack = makeStack({
  Litters: lazyScreen(async () => (await import('#/litters/list/LittersScreen')).LittersScreen),
  PrintCageCard2: sharedRoutes.PrintCageCard,
  LitterProfile: sharedRoutes.LitterProfile,
  EditKitNew: lazyScreen(async () => (await import('#/kits/editor/EditKitNewScreen')).EditKitNewScreen),
  NewPedigree1: lazyScreen(async () => (await import('#/pedigree/view/NewPedigree')).NewPedigree),
  CageCardsKitsDetailes: lazyScreen(
    async () => (await import('#/cages/kits/CageCardsKitsDetailesScreen')).CageCardsKitsDetailesScreen,
  ),
  BreederProfile: sharedRoutes.BreederProfile,
  ...profileRoutes,
  KitsPicker: profileRoutes.CategoryPicker,
});
