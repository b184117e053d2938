import type { Breeder } from '#/api/breeders/Breeder';
import { BreederService } from '#/api/breeders/BreederService';
import { setBreeder } from '#/api/LocalCache';
import type { Id } from '#/api/records';
import type { Answer } from '#/core/requests/Answer';
import { isRefused } from '#/core/requests/refusal';
import type { Dispatch } from '#/state/Action';
import { ActionTypes } from '#/state/ActionTypes';

/**
 * Loads a breeder into the cache and the shared profile. With `blank` the profile shows that it is loading; sheets and
 * editors opened over a profile leave it as it is until the answer comes. Rejects without an answer.
 */
export function loadBreeder(id: Id, { blank }: { blank: boolean }) {
  return async (dispatch: Dispatch): Promise<Answer<Breeder>> => {
    const fail = (payload?: string) => {
      if (blank) dispatch({ type: ActionTypes.FETCH_BREEDER_ITEM_FAIL, payload });
    };
    if (blank) dispatch({ type: ActionTypes.FETCH_BREEDER_ITEM });
    try {
      const answer = await BreederService.getBreeder(id);
      if (!answer.data) throw new Error('The server has no such breeder');
      if (isRefused(answer) || !answer.data.id) {
        fail();
        return answer;
      }
      void setBreeder(answer.data, answer.data.id);
      dispatch({ type: ActionTypes.FETCH_BREEDER_ITEM_SUCCESS, payload: answer.data });
      return answer;
    } catch (error) {
      fail(error instanceof Error ? error.message : String(error));
      throw error;
    }
  };
}
