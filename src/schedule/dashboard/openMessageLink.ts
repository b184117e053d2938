import { AppAlert } from '#/core/alerts';
import { AppEventBus, EventSubscription } from '#/core/events';
import { openAddress } from '#/core/openAddress';
import { readSettings } from '#/core/settings/currentSettings';
import { applySaved, withUser } from '#/state/session/account';
import { userWithChains } from '#/state/session/breedingChainSetup';
import type { AppNavigation } from '#/ui/navigation/AppNavigation';
import type { MenuScreen } from '#/ui/navigation/RootParamList';

import type { DashboardMessageLink } from './messageText';

const sayInvalid = () => AppAlert.show('Failed', 'Sorry, link is invalid');

/** Leads where a link of the dashboard's message points: into the app or out of it. */
export async function openMessageLink(
  { isInternal, target }: DashboardMessageLink,
  { navigate }: Pick<AppNavigation, 'navigate'>,
) {
  if (!isInternal) return openAddress(target.replace(/["']/g, ''), sayInvalid);

  // The menu's screens stand above the menu, also when it has never been opened.
  const openInMenu = (screen: MenuScreen) => navigate('MenuList', { ...screen, initial: false });
  switch (target) {
    case 'ledger':
      return navigate('Ledgers', { type: 'All' });
    case 'litters':
      return navigate('Litters');
    case 'breeders':
      return navigate('Breeders');
    case 'tasks':
      return navigate('ScheduleTasksNew', { fromMenu: true });
    case 'reports':
      return navigate('ReportsNew');
    case 'contact':
      return openInMenu({ screen: 'ContactNavigation', params: { type: 'All' } });
    case 'cagecards':
      return openInMenu({ screen: 'CageCards' });
    case 'settings-general':
      return navigate('General1', { key: 'GeneralTab', ...(await settingsParams()).account });
    case 'settings-schedule': {
      const { account, chains } = await settingsParams();
      const params = { key: 'ScheduleTab', ...account, ...chains, isNewUi: true };
      return openInMenu({ screen: 'SettingScheduleNew', params });
    }
    case 'settings-rabbitry': {
      const { account, chains } = await settingsParams();
      return openInMenu({ screen: 'SettingPedigree', params: { key: 'PedigreeTab', ...account, ...chains } });
    }
    default:
      return sayInvalid();
  }
}

/** The menu below the settings screen then fetches what the server has made of the changes. */
const afterSave: typeof applySaved = (...saved) => {
  applySaved(...saved);
  AppEventBus.publish(EventSubscription.SettingsEvent, { isRefresh: true });
};

/** The account as the device knows it, in the form in which the settings screens take it. */
async function settingsParams() {
  const known = withUser(await readSettings());
  return {
    account: { userData: known ? userWithChains(known) : undefined, AfterSave: afterSave },
    chains: {
      chainsData: known?.chains ?? [],
      litChains: known?.litter_chains ?? [],
      treatChains: known?.treatment_chains ?? [],
    },
  };
}
