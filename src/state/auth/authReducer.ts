/*
 * Holds what the login form shows: an edit stores its field and clears the last error, an attempt
 * sets `isLoading`, and success or `CLEAR_USER` returns to the empty form.
 */
import { reducerOf } from '#/state/Action';
import { ActionTypes } from '#/state/ActionTypes';

/** The login form and its progress. */
type AuthState = { email: string; password: string; responseError: string; isLoading: boolean };

const initial: AuthState = { email: '', password: '', responseError: '', isLoading: false };

export const authReducer = reducerOf<AuthState>(initial, {
  [ActionTypes.EMAIL_CHANGED]: (_state, email: string) => ({ email, responseError: '' }),
  [ActionTypes.PASSWORD_CHANGED]: (_state, password: string) => ({ password, responseError: '' }),
  [ActionTypes.LOGIN_USER]: () => ({ isLoading: true, responseError: '' }),
  [ActionTypes.LOGIN_USER_SUCCESS]: () => initial,
  // The email stays for another try, and a failure without a message leaves `responseError` empty.
  [ActionTypes.LOGIN_USER_FAIL]: (_state, responseError: string | undefined) => ({
    password: '',
    isLoading: false,
    responseError: responseError ?? '',
  }),
  [ActionTypes.CLEAR_USER]: () => initial,
});
