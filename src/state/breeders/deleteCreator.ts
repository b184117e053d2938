/*
 * Turns a delete request into an action that announces itself to the store and then runs as a
 * status change, which dispatches the outcome and calls back.
 */
import type { Answer } from '#/core/requests/Answer';
import type { Dispatch } from '#/state/Action';
import { ActionTypes } from '#/state/ActionTypes';
import { statusCreator, type StatusCallbacks } from './statusCreator';

/**
 * `onError` borrows its type from `StatusCallbacks`, because it is handed on unchanged.
 */
export type DeleteCallbacks = { onSuccess: () => void; onError: StatusCallbacks['onError'] };

/** Deletes breeders. It never rejects. */
export function deleteCreator(
  request: () => Promise<Answer<unknown>>,
  payload: object,
  callbacks?: DeleteCallbacks,
) {
  const change = {
    request,
    success: { type: ActionTypes.DELETE_BREEDER_SUCCESS, payload },
    failure: { type: ActionTypes.DELETE_BREEDER_FAIL },
  };
  return (dispatch: Dispatch) => {
    dispatch({ type: ActionTypes.DELETE_BREEDER });
    // Success maps to `onProgressCompleted`. No `onProgress` is passed, so the caller hears only
    // the end.
    return statusCreator(change, {
      onProgressCompleted: callbacks?.onSuccess,
      onError: callbacks?.onError,
    })(dispatch);
  };
}
