import { StatusBar } from 'expo-status-bar';
import { Suspense, useEffect, useState } from 'react';
import { Dimensions, StyleSheet } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { afterPaint } from '#/core/afterPaint';
import { lookAhead } from '#/app/launch/lookAhead';
import { lazyScreen } from '#/app/navigation/lazyScreen';
import { OfflineBanner } from '#/app/OfflineBanner';
import { RootNavigator } from '#/app/RootNavigator';
import { reloadAccount } from '#/app/reloadAccount';
import { updateAtStart } from '#/app/update/updateAtStart';
import { readSettings } from '#/core/settings/currentSettings';
import { executeQueue } from '#/offline/queue';
import { startAnalytics } from '#/platform/analytics';
import { startCrashReports } from '#/platform/crashReports';
import { GestureRoot } from '#/platform/GestureRoot';
import { KeyboardProvider } from '#/platform/keyboard';
import { watchReachability } from '#/platform/network';
import { installBackgroundPushHandler } from '#/platform/push';
import { store } from '#/state/store';
import { CoveredEdge } from '#/ui/core/CoveredEdge';
import { useAppFonts } from '#/ui/core/useAppFonts';

startCrashReports();
lookAhead();
installBackgroundPushHandler();

const AppHelpers = lazyScreen(async () => (await import('#/app/AppHelpers')).AppHelpers);

/** Without them, nothing would be drawn until the window has been measured. */
const firstMetrics = initialWindowMetrics ?? {
  frame: { x: 0, y: 0, ...Dimensions.get('window') },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

async function identifyInAnalytics() {
  const user = (await readSettings())?.user;
  await startAnalytics(user ? { id: String(user.id), email: user.email } : undefined);
}

export function App() {
  const [isOnline, setOnline] = useState<boolean | null>(null);
  const [isPainted, setPainted] = useState(false);
  const canDrawText = useAppFonts();

  // The first screen comes first: everything here can wait for it.
  useEffect(() => afterPaint(() => setPainted(true)), []);
  useEffect(() => {
    if (!isPainted) return;
    void identifyInAnalytics();
    void reloadAccount();
    void updateAtStart();
    return watchReachability((reachable) => {
      setOnline(reachable);
      if (reachable) void executeQueue();
    });
  }, [isPainted]);

  return (
    <GestureRoot style={styles.app}>
      <SafeAreaProvider initialMetrics={firstMetrics}>
        <KeyboardProvider>
          <Provider store={store}>
            <StatusBar style="light" />
            {isOnline === false && <OfflineBanner />}
            <CoveredEdge edge="top" isCovered={isOnline === false}>
              {canDrawText && <RootNavigator />}
            </CoveredEdge>
            <Suspense>{isPainted && <AppHelpers />}</Suspense>
          </Provider>
        </KeyboardProvider>
      </SafeAreaProvider>
    </GestureRoot>
  );
}

const styles = StyleSheet.create({ app: { flex: 1 } });
