/*
 * Collects five entries and registers an account with them. The entries live in the store's
 * `signup` state, while the messages come from two sources: the check before sending and the
 * server's answer, which `errors` merges for display. The boxes are drawn from one list, and its
 * order also decides where the return key leads.
 */
import { useEffect, useRef, useState } from 'react';
import type { TextInput } from 'react-native';

import { appInstanceId } from '#/platform/analytics';
import { deviceFacts } from '#/platform/device';
import { holdPage } from '#/platform/holdPage';
import { ActionCreators } from '#/state/ActionCreators';
import type { SignupState } from '#/state/auth/signupReducer';
import { useAppDispatch, useAppSelector } from '#/state/store';
import { RadiusButton } from '#/ui/buttons/RadiusButton';
import type { ScreenProps } from '#/ui/navigation/AppNavigation';
import { AuthField } from './AuthField';
import { AuthScreen } from './AuthScreen';
import { signupMessages } from './signupMessages';
import { useCheckedForm } from './useCheckedForm';

const email = { icon: 'envelope', keyboardType: 'email-address' } as const;
const password = { icon: 'lock', secureTextEntry: true, autoComplete: 'new-password' } as const;

/**
 * Each `prop` is the key of the entry in the `signup` state, and `as const` keeps it a literal, so
 * that `entries[prop]` is type-checked.
 */
const boxes = [
  { prop: 'name', placeholder: 'Full Name', icon: 'user', autoComplete: 'name', autoCapitalize: 'words' },
  { prop: 'email', placeholder: 'Email', ...email, autoComplete: 'email', textContentType: 'username' },
  { prop: 'emailConfirmation', placeholder: 'Email Confirmation', ...email, autoComplete: 'email' },
  { prop: 'password', placeholder: 'Password', ...password },
  { prop: 'passwordConfirmation', placeholder: 'Password Confirmation', ...password },
] as const;

/** Registers a breeder, whom the server then signs in. */
export function SignupScreen({ navigation }: ScreenProps<'Signup'>) {
  const dispatch = useAppDispatch();
  const entries = useAppSelector((state) => state.signup);
  // Stays empty until `appInstanceId` answers; a form sent earlier carries the empty string.
  const [clientId, setClientId] = useState('');
  const inputs = useRef<(TextInput | null)[]>([]);

  useEffect(() => {
    void appInstanceId().then(setClientId);
  }, []);

  // They outlast this screen, but not the app.
  const isBegun = boxes.some(({ prop }) => entries[prop]);
  // Depends on the flag and not on the entries, so the page is held at the first character and not
  // anew at each one. What `holdPage` returns serves as the effect's cleanup, run when all boxes
  // are empty again or the screen goes.
  useEffect(() => (isBegun ? holdPage() : undefined), [isBegun]);

  const form = useCheckedForm({
    check: () => signupMessages(entries),
    send: () =>
      dispatch(
        ActionCreators.signupUser({
          navigation,
          user: {
            name: entries.name,
            email: entries.email,
            email_confirmation: entries.emailConfirmation,
            password: entries.password,
            password_confirmation: entries.passwordConfirmation,
            signup_device: deviceFacts().device_type,
            client_id: clientId,
          },
        }),
      ),
  });

  // The form's own message goes before the server's. One about the password stands below both
  // password boxes, as either may be the one to correct, but the server's only below the first.
  const errors: Partial<SignupState> = {
    name: form.messages.name,
    email: form.messages.email || entries.emailError,
    password: form.messages.password || entries.passwordError,
    passwordConfirmation: form.messages.password,
  };

  return (
    <AuthScreen
      caption="REGISTER NOW"
      title={['Please register in order', 'to continue']}
      onBack={navigation.goBack}
    >
      {boxes.map(({ prop, ...box }, index) => (
        <AuthField
          key={prop}
          {...box}
          ref={(input) => {
            inputs.current[index] = input;
          }}
          error={errors[prop]}
          returnKeyType={index < boxes.length - 1 ? 'next' : 'done'}
          submitBehavior={index < boxes.length - 1 ? 'submit' : 'blurAndSubmit'}
          value={entries[prop]}
          onChangeText={(value) => {
            if (prop === 'email' || prop === 'password') form.typed(prop, value);
            dispatch(ActionCreators.signupFormUpdate({ prop, value }));
          }}
          onSubmitEditing={() => {
            // After the last box, index 4, there is no input at 5, so the form is submitted. The
            // others use `submit` as their behaviour, which keeps the keyboard open while the
            // focus moves on.
            const next = inputs.current[index + 1];
            if (next) next.focus();
            else form.submit();
          }}
        />
      ))}
      <RadiusButton
        fontSize={17}
        height={50}
        isProgress={entries.isLoading}
        progressText="Creating account..."
        title="Sign up"
        onPress={form.submit}
      />
    </AuthScreen>
  );
}
