import { StatusBar } from 'expo-status-bar';
import { Suspense, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Provider } from 'react-redux';

import { afterPaint, beginStart } from '#/core/afterPaint';
import { followAccount } from '#/app/followAccount';
import { followFarm } from '#/app/followFarm';
import { lazyScreen } from '#/app/navigation/lazyScreen';
import { OfflineBanner } from '#/app/OfflineBanner';
import { RootNavigator } from '#/app/RootNavigator';
import { reloadAccount } from '#/app/reloadAccount';
import { updateAtStart } from '#/app/update/updateAtStart';
import { watchNetwork } from '#/app/watchNetwork';
import { EventSubscription } from '#/core/events';
import { useAppEvent } from '#/core/hooks/useAppEvent';
import { readSettings } from '#/core/settings/currentSettings';
import { retryQueue } from '#/offline/retryQueue';
import { restartWithOtherTabs } from '#/platform/acrossTabs';
import { startAnalytics } from '#/platform/analytics';
import { startCrashReports } from '#/platform/crashReports';
import { isBrowser } from '#/platform/device';
import { GestureRoot } from '#/platform/GestureRoot';
import { KeyboardProvider } from '#/platform/keyboard';
import { installBackgroundPushHandler } from '#/platform/push';
import { SafeArea } from '#/platform/safeArea';
import { store } from '#/state/store';
import { CoveredEdge } from '#/ui/core/CoveredEdge';
import { useAppFonts } from '#/ui/core/useAppFonts';

// A browser would have to fetch them first, and misses no crash by beginning later.
if (!isBrowser) startCrashReports();
const endStart = beginStart();
installBackgroundPushHandler();

const AppHelpers = lazyScreen(async () => (await import('#/app/AppHelpers')).AppHelpers);

async function identifyInAnalytics() {
  const user = (await readSettings())?.user;
  await startAnalytics(user ? { id: String(user.id), email: user.email } : undefined);
}

export function App() {
  const [isOnline, setOnline] = useState<boolean | null>(null);
  const [isPainted, setPainted] = useState(false);
  const canDrawText = useAppFonts();

  // The first screen comes first: everything here can wait for it.
  useEffect(() => {
    endStart();
    afterPaint(() => {
      setPainted(true);
      if (isBrowser) startCrashReports();
    });
  }, []);
  useEffect(followAccount, []);
  useEffect(followFarm, []);
  useEffect(() => {
    if (!isPainted) return;
    void identifyInAnalytics();
    void reloadAccount();
    void updateAtStart();
    restartWithOtherTabs();
    return watchNetwork(setOnline);
  }, [isPainted]);
  useAppEvent(EventSubscription.ServerAnswered, () => void retryQueue());

  return (
    <GestureRoot style={styles.app}>
      <SafeArea>
        <KeyboardProvider>
          <Provider store={store}>
            {!isBrowser && <StatusBar style="light" />}
            {isOnline === false && <OfflineBanner />}
            <CoveredEdge edge="top" isCovered={isOnline === false}>
              {canDrawText && <RootNavigator />}
            </CoveredEdge>
            <Suspense>{isPainted && <AppHelpers />}</Suspense>
          </Provider>
        </KeyboardProvider>
      </SafeArea>
    </GestureRoot>
  );
}

const styles = StyleSheet.create({ app: { flex: 1 } });
