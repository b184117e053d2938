import { SyncStatus, type UpdatePackage } from '#/platform/updates';

export const UpdateState = {
  None: 'None',
  Update: 'Update',
  Syncing: 'Syncing',
  Updated: 'Updated',
  NeedStoreUpdate: 'NeedStoreUpdate',
} as const;
export type UpdateState = (typeof UpdateState)[keyof typeof UpdateState];

export type UpdateFlow = {
  state: UpdateState;
  /** The card is on its way out; its state ends when it is gone. */
  isLeaving: boolean;
  updateInfo: UpdatePackage | null;
  /** The downloaded share, from 0 to 1. */
  currentProgress: number;
  syncStatus: SyncStatus | null;
  /** The user put the update off, until the next start. */
  updateLater: boolean;
  storeUrl: string;
};

export type UpdateStep =
  | { type: 'offered'; updateInfo: UpdatePackage }
  | { type: 'storeNeeded'; storeUrl: string }
  | { type: 'syncing' }
  | { type: 'status'; status: SyncStatus }
  | { type: 'progress'; received: number; total: number }
  | { type: 'putOff' }
  | { type: 'gone' };

export const noUpdate: UpdateFlow = {
  state: UpdateState.None,
  isLeaving: false,
  updateInfo: null,
  currentProgress: 0,
  syncStatus: null,
  updateLater: false,
  storeUrl: '',
};

/** What the dialog is at after a step. Steps that come too late to matter change nothing. */
export function nextFlow(flow: UpdateFlow, step: UpdateStep): UpdateFlow {
  const { state } = flow;
  switch (step.type) {
    case 'offered': {
      const isFree = state === UpdateState.None || flow.isLeaving;
      if (!isFree || flow.updateLater) return flow;
      return { ...flow, state: UpdateState.Update, isLeaving: false, updateInfo: step.updateInfo };
    }
    case 'storeNeeded':
      return { ...flow, state: UpdateState.NeedStoreUpdate, isLeaving: false, storeUrl: step.storeUrl };
    case 'syncing':
      return { ...flow, state: UpdateState.Syncing, currentProgress: 0, syncStatus: null };
    case 'status':
      return state === UpdateState.Syncing ? afterStatus(flow, step.status) : flow;
    case 'progress': {
      if (state !== UpdateState.Syncing) return flow;
      return { ...flow, currentProgress: step.total ? step.received / step.total : 0 };
    }
    case 'putOff':
      return { ...flow, isLeaving: true, updateLater: flow.updateLater || state !== UpdateState.Updated };
    case 'gone':
      return { ...flow, state: UpdateState.None, isLeaving: false };
  }
}

function afterStatus(flow: UpdateFlow, syncStatus: SyncStatus): UpdateFlow {
  if (syncStatus === SyncStatus.UpdateInstalled) return { ...flow, syncStatus, state: UpdateState.Updated };
  const isOver = syncStatus === SyncStatus.UpToDate || syncStatus === SyncStatus.UnknownError;
  return { ...flow, syncStatus, isLeaving: isOver };
}

/** Whether the user may put off what the card offers. */
export function canPutOff({ state, updateInfo }: UpdateFlow, storeMandatoryUpdate: boolean): boolean {
  if (state === UpdateState.Syncing) return false;
  return state === UpdateState.NeedStoreUpdate ? !storeMandatoryUpdate : !updateInfo?.isMandatory;
}
