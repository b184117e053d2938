import { useEffect, useEffectEvent, useState } from 'react';

import type { User } from '#/core/settings/UserSettings';
import { readSettings } from '#/core/settings/currentSettings';
import { GlobalSettings } from '#/core/settings/GlobalSettings';
import { HelpButton } from '#/ui/buttons/HelpButton';
import { ProgressIndicator } from '#/ui/buttons/ProgressIndicator';
import { MasterView } from '#/ui/core/MasterView';
import type { ScreenProps } from '#/ui/navigation/AppNavigation';
import { GeneralForm } from './GeneralForm';

/** How the account wants things shown, and what it breeds for. */
export function General1Screen({ navigation, route }: ScreenProps<'General1'>) {
  const { userData, AfterSave } = route.params;
  const [user, setUser] = useState<Partial<User> | null>(null);
  const load = useEffectEvent(async () => setUser((await readSettings())?.user ?? userData ?? {}));
  useEffect(() => void load(), []);
  return (
    <MasterView>
      {user ? (
        <GeneralForm user={user} onClose={navigation.goBack} onSaved={AfterSave} />
      ) : (
        <ProgressIndicator />
      )}
      <HelpButton address={GlobalSettings.HelpSection?.settings_help} title="Settings Help" />
    </MasterView>
  );
}
