import { AuthService } from '#/api/auth/AuthService';
import type { SignupBody } from '#/api/auth/SignupBody';
import { getFCMToken } from '#/api/LocalCache';
import { SettingsService } from '#/api/settings/SettingsService';
import { AppAlert } from '#/core/alerts';
import { AppEventBus, EventSubscription } from '#/core/events';
import type { SignInAnswer } from '#/core/requests/ApiService';
import { TokenStorage } from '#/core/storage/TokenStorage';
import { prefetchAll } from '#/offline/CachePrefetch';
import { showAlert } from '#/platform/alert';
import { clearCookies } from '#/platform/http';
import type { Action, Dispatch } from '#/state/Action';
import { ActionTypes } from '#/state/ActionTypes';
import type { SignupState } from '#/state/auth/signupReducer';
import { accountOf, adoptAccount } from '#/state/session/account';
import { endSession } from '#/state/session/endSession';
import { registerPush } from '#/state/session/registerPush';
import { accountMissing, startSession } from '#/state/session/startSession';

/** The part of a screen's navigation that ends a sign-in or a sign-out. */
type Resettable = { resetTo(name: 'RootPageNew' | 'AuthPage'): void };

/** Undefined if the failure has no message: the HTTP client has then told the user. */
const messageOf = (error: unknown) => (error instanceof Error ? error.message : undefined);

/** Why the server refused an account, in its own words where it has any. */
function refusalOf({ error, emailError, passwordError }: SignInAnswer): string {
  const reasons = [error, emailError, passwordError].flat().filter(Boolean);
  return reasons[0] ?? 'The server refused this account. Please check your entries and try again.';
}

function emailChanged(email: string): Action {
  return { type: ActionTypes.EMAIL_CHANGED, payload: email };
}

function passwordChanged(password: string): Action {
  return { type: ActionTypes.PASSWORD_CHANGED, payload: password };
}

function signupFormUpdate(change: { prop: keyof SignupState; value: string }): Action {
  return { type: ActionTypes.SIGNUP_FORM_UPDATE, payload: change };
}

function clearUser(): Action {
  return { type: ActionTypes.CLEAR_USER };
}

/** Fetches the settings as they stand after the sign-in, then fills the lists that screens paint first. */
async function refreshSettingsAndPrefetch() {
  try {
    const account = accountOf(await SettingsService.getSettings());
    if (account) {
      adoptAccount(account);
      AppEventBus.publish(EventSubscription.SettingsEvent);
    }
    void prefetchAll();
  } catch (error) {
    console.warn('The settings were not fetched again', error);
  }
}

/** The end of a sign-in: what remains to be done goes on behind the first screen. */
function gotoRoot(navigation: Resettable, dispatch: Dispatch) {
  void refreshSettingsAndPrefetch();
  dispatch({ type: ActionTypes.LOGIN_USER_SUCCESS });
  void registerPush({ onlyIfNone: false });
  navigation.resetTo('RootPageNew');
}

type Login = { navigation: Resettable; email: string; password: string };

function loginUser({ navigation, email, password }: Login) {
  return async (dispatch: Dispatch) => {
    const fail = (message?: string) => dispatch({ type: ActionTypes.LOGIN_USER_FAIL, payload: message });
    dispatch({ type: ActionTypes.LOGIN_USER });
    try {
      await clearCookies();
      const answer = await AuthService.login(email, password);
      // A device that is signed in already is told "Authorized" without `success`.
      if (!answer.success && answer.error !== 'Authorized') return void fail(refusalOf(answer));
      if (!(await startSession(answer.accessToken, { email }))) {
        return void fail(accountMissing);
      }
    } catch (error) {
      return void fail(messageOf(error));
    }
    gotoRoot(navigation, dispatch);
  };
}

function signupUser({ navigation, user }: { navigation: Resettable; user: SignupBody }) {
  return async (dispatch: Dispatch) => {
    const fail = (refusal?: SignInAnswer) =>
      dispatch({ type: ActionTypes.SIGNUP_USER_FAIL, payload: refusal });
    dispatch({ type: ActionTypes.SIGNUP_USER });
    let answer: SignInAnswer;
    try {
      await clearCookies();
      answer = await AuthService.signup(user);
    } catch (error) {
      const message = messageOf(error) ?? '';
      showAlert({ title: 'Register Failed', message, buttons: [{ text: 'OK' }], cancelable: false });
      return void fail();
    }
    if (!answer.success) {
      // The form shows errors of single fields itself, so they need no alert.
      const isSaidInForm = answer.emailError ?? answer.passwordError;
      const error = answer.error ?? (isSaidInForm ? undefined : refusalOf(answer));
      if (error) setTimeout(() => AppAlert.show('Registration failed', error), 2000);
      return void fail(answer);
    }
    dispatch(clearUser());
    try {
      if (!(await startSession(answer.accessToken))) {
        AppAlert.show('Failed', accountMissing);
        return void fail();
      }
    } catch {
      // The HTTP client has told the user.
      return void fail();
    }
    dispatch({ type: ActionTypes.SIGNUP_USER_SUCCESS });
    navigation.resetTo('RootPageNew');
  };
}

/** Leaves the account from outside the More menu. Without a push token there is no device for the server to forget. */
function signoutFromUser(navigation: Resettable) {
  return async (dispatch: Dispatch) => {
    TokenStorage.removeAuthorizationCode();
    TokenStorage.removeAccessToken();
    TokenStorage.removeSettings();
    if (!(await getFCMToken()) || !(await endSession())) return;
    dispatch(clearUser());
    navigation.resetTo('AuthPage');
  };
}

export const AuthActions = {
  emailChanged,
  passwordChanged,
  signupFormUpdate,
  clearUser,
  loginUser,
  signupUser,
  signoutFromUser,
  gotoRoot,
};
