import { makeStack } from '#/app/navigation/makeStack';
import { plainScreen } from '#/app/navigation/plainScreen';
import { sharedRoutes } from '#/app/stacks/sharedRoutes';

export const LedgersStack = makeStack({
  LedgersScreen: plainScreen('Ledger'),
  PickCategory: sharedRoutes.PickCategory,
  BreederOrLitterPicker: plainScreen('Select Record'),
});
