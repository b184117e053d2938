import { lazyScreen } from '#/app/navigation/lazyScreen';
import { makeStack } from '#/app/navigation/makeStack';
import { CageCardsStack } from '#/app/stacks/CageCardsStack';
import { ContactNavigationStack } from '#/app/stacks/ContactNavigationStack';
import { LedgersStack } from '#/app/stacks/LedgersStack';
import { ReportsStack } from '#/app/stacks/ReportsStack';
import { profileRoutes } from '#/app/stacks/profileRoutes';

const Referrals = lazyScreen(
  async () => (await import('#/settings/account/ReferralsNewScreen')).ReferralsNewScreen,
);

export const MenuListStack = makeStack({
  MenuList1: lazyScreen(async () => (await import('#/settings/menu/MenuList1Screen')).MenuList1Screen),
  ContactNavigation: ContactNavigationStack,
  Ledgers: LedgersStack,
  LedgerCategories2: lazyScreen(
    async () => (await import('#/finance/categories/LedgerCategories2Screen')).LedgerCategories2Screen,
  ),
  SettingScheduleNew: lazyScreen(
    async () => (await import('#/breeding/settings/SettingScheduleNewScreen')).SettingScheduleNewScreen,
  ),
  CageCards: CageCardsStack,
  Reports: ReportsStack,
  // The dashboard has it too; from here the way back leads to the menu.
  ReportsNew: ReportsStack,
  QueueList: lazyScreen(async () => (await import('#/tasks/queue/QueueListScreen')).QueueListScreen),
  HealthView: lazyScreen(async () => (await import('#/health/HealthViewScreen')).HealthViewScreen),
  SettingPedigree: lazyScreen(
    async () => (await import('#/settings/rabbitry/SettingPedigreeScreen')).SettingPedigreeScreen,
  ),
  DeleteDataInfo: lazyScreen(
    async () => (await import('#/settings/account/DeleteDataInfoScreen')).DeleteDataInfoScreen,
  ),
  AccountSettings: lazyScreen(
    async () => (await import('#/settings/account/AccountSettingsScreen')).AccountSettingsScreen,
  ),
  ChangePassword: lazyScreen(
    async () => (await import('#/settings/account/ChangePasswordScreen')).ChangePasswordScreen,
  ),
  ReferralsNew: Referrals,
  Referrals,
  ...profileRoutes,
  Fram: lazyScreen(async () => (await import('#/settings/farms/FramScreen')).FramScreen),
  Users: lazyScreen(async () => (await import('#/settings/users/UsersScreen')).UsersScreen),
  Roles: lazyScreen(async () => (await import('#/settings/roles/RolesScreen')).RolesScreen),
});
