import { makeStack } from '#/app/navigation/makeStack';
import { plainScreen } from '#/app/navigation/plainScreen';
import { sharedRoutes } from '#/app/stacks/sharedRoutes';

export const CageCardsStack = makeStack({
  // The templates list carries this name too: a navigation by it reaches the nearest of the two.
  Contacts: plainScreen('Cage Cards'),
  CreateOrUpdateCageCard: plainScreen('Cage Card'),
  CreateOrUpdateTemplate: plainScreen('Template'),
  PrintCageCard: sharedRoutes.PrintCageCard,
});
