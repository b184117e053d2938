/*
 * Holds the default texts of the update dialog and looks them up together with the owner's. The
 * card and the dialog ask through the three functions that `updateTexts` returns, so neither needs
 * to know which side a text came from.
 */
import { SyncStatus } from '#/platform/updates';

import { UpdateState } from './updateFlow';

/**
 * `None` needs a title too, because the dialog computes its label even while nothing is shown. The
 * `Record` type makes a new state without a title a type error.
 */
const titleStates: Record<UpdateState, string> = {
  [UpdateState.None]: 'Update Available !',
  [UpdateState.Update]: 'Update Available !',
  [UpdateState.Syncing]: 'Update In Progress !',
  [UpdateState.Updated]: 'Update Installed !',
  [UpdateState.NeedStoreUpdate]: 'Update Available !',
};

const optionTexts = {
  UpdateText: 'The newer version of Quillmere is available.',
  UpdateConfirmText: 'Do you want to update now ?',
  UpdateMandatoryText: 'Please update to the newest version.',
  UpdatedText: 'The latest version of Quillmere is installed. Restart the app for updates to take effect.',
  RestartConfirmText: 'Do you want to restart now ?',
  RestartMandatoryText: '',
  NeedUpdateStoreText: 'The latest version of Quillmere is available.',
};

const downloadStatus: Record<SyncStatus, string> = {
  [SyncStatus.CheckingForUpdate]: 'Checking for update.',
  [SyncStatus.DownloadingPackage]: 'Downloading package.',
  [SyncStatus.AwaitingUserAction]: 'Awaiting user action.',
  [SyncStatus.InstallingUpdate]: 'Installing update.',
  [SyncStatus.UpToDate]: 'App up to date.',
  [SyncStatus.UpdateIgnored]: 'Update cancelled by user.',
  [SyncStatus.UpdateInstalled]: 'Update installed and will be applied on restart.',
  [SyncStatus.UnknownError]: 'An unknown error occurred.',
};

/**
 * Every group and every key in it may be left out, so an owner can replace a single text.
 */
export type UpdateTexts = {
  titleStates?: Partial<typeof titleStates>;
  optionTexts?: Partial<typeof optionTexts>;
  downloadStatus?: Partial<typeof downloadStatus>;
};

/** The dialog's own texts, each replaced by the owner's where that isn't empty. */
export function updateTexts(own: UpdateTexts) {
  return {
    title: (state: UpdateState) => own.titleStates?.[state] || titleStates[state],
    // Looks in the owner's group first, where `?.` copes with a missing group.
    option: (key: keyof typeof optionTexts) => own.optionTexts?.[key] || optionTexts[key],
    // Null before the first status is passed on as null, and no text is looked up.
    status: (status: SyncStatus | null) => status && (own.downloadStatus?.[status] || downloadStatus[status]),
  };
}
