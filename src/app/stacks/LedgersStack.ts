import { lazyScreen } from '#/app/navigation/lazyScreen';
import { makeStack } from '#/app/navigation/makeStack';
import { plainScreen } from '#/app/navigation/plainScreen';
import { sharedRoutes } from '#/app/stacks/sharedRoutes';

export const LedgersStack = makeStack({
  LedgersScreen: lazyScreen(async () => (await import('#/finance/ledger/LedgersScreen')).LedgersScreen),
  PickCategory: sharedRoutes.PickCategory,
  BreederOrLitterPicker: plainScreen('Select Record'),
});
