/*
 * Answers for package updates in a browser: no package is offered or running, a synchronisation
 * ends at once as up to date, and holding back restarts does nothing.
 */
import {
  type PackageMetadata,
  type SyncHandlers,
  type SyncOptions,
  SyncStatus,
  type UpdatePackage,
} from './updateTypes';

export * from './updateTypes';

// A browser gets the newest app with each load of the page.

export async function checkForUpdate(_deploymentKey?: string): Promise<UpdatePackage | null> {
  return null;
}

export async function synchroniseUpdate(
  _options: SyncOptions,
  handlers: SyncHandlers = {},
): Promise<SyncStatus> {
  // Reported as well as returned, so a caller that follows only the statuses sees the run end.
  handlers.onStatus?.(SyncStatus.UpToDate);
  return SyncStatus.UpToDate;
}

export async function runningPackage(): Promise<PackageMetadata | null> {
  return null;
}

export function disallowRestart(): void {}

export function allowRestart(): void {}
