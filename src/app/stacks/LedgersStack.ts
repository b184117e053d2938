import { lazyScreen } from '#/app/navigation/lazyScreen';
import { makeStack } from '#/app/navigation/makeStack';

export const LedgersStack = makeStack({
  LedgersScreen: lazyScreen(async () => (await import('#/finance/ledger/LedgersScreen')).LedgersScreen),
  PickCategory: lazyScreen(
    async () => (await import('#/finance/categories/PickCategoryScreen')).PickCategoryScreen,
  ),
  BreederOrLitterPicker: lazyScreen(
    async () => (await import('#/finance/entry/LinkedRecordScreen')).LinkedRecordScreen,
  ),
});
