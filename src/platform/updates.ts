import * as Updates from 'expo-updates';

import { buildSettings } from './buildSettings';
import { isAndroid } from './device';
import { restartApp } from './restart';
import { serviceOff } from './serviceOff';
import {
  InstallMode,
  type PackageMetadata,
  type SyncHandlers,
  type SyncOptions,
  SyncStatus,
  type UpdatePackage,
} from './updateTypes';

export * from './updateTypes';

// The client refuses every package that isn't signed for the certificate built into the app; without a
// certificate the build has the client switched off (see app.config.ts).

/** Which packages this app gets; undefined when it gets none. */
const updatesDeploymentKey = isAndroid ? buildSettings.updatesKeyAndroid : buildSettings.updatesKeyIos;

/** Asks for a newer package. Rejects when the service can't be asked, or its answer isn't signed for this app. */
export async function checkForUpdate(deploymentKey = updatesDeploymentKey): Promise<UpdatePackage | null> {
  const answer = await check(deploymentKey);
  if (!answer?.isAvailable || isInstalled(answer.manifest)) return null;
  const offered = describe(answer.manifest);
  return isForThisApp(offered) ? offered : null;
}

async function check(deploymentKey: string | undefined) {
  if (!Updates.isEnabled || __DEV__ || !deploymentKey) return serviceOff('Updates over the air');
  await Updates.setExtraParamAsync('deployment-key', deploymentKey);
  return Updates.checkForUpdateAsync();
}

/** What the update service says of a package, in the manifest that it signs. */
function describe(manifest: Partial<Updates.Manifest>): UpdatePackage {
  const metadata = 'metadata' in manifest ? (manifest.metadata as Record<string, string> | undefined) : {};
  return {
    label: metadata?.label ?? '',
    appVersion: ('runtimeVersion' in manifest && manifest.runtimeVersion) || '',
    isMandatory: metadata?.mandatory === 'true',
    description: metadata?.description ?? '',
  };
}

const isForThisApp = (offered: UpdatePackage) => offered.appVersion === Updates.runtimeVersion;

/** The package that the next start runs. The service still offers it, since it isn't the running one. */
let installedId: string | undefined;

const isInstalled = (manifest: Partial<Updates.Manifest> = {}) =>
  Boolean(installedId) && manifest.id === installedId;

let lastRun: Promise<unknown> = Promise.resolve();

/** Downloads and installs a newer package, if there is one. One run at a time; never rejects. */
export function synchroniseUpdate(options: SyncOptions, handlers: SyncHandlers = {}): Promise<SyncStatus> {
  // An earlier run may be fetching the same package: its progress counts too.
  const progress = Updates.addUpdatesStateChangeListener(({ context }) => {
    if (context.isDownloading) handlers.onProgress?.(context.downloadProgress, 1);
  });
  const run = lastRun.then(() => synchronise(options, handlers)).finally(() => progress.remove());
  lastRun = run;
  return run;
}

async function synchronise(options: SyncOptions, handlers: SyncHandlers): Promise<SyncStatus> {
  const tell = (status: SyncStatus) => {
    handlers.onStatus?.(status);
    return status;
  };
  try {
    tell(SyncStatus.CheckingForUpdate);
    const answer = await check(options.deploymentKey ?? updatesDeploymentKey);
    if (!answer?.isAvailable && !answer?.isRollBackToEmbedded) return tell(SyncStatus.UpToDate);

    const offered = describe(answer.manifest ?? {});
    if (answer.isAvailable && !isForThisApp(offered)) {
      handlers.onBinaryVersionMismatch?.(offered);
      return tell(SyncStatus.UpToDate);
    }
    if (!isInstalled(answer.manifest)) {
      tell(SyncStatus.DownloadingPackage);
      const fetched = await Updates.fetchUpdateAsync();
      if (!fetched.isNew && !fetched.isRollBackToEmbedded) return tell(SyncStatus.UpToDate);
      tell(SyncStatus.InstallingUpdate);
      // A downloaded package is the one that the next start runs.
      installedId = fetched.manifest?.id;
    }
    tell(SyncStatus.UpdateInstalled);
    const mode = offered.isMandatory ? options.mandatoryInstallMode : options.installMode;
    if (mode === InstallMode.AtOnce) restartWhenAllowed();
    return SyncStatus.UpdateInstalled;
  } catch (error) {
    console.warn('The update was not installed', error);
    return tell(SyncStatus.UnknownError);
  }
}

/** The downloaded package that is running; null for the one that came with the app. */
export async function runningPackage(): Promise<PackageMetadata | null> {
  if (!updatesDeploymentKey || !Updates.isEnabled || Updates.isEmbeddedLaunch) return null;
  const { label, appVersion } = describe(Updates.manifest);
  return { label, appVersion };
}

let mayRestart = true;
let isRestartDue = false;

function restartWhenAllowed(): void {
  isRestartDue = !mayRestart;
  if (mayRestart) void restartApp();
}

/** Keeps a finished update from restarting the app until `allowRestart`, which makes up for it. */
export function disallowRestart(): void {
  mayRestart = false;
}

export function allowRestart(): void {
  mayRestart = true;
  if (isRestartDue) restartWhenAllowed();
}
