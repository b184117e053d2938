import { lazy, Suspense, useEffect, useState } from 'react';

import { AppEventBus, EventSubscription } from '#/core/events';
import { readSettings } from '#/core/settings/currentSettings';
import type { User } from '#/core/settings/UserSettings';
import { InsetsContext } from '#/platform/safeArea';
import { pageStyles } from '#/settings/pageStyles';
import { applySaved, withUser } from '#/state/session/account';
import { userWithChains } from '#/state/session/breedingChainSetup';
import { AppWindow } from '#/ui/core/AppWindow';
import { MasterView } from '#/ui/core/MasterView';
import { useDeviceInsets } from '#/ui/core/WindowContext';
import { whenNoneIsOpen } from '#/ui/core/windowOrder';

import { type HeaderSigns, useHeaderSigns } from './useHeaderSigns';
import { useNotices } from './useNotices';

const SettingWizardModal = lazy(async () => ({
  default: (await import('#/settings/onboarding/SettingWizardModal')).SettingWizardModal,
}));
const Notices = lazy(async () => ({ default: (await import('./Notices')).Notices }));

type HomeNewsProps = {
  /** Must be the same function at each render. */
  onSigns: (signs: HeaderSigns) => void;
  /** The answers of the wizard have changed the account: the home screen loads again. */
  onAccountChanged: () => void;
};

/** What comes to the user when the home screen opens: first questions, announcements, notifications. */
export function HomeNews({ onSigns, onAccountChanged }: HomeNewsProps) {
  const [user, setUser] = useState<User>();
  useEffect(() => {
    void readSettings().then((settings) => {
      const account = withUser(settings);
      if (account) setUser(userWithChains(account));
    });
  }, []);
  useHeaderSigns(user, onSigns);
  const notices = useNotices();
  const insets = useDeviceInsets();
  const isNew = user !== undefined && (user.is_onboarded === 0 || user.is_onboarded === false);

  // These windows open by themselves, so they wait until no form or sheet is open.
  const hasWindow = isNew || notices.hasAny;
  const [isTurn, setTurn] = useState(false);
  useEffect(() => (hasWindow ? whenNoneIsOpen(() => setTurn(true)) : undefined), [hasWindow]);

  return (
    <>
      <AppWindow
        animation="slide"
        label="Setting Wizard"
        // Without `onBack` only its answers close the wizard.
        visible={isNew && isTurn}
      >
        {/* The wizard is a whole screen in a window, where the insets are 0: its header needs those of the device. */}
        <InsetsContext value={insets}>
          <MasterView style={[pageStyles.screen, { paddingBottom: insets.bottom }]}>
            <Suspense>
              {isNew && (
                <SettingWizardModal
                  AfterSave={(...saved) => {
                    applySaved(...saved);
                    AppEventBus.publish(EventSubscription.RefreshDashboard);
                    onAccountChanged();
                  }}
                  user={user}
                />
              )}
            </Suspense>
          </MasterView>
        </InsetsContext>
      </AppWindow>
      <Suspense>{isTurn && !isNew && <Notices notices={notices} />}</Suspense>
    </>
  );
}
