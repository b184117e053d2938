import type { Answer } from '#/core/requests/Answer';
import { isRefused } from '#/core/requests/refusal';
import { refusalText } from '#/core/requests/refusalText';
import type { Action, Dispatch } from '#/state/Action';

export type StatusCallbacks = {
  onProgress?: () => void;
  onProgressCompleted?: () => void;
  /** `refusal` is missing when the request failed: the user has then been told. */
  onError?: (reason?: string, refusal?: Answer<unknown>) => void;
};

type StatusChange = {
  request: () => Promise<Answer<unknown>>;
  /** Dispatched after a success. */
  success?: Action;
  /** Passes the server's reason to `onError`. */
  tellsReason?: boolean;
  /** Takes an empty answer for a refusal. */
  needsData?: boolean;
  /** Dispatched after a refusal or a failure. */
  failure?: Action;
};

/** Changes the status of breeders, such as sold or culled. It never rejects: the callbacks report every outcome. */
export function statusCreator(change: StatusChange, callbacks: StatusCallbacks = {}) {
  return async (dispatch: Dispatch): Promise<void> => {
    const fail = (reason?: string, refusal?: Answer<unknown>) => {
      callbacks.onError?.(reason, refusal);
      if (change.failure) dispatch(change.failure);
    };
    callbacks.onProgress?.();
    let answer: Answer<unknown>;
    try {
      answer = await change.request();
    } catch (error) {
      return fail(error instanceof Error ? error.message : String(error));
    }
    if (isRefused(answer) || (change.needsData && answer.data === null)) {
      return fail(change.tellsReason ? refusalText(answer) : undefined, answer);
    }
    callbacks.onProgressCompleted?.();
    if (change.success) dispatch(change.success);
  };
}
