import { lazyScreen } from '#/app/navigation/lazyScreen';
import { makeStack } from '#/app/navigation/makeStack';
import { plainScreen } from '#/app/navigation/plainScreen';
import { CageCardsStack } from '#/app/stacks/CageCardsStack';
import { ContactNavigationStack } from '#/app/stacks/ContactNavigationStack';
import { LedgersStack } from '#/app/stacks/LedgersStack';
import { ReportsStack } from '#/app/stacks/ReportsStack';
import { profileRoutes } from '#/app/stacks/profileRoutes';
import { sharedRoutes } from '#/app/stacks/sharedRoutes';

const Referrals = plainScreen('Referrals');

export const MenuListStack = makeStack({
  MenuList1: lazyScreen(async () => (await import('#/settings/menu/MenuList1Screen')).MenuList1Screen),
  ContactNavigation: ContactNavigationStack,
  Ledgers: LedgersStack,
  LedgerCategories2: plainScreen('Categories'),
  SettingScheduleNew: plainScreen('Schedule Setting'),
  CageCards: CageCardsStack,
  Reports: ReportsStack,
  // The dashboard has it too; from here the way back leads to the menu.
  ReportsNew: ReportsStack,
  QueueList: lazyScreen(async () => (await import('#/tasks/QueueListScreen')).QueueListScreen),
  HealthView: plainScreen('Health'),
  SettingPedigree: plainScreen('Rabbitry Settings'),
  DeleteDataInfo: plainScreen('Delete My Data'),
  AccountSettings: plainScreen('Account Settings'),
  ChangePassword: plainScreen('Change Password'),
  ReferralsNew: Referrals,
  Referrals,
  BreederProfile: sharedRoutes.BreederProfile,
  ...profileRoutes,
  LitterProfile: sharedRoutes.LitterProfile,
  Fram: plainScreen('Manage Farms'),
});
