import { invalidateAfterFailure } from '#/core/invalidateAfterFailure';
import type { Answer } from '#/core/requests/Answer';
import type { Dispatch } from '#/state/Action';
import type { StatusCallbacks } from '#/state/breeders/statusCreator';
import { useAppDispatch } from '#/state/store';

/** Why a status change didn't happen. Without a refusal the request failed, and the user has been told. */
export type Failure = { reason?: string; refusal?: Answer<unknown> };

type Change = (callbacks: StatusCallbacks) => (dispatch: Dispatch) => Promise<void>;

/** Runs a status change to its end; null when the server has accepted it. */
export function useStatusChange() {
  const dispatch = useAppDispatch();
  return (change: Change) =>
    new Promise<Failure | null>((resolve) => {
      const callbacks: StatusCallbacks = {
        onProgressCompleted: () => resolve(null),
        onError(reason, refusal) {
          void invalidateAfterFailure();
          resolve({ reason, refusal });
        },
      };
      void dispatch(change(callbacks));
    });
}
