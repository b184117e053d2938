import { AppAlert } from '#/core/alerts';
import type { Answer } from '#/core/requests/Answer';
import { fieldErrorOf } from '#/core/requests/fieldErrorOf';
import { alertRefusal, isRefused } from '#/core/requests/refusal';
import type { Dispatch } from '#/state/Action';
import { ActionTypes } from '#/state/ActionTypes';

type Save<Body, Data> = {
  request: (body: Body) => Promise<Answer<Data>>;
  /** The field whose refusal the form shows itself. */
  formField?: string;
  onSaved?: (data: Data | null, body: Body) => void;
  message: string;
  /** The form closes while its button still shows progress, and the message follows. */
  closesFirst?: boolean;
};

/**
 * Makes a creator that saves breeders. It resolves with the server's answer, a refusal included (ask `isRefused`),
 * and rejects when the request failed; either way the user has been told.
 */
export function saveCreator<Body, Data>(save: Save<Body, Data>) {
  return (body: Body) =>
    async (dispatch: Dispatch): Promise<Answer<Data>> => {
      const fail = (payload: unknown) => dispatch({ type: ActionTypes.CREATE_BREEDER_ERROR, payload });
      dispatch({ type: ActionTypes.CREATE_BREEDER });
      let answer: Answer<Data>;
      try {
        answer = await save.request(body);
      } catch (error) {
        fail(error instanceof Error ? error.message : String(error));
        throw error;
      }
      if (isRefused(answer)) {
        if (!save.formField || !fieldErrorOf(answer, save.formField)) alertRefusal(answer);
        fail(answer.data);
        return answer;
      }
      const finish = () => {
        dispatch({ type: ActionTypes.CREATE_BREEDER_SUCCESS, payload: answer.data });
        AppAlert.show('Success', save.message);
      };
      if (save.closesFirst) setTimeout(finish, 0);
      else finish();
      save.onSaved?.(answer.data, body);
      return answer;
    };
}
