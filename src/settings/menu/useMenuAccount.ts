import { useEffect, useEffectEvent, useState } from 'react';

import { SettingsService } from '#/api/settings/SettingsService';
import { AppEventBus, EventSubscription } from '#/core/events';
import { useAppEvent } from '#/core/hooks/useAppEvent';
import { NetworkStatus } from '#/core/requests/NetworkStatus';
import { readSettings, storeSettings } from '#/core/settings/currentSettings';
import type { FeatureFlag, HelpSection, User } from '#/core/settings/UserSettings';
import { type Account, accountOf, adoptAccount, applySaved, withUser } from '#/state/session/account';
import { userWithChains } from '#/state/session/breedingChainSetup';

/** The account that the menu hands to the settings screens, kept up to date with what they save. */
export function useMenuAccount() {
  const [account, setAccount] = useState<Account | null>(null);

  async function ask(adopt: (answer: Account) => void) {
    // Opening a menu without a network is no request that the breeder must hear about.
    if ((await NetworkStatus.isConnected()) === false) return;
    try {
      const answer = accountOf(await SettingsService.getSettings());
      if (!answer) return;
      adopt(answer);
      setAccount(answer);
    } catch {
      // The breeder has been told, and the last account stays.
    }
  }

  const reload = () => ask((answer) => void storeSettings(answer));

  /** Also makes the settings those of the whole app, and tells the task templates' screen. */
  async function reloadSettings() {
    await ask((answer) => {
      adoptAccount(answer);
      AppEventBus.publish(EventSubscription.ScheduleSettingsEvent);
    });
  }

  const onOpen = useEffectEvent(async () => {
    void reload();
    const known = withUser(await readSettings());
    setAccount((newer) => newer ?? known);
  });
  useEffect(() => void onOpen(), []);
  useAppEvent(EventSubscription.SettingsEvent, (change) => {
    void (change?.isRefresh ? reloadSettings() : reload());
  });

  function afterSave(user: User, features?: FeatureFlag[] | null, helpSection?: HelpSection | null) {
    // Without a network the reload brings no features, and the account would lose them.
    applySaved(user, features, helpSection);
    void reloadSettings();
  }

  return {
    userData: account ? userWithChains(account) : undefined,
    chainsData: account?.chains ?? [],
    litChains: account?.litter_chains ?? [],
    treatChains: account?.treatment_chains ?? [],
    AfterSave: afterSave,
  };
}
