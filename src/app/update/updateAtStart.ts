import { restartApp } from '#/platform/restart';
import { InstallMode, SyncStatus, synchroniseUpdate } from '#/platform/updates';

const { NextRestart } = InstallMode;

/**
 * Takes a newer package while the app starts, and runs it at once. One that a weak network brings later
 * waits for the next start, since a restart would lose what a breeder is typing by then.
 */
export async function updateAtStart(): Promise<void> {
  const start = Date.now();
  const status = await synchroniseUpdate({ installMode: NextRestart, mandatoryInstallMode: NextRestart });
  if (status === SyncStatus.UpdateInstalled && Date.now() - start < 5000) await restartApp();
}
