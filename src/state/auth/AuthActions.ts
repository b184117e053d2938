import { AuthService } from '#/api/auth/AuthService';
import type { SignupBody } from '#/api/auth/SignupBody';
import { getFCMToken } from '#/api/LocalCache';
import { SettingsService } from '#/api/settings/SettingsService';
import { AppAlert } from '#/core/alerts';
import { TokenStorage } from '#/core/storage/TokenStorage';
import { AppEventBus, EventSubscription } from '#/core/events';
import { prefetchAll } from '#/offline/CachePrefetch';
import { showAlert } from '#/platform/alert';
import { clearCookies } from '#/platform/http';
import type { Action } from '#/state/Action';
import { ActionTypes } from '#/state/ActionTypes';
import type { SignupState } from '#/state/auth/signupReducer';
import { accountOf, adoptAccount } from '#/state/session/account';
import { endSession } from '#/state/session/endSession';
import { registerPush } from '#/state/session/registerPush';
import { accountMissing, startSession } from '#/state/session/startSession';

/** The part of a screen's navigation that ends a sign-in or a sign-out. */
type Resettable = { resetTo(name: 'RootPageNew' | 'AuthPage'): void };
type Dispatch = (action: Action) => unknown;

const messageOf = (error: unknown) => (error instanceof Error ? error.message : undefined);

async function register(user: SignupBody) {
  await clearCookies();
  return AuthService.signup(user);
}

/** Fetches the settings as they stand after the sign-in, then fills the lists that screens paint first. */
async function refreshSettingsAndPrefetch() {
  const account = accountOf(await SettingsService.getSettings());
  if (account) {
    adoptAccount(account);
    AppEventBus.publish(EventSubscription.SettingsEvent);
  }
  prefetchAll();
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

type Login = { navigation: Resettable; email: string; password: string };

function loginUser({ navigation, email, password }: Login) {
  return async (dispatch: Dispatch) => {
    const fail = (message?: string) => dispatch({ type: ActionTypes.LOGIN_USER_FAIL, payload: message });
    dispatch({ type: ActionTypes.LOGIN_USER });
    try {
      await clearCookies();
      const answer = await AuthService.login(email, password);
      // A device that is signed in already is told "Authorized" without `success`.
      if (!answer.success && answer.error !== 'Authorized') return void fail(answer.error);
      const account = await startSession(answer.accessToken, { email, chooseFarm: true });
      if (!account) return void fail(accountMissing);
    } catch (error) {
      return void fail(messageOf(error));
    }
    refreshSettingsAndPrefetch().catch((error: unknown) => console.log('The second settings request failed', error));
    dispatch({ type: ActionTypes.LOGIN_USER_SUCCESS });
    void registerPush({ onlyIfNone: false, followRefresh: false });
    navigation.resetTo('RootPageNew');
  };
}

function signupUser({ navigation, user }: { navigation: Resettable; user: SignupBody }) {
  return async (dispatch: Dispatch) => {
    const fail = (payload: unknown) => dispatch({ type: ActionTypes.SIGNUP_USER_FAIL, payload });
    dispatch({ type: ActionTypes.SIGNUP_USER });
    const answer = await register(user).catch((error: unknown) => {
      const buttons = [{ text: 'OK' }];
      showAlert({ title: 'Register Failed', message: messageOf(error) ?? '', buttons, cancelable: false });
      fail(error);
    });
    if (!answer) return;
    if (!answer.success) {
      const { error } = answer;
      if (error) setTimeout(() => AppAlert.show('Registration failed', error), 2000);
      return void fail(answer);
    }
    dispatch(clearUser());
    try {
      const account = await startSession(answer.accessToken, { chooseFarm: true });
      if (!account) {
        AppAlert.show('Failed', accountMissing);
        return void fail(undefined);
      }
    } catch (error) {
      return void fail(error);
    }
    dispatch({ type: ActionTypes.SIGNUP_USER_SUCCESS });
    navigation.resetTo('RootPageNew');
  };
}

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
};
