/*
 * Lets a user in by e-mail and password, or through the providers offered by `SocialAuthNew`. The
 * texts, the loading flag and the failure live in the store's `auth` state: typing dispatches
 * changes there, and `loginUser` is dispatched only after the check of `useCheckedForm`. A failure
 * comes back as `responseError`, which `useFailureAlert` turns into an alert.
 */
import { useEffect, useRef } from 'react';
import { Keyboard, StyleSheet } from 'react-native';

import { AppAlert } from '#/core/alerts';
import { emailMessage } from '#/core/helpers/emailMessage';
import { ActionCreators } from '#/state/ActionCreators';
import { useAppDispatch, useAppSelector } from '#/state/store';
import { RadiusButton } from '#/ui/buttons/RadiusButton';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { TouchArea } from '#/ui/core/TouchArea';
import type { ScreenProps } from '#/ui/navigation/AppNavigation';
import { AuthField } from './AuthField';
import { AuthScreen } from './AuthScreen';
import { SocialAuthNew } from './SocialAuthNew';
import { useCheckedForm } from './useCheckedForm';

/** Signs in with e-mail and password, or with the account of a provider. */
export function LoginScreen({ navigation }: ScreenProps<'Login'>) {
  const dispatch = useAppDispatch();
  const { email, password, responseError, isLoading } = useAppSelector((state) => state.auth);
  useFailureAlert(responseError);

  const form = useCheckedForm({
    // An empty string means that nothing is wrong. Only a missing password is caught here: a
    // single space passes and is left to the server to judge.
    check: () => ({
      email: emailMessage(email),
      password: password ? '' : 'Please enter a password',
    }),
    send: () => dispatch(ActionCreators.loginUser({ navigation, email, password })),
  });
  // Both boxes and the button end here, so the return key in the e-mail box submits the whole form
  // too.
  const submit = () => {
    Keyboard.dismiss();
    form.submit();
  };

  return (
    <AuthScreen
      caption="LOGIN NOW"
      text="You need to login first before you can start using our services."
      title={['Please login in order', 'to continue']}
      onBack={navigation.goBack}
    >
      <AuthField
        autoComplete="username"
        error={form.messages.email}
        icon="envelope"
        keyboardType="email-address"
        placeholder="Email Address"
        value={email}
        onChangeText={(text) => {
          form.typed('email', text);
          dispatch(ActionCreators.emailChanged(text));
        }}
        onSubmitEditing={submit}
      />
      <AuthField
        secureTextEntry
        autoComplete="current-password"
        error={form.messages.password}
        icon="lock"
        placeholder="Password"
        returnKeyType="done"
        value={password}
        onChangeText={(text) => {
          form.typed('password', text);
          dispatch(ActionCreators.passwordChanged(text));
        }}
        onSubmitEditing={submit}
      />
      <TouchArea
        disabled={isLoading}
        role="link"
        style={styles.forgotten}
        onPress={() => navigation.navigate('ForgotPassword')}
      >
        <AppText style={styles.link}>Forgot your password?</AppText>
      </TouchArea>
      <RadiusButton
        fontSize={17}
        height={50}
        isProgress={isLoading}
        progressText="Login..."
        title="Login"
        onPress={submit}
      />
      <SocialAuthNew disabled={isLoading} navigation={navigation} />
    </AuthScreen>
  );
}

/** Tells of a failed sign-in once, not again when the screen is opened later. */
function useFailureAlert(responseError: string) {
  // Starts with the error already in the store, which thereby counts as told: if "Wrong password"
  // is left from an earlier visit, opening the screen shows nothing.
  const told = useRef(responseError);
  useEffect(() => {
    if (responseError && responseError !== told.current) AppAlert.show('Login', responseError);
    // Also remembers the empty text. When the store clears the error before a new attempt, the
    // same failure is told again; without a clearing in between, the effect doesn't run and the
    // user hears nothing.
    told.current = responseError;
  }, [responseError]);
}

const styles = StyleSheet.create({
  forgotten: { alignSelf: 'flex-end', justifyContent: 'center', minHeight: 32 },
  link: { fontSize: 15, color: palette.primary },
});
