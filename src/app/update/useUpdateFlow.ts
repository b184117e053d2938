import { useEffect, useEffectEvent, useLayoutEffect, useReducer, useRef } from 'react';
import { AppState } from 'react-native';

import { AppEventBus, UPDATE_DID_CHECK_EVENT } from '#/core/events';
import { openAddress } from '#/core/openAddress';
import { restartByHand } from '#/core/restartByHand';
import { canOpenExternal } from '#/platform/openExternal';
import { type StoreVersion, StoreVersionChecker } from '#/platform/StoreVersionChecker';
import {
  allowRestart,
  checkForUpdate,
  disallowRestart,
  InstallMode,
  type PackageMetadata,
  runningPackage,
  SyncStatus,
  synchroniseUpdate,
  type UpdatePackage,
} from '#/platform/updates';

import { nextFlow, noUpdate, UpdateState } from './updateFlow';

export type UpdateFlowOptions = {
  /** Which packages to look for; left out, those of the running system. */
  deploymentKey?: string;
  /** Look again whenever the app comes back to the foreground. */
  isCheckOnResume?: boolean;
  /** Whether, and as what, the app is looked up in the store when a package needs a newer version of it. */
  allowStoreCheck?: boolean;
  storeAppID?: string;
  storeAppName?: string;
  storeIgnoreErrors?: boolean;
  /** Install without asking, and without showing anything. */
  isSilentUpdate?: boolean;
  /** In milliseconds; a silent check that takes longer is reported as ended. */
  silentUpdateTimeout?: number;
  onGetCurrentPackageInfo?: (version: string, metadata: PackageMetadata) => void;
  onGetRemotePackageInfo?: (version: string, offered: UpdatePackage) => void;
  onGetStoreInfo?: (answer: StoreVersion) => void;
  /** The silent check ended. */
  onDidCheckUpdate?: (foundNothing: boolean, version: string, metadata: PackageMetadata | null) => void;
};

export const versionText = ({ appVersion, label }: PackageMetadata) => `${appVersion}.${label.slice(1)}`;

/** Looks for newer packages, and takes them when the user says so. */
export function useUpdateFlow(options: UpdateFlowOptions) {
  const {
    deploymentKey,
    isCheckOnResume = false,
    allowStoreCheck = true,
    storeAppID = '',
    storeAppName,
    storeIgnoreErrors = true,
    isSilentUpdate = false,
    silentUpdateTimeout = 30_000,
  } = options;
  const [flow, dispatch] = useReducer(nextFlow, noUpdate);
  const running = useRef<PackageMetadata>(null);
  const isInProgress = useRef(true);

  async function readRunningPackage() {
    running.current = await runningPackage();
    if (running.current) options.onGetCurrentPackageInfo?.(versionText(running.current), running.current);
  }

  async function lookForUpdate() {
    if (flow.updateLater && !isSilentUpdate) return;
    // Without an answer everything stays as it is; the next return to the app asks again.
    const updateInfo = await checkForUpdate(deploymentKey).catch(() => null);
    if (updateInfo) options.onGetRemotePackageInfo?.(versionText(updateInfo), updateInfo);
    if (!isSilentUpdate) {
      if (updateInfo) dispatch({ type: 'offered', updateInfo });
    } else if (updateInfo) void updateNow();
    else reportCheckEnd(true);
  }

  function reportCheckEnd(foundNothing: boolean) {
    const { current } = running;
    options.onDidCheckUpdate?.(foundNothing, current ? versionText(current) : '', current);
    AppEventBus.publish(UPDATE_DID_CHECK_EVENT);
  }

  async function updateNow() {
    if (flow.state === UpdateState.NeedStoreUpdate) return openAddress(flow.storeUrl);
    if (flow.state === UpdateState.Syncing) return;
    dispatch({ type: 'syncing' });
    const installMode = isSilentUpdate ? InstallMode.AtOnce : InstallMode.NextRestart;
    await synchroniseUpdate(
      { deploymentKey, installMode, mandatoryInstallMode: installMode },
      {
        onStatus(status) {
          isInProgress.current =
            status !== SyncStatus.CheckingForUpdate && status !== SyncStatus.UnknownError;
          dispatch({ type: 'status', status });
        },
        onProgress: (received, total) => dispatch({ type: 'progress', received, total }),
        onBinaryVersionMismatch: () => void checkStore(),
      },
    );
  }

  async function checkStore() {
    if (!allowStoreCheck || !storeAppID) return;
    const storeUrl = await neededStorePage().catch(() => '');
    if (storeUrl) dispatch({ type: 'storeNeeded', storeUrl });
    else await lookForUpdate();
  }

  /** The address of the app's page in the store, "" when it has nothing newer or can't be opened. */
  async function neededStorePage(): Promise<string> {
    const answer = await StoreVersionChecker.needsUpdate();
    options.onGetStoreInfo?.(answer);
    const address = await StoreVersionChecker.storeAddress({
      appId: storeAppID,
      appName: storeAppName,
      ignoreErrors: storeIgnoreErrors,
    });
    return answer.isNeeded && address && (await canOpenExternal(address)) ? address : '';
  }

  const onStart = useEffectEvent(readRunningPackage);
  const onForeground = useEffectEvent(() => {
    if (flow.state === UpdateState.None) void lookForUpdate();
  });
  const onSilentTimeout = useEffectEvent(() => {
    if (!isInProgress.current) reportCheckEnd(false);
  });

  // An update that is just being installed must not restart the app before this can be seen.
  useLayoutEffect(() => {
    disallowRestart();
    void onStart();
  }, []);

  useEffect(() => {
    allowRestart();
    onForeground();
  }, []);

  useEffect(() => {
    if (!isCheckOnResume || isSilentUpdate) return;
    const watch = AppState.addEventListener('change', (state) => state === 'active' && onForeground());
    return () => watch.remove();
  }, [isCheckOnResume, isSilentUpdate]);

  useEffect(() => {
    if (!isSilentUpdate) return;
    const timer = setTimeout(onSilentTimeout, silentUpdateTimeout);
    return () => clearTimeout(timer);
  }, [isSilentUpdate, silentUpdateTimeout]);

  return {
    flow,
    updateNow,
    putOff: () => dispatch({ type: 'putOff' }),
    gone: () => dispatch({ type: 'gone' }),
    restartNow() {
      dispatch({ type: 'gone' });
      restartByHand();
    },
  };
}
