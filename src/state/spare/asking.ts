import type { Answer } from '#/core/requests/Answer';
import { isRefused } from '#/core/requests/refusal';
import { refusalText } from '#/core/requests/refusalText';
import type { Dispatch } from '#/state/Action';
import { stagesOf, type RequestName } from './stagesOf';

export type Callbacks = {
  onSuccess?: () => void;
  /** After a success, and when the request failed. After a refusal the form stays open. */
  onClose?: () => void;
  /** In every case. */
  onCloseConfirmationDialog?: () => void;
};

type Options<Data> = {
  /** Takes the payload from the answer's data. Without a payload, even an accepted answer counts as failed. */
  take?: (data: Data | null) => unknown;
  callbacks?: Callbacks;
};

/** Sends a request and dispatches its progress. Resolves with the answer, a refusal included, or null without one. */
export function asking<Data>(
  name: RequestName,
  request: () => Promise<Answer<Data>>,
  { take = (data) => data, callbacks = {} }: Options<Data> = {},
) {
  return async (dispatch: Dispatch): Promise<Answer<Data> | null> => {
    const { begun, answered, failed } = stagesOf(name);
    dispatch({ type: begun });
    let reason: string | undefined;
    const answer = await request().catch((error: unknown) => {
      reason = error instanceof Error ? error.message : String(error);
      return null;
    });
    const payload = isRefused(answer) ? null : take(answer?.data ?? null);
    const isDone = payload !== null && payload !== undefined;
    if (answer && !isDone) reason = refusalText(answer);
    dispatch(isDone ? { type: answered, payload } : { type: failed, payload: reason ?? '' });
    if (isDone) callbacks.onSuccess?.();
    if (isDone || !answer) callbacks.onClose?.();
    callbacks.onCloseConfirmationDialog?.();
    return answer;
  };
}
