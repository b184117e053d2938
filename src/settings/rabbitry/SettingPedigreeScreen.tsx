import { useState } from 'react';

import { SettingsService } from '#/api/settings/SettingsService';
import type { RecordSource } from '#/core/hooks/RecordLoader';
import { useCachedRecord } from '#/core/hooks/useCachedRecord';
import { storeSettings } from '#/core/settings/currentSettings';
import type { UserSettings } from '#/core/settings/UserSettings';
import { type Account, withUser } from '#/state/session/account';
import { ProgressIndicator } from '#/ui/buttons/ProgressIndicator';
import { MasterView } from '#/ui/core/MasterView';
import { BackHeader } from '#/ui/headers/BackHeader';
import { LoadFailure } from '#/ui/lists/LoadFailure';
import type { ScreenProps } from '#/ui/navigation/AppNavigation';
import { pageStyles } from '#/settings/pageStyles';
import { RabbitryForm } from './RabbitryForm';

// No copy of the device is shown: the save sends the whole form, and would bring back outdated values.
const source: RecordSource<undefined, Account, UserSettings> = {
  ask: () => SettingsService.getSettings(),
  recordOf: withUser,
  write: storeSettings,
};

/** Who the rabbitry is, as its pedigrees print it. */
export function SettingPedigreeScreen({ navigation, route }: ScreenProps<'SettingPedigree'>) {
  const { record, isLoading, reload } = useCachedRecord(source);
  // It is loaded anew when the account writes in another way. The form stays meanwhile, with all that was entered.
  const [account, setAccount] = useState(record);
  if (record && record !== account) setAccount(record);
  return (
    <MasterView style={pageStyles.screen}>
      <BackHeader title="Rabbitry Settings" onBack={navigation.goBack} />
      {!account && isLoading && <ProgressIndicator />}
      {!account && !isLoading && <LoadFailure what="The rabbitry" onRetry={reload} />}
      {account && (
        <RabbitryForm account={account} onClose={navigation.goBack} onSaved={route.params.AfterSave} />
      )}
    </MasterView>
  );
}
