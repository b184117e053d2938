import { StatusBar } from 'expo-status-bar';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { enableFreeze } from 'react-native-screens';
import { Provider } from 'react-redux';

import { afterPaint } from '#/app/launch/afterPaint';
import { OfflineBanner } from '#/app/OfflineBanner';
import { RootNavigator } from '#/app/RootNavigator';
import { reloadAccount } from '#/app/reloadAccount';
import { UpdateDialog } from '#/app/update/UpdateDialog';
import { updateAtStart } from '#/app/update/updateAtStart';
import { readSettings } from '#/core/settings/currentSettings';
import { executeQueue } from '#/offline/queue';
import { startAnalytics } from '#/platform/analytics';
import { startCrashReports } from '#/platform/crashReports';
import { KeyboardProvider } from '#/platform/keyboard';
import { watchReachability } from '#/platform/network';
import { installBackgroundPushHandler } from '#/platform/push';
import { onShake } from '#/platform/shake';
import { configureChat, SupportChat, SupportChatWindow } from '#/platform/supportChat';
import { store } from '#/state/store';
import { CoveredEdge } from '#/ui/core/CoveredEdge';
import { useAppFonts } from '#/ui/core/useAppFonts';

startCrashReports();
installBackgroundPushHandler();
enableFreeze(true);

async function identifyInAnalytics() {
  const user = (await readSettings())?.user;
  await startAnalytics(user ? { id: String(user.id), email: user.email } : undefined);
}

export function App() {
  const [isOnline, setOnline] = useState<boolean | null>(null);
  const [isChatOpening, setChatOpening] = useState(false);
  const canDrawText = useAppFonts();

  useEffect(() => {
    configureChat();
    void identifyInAnalytics();
    afterPaint(() => void reloadAccount());
    void updateAtStart();
    const stopWatching = watchReachability((reachable) => {
      setOnline(reachable);
      if (reachable) void executeQueue();
    });
    const stopListening = onShake(() => setChatOpening(true));
    return () => {
      stopWatching();
      stopListening();
    };
  }, []);

  // Mounting the chat opens it; the next shake must be able to open it again.
  useEffect(() => setChatOpening(false), [isChatOpening]);

  return (
    <GestureHandlerRootView style={styles.app}>
      <SafeAreaProvider>
        <KeyboardProvider>
          <Provider store={store}>
            <StatusBar style="light" />
            {isOnline === false && <OfflineBanner />}
            <CoveredEdge edge="top" isCovered={isOnline === false}>
              {canDrawText && <RootNavigator />}
            </CoveredEdge>
            {isChatOpening && <SupportChat />}
            <SupportChatWindow />
            <UpdateDialog isCheckOnResume />
          </Provider>
        </KeyboardProvider>
      </SafeAreaProvider>
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({ app: { flex: 1 } });
