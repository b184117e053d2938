import { lazyScreen } from '#/app/navigation/lazyScreen';
import { makeStack } from '#/app/navigation/makeStack';
import { profileRoutes } from '#/app/stacks/profileRoutes';

export const CageCardsStack = makeStack({
  // The templates list carries this name too: a navigation by it reaches the nearest of the two.
  Contacts: lazyScreen(
    async () => (await import('#/cages/cards/CageCardTemplatesScreen')).CageCardTemplatesScreen,
  ),
  CreateOrUpdateCageCard: lazyScreen(
    async () => (await import('#/cages/cards/CreateOrUpdateCageCardScreen')).CreateOrUpdateCageCardScreen,
  ),
  CreateOrUpdateTemplate: lazyScreen(
    async () => (await import('#/cages/cards/CreateOrUpdateTemplateScreen')).CreateOrUpdateTemplateScreen,
  ),
  PrintCageCard: profileRoutes.PrintCageCard,
});
