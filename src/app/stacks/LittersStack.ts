import { lazyScreen } from '#/app/navigation/lazyScreen';
import { makeStack } from '#/app/navigation/makeStack';
import { profileRoutes } from '#/app/stacks/profileRoutes';

export const LittersStack = makeStack({
  Litters: lazyScreen(async () => (await import('#/app/profiles/LittersScreen')).LittersScreen),
  CageCardsKitsDetailes: lazyScreen(
    async () => (await import('#/cages/kits/CageCardsKitsDetailesScreen')).CageCardsKitsDetailesScreen,
  ),
  ...profileRoutes,
  KitsPicker: profileRoutes.CategoryPicker,
});
