export const InstallMode = { AtOnce: 'at once', NextRestart: 'next restart' } as const;
export type InstallMode = (typeof InstallMode)[keyof typeof InstallMode];

export const SyncStatus = {
  CheckingForUpdate: 'CheckingForUpdate',
  DownloadingPackage: 'DownloadingPackage',
  AwaitingUserAction: 'AwaitingUserAction',
  InstallingUpdate: 'InstallingUpdate',
  UpToDate: 'UpToDate',
  UpdateIgnored: 'UpdateIgnored',
  UpdateInstalled: 'UpdateInstalled',
  UnknownError: 'UnknownError',
} as const;
export type SyncStatus = (typeof SyncStatus)[keyof typeof SyncStatus];

/** `label` is a letter followed by the package's number; `appVersion` the app that it is made for. */
export type PackageMetadata = { label: string; appVersion: string };

/** A package on offer. One that failed to start before is never offered again. */
export type UpdatePackage = PackageMetadata & { isMandatory: boolean; description: string };

export type SyncOptions = {
  deploymentKey?: string;
  installMode: InstallMode;
  mandatoryInstallMode: InstallMode;
};

export type SyncHandlers = {
  onStatus?: (status: SyncStatus) => void;
  /** Both in the same unit; the total may be 0. */
  onProgress?: (received: number, total: number) => void;
  /** The package on offer is made for another version of the installed app, and stays where it is. */
  onBinaryVersionMismatch?: (offered: UpdatePackage) => void;
};
