/*
 * Asks for an e-mail address and passes it to `AuthService.forgotPassword` once the check finds
 * nothing wrong. The keyboard's send key and the button take the same path through
 * `useCheckedForm`. The outcome is told in an alert, and only success leaves the screen.
 */
import { useState } from 'react';

import { AuthService } from '#/api/auth/AuthService';
import { AppAlert, AppCustomAlert } from '#/core/alerts';
import { emailMessage } from '#/core/helpers/emailMessage';
import { RadiusButton } from '#/ui/buttons/RadiusButton';
import type { ScreenProps } from '#/ui/navigation/AppNavigation';
import { AuthField } from './AuthField';
import { AuthScreen } from './AuthScreen';
import { useCheckedForm } from './useCheckedForm';

const title = 'Forgot Password';

/** Has the server e-mail a link under which a new password can be set. */
export function ForgotPasswordScreen({ navigation }: ScreenProps<'ForgotPassword'>) {
  const [email, setEmail] = useState('');
  const [isSendingEmail, setSendingEmail] = useState(false);

  const form = useCheckedForm({
    check: () => ({ email: emailMessage(email) }),
    send: async () => {
      setSendingEmail(true);
      // A failed request becomes null, so it shares the branch for an answer without data. It also
      // means that the next line is reached either way and the button doesn't stay on
      // "Sending...".
      const answer = await AuthService.forgotPassword(email).catch(() => null);
      setSendingEmail(false);
      if (!answer?.data) {
        AppCustomAlert.show(title, 'Something went wrong. We have notified the developers');
      } else if (answer.data.success) {
        AppAlert.show(title, 'We have e-mailed your password reset link!');
        // The user may have left meanwhile.
        if (navigation.isFocused()) navigation.goBack();
      } else {
        // `||` rather than `??`, so that an empty message from the server also gives way to the
        // fixed text.
        AppAlert.show(title, answer.data.message || 'Failed to e-mailed your password reset link!');
      }
    },
  });

  return (
    <AuthScreen
      caption="FORGOT PASSWORD"
      text="Please enter the email address you use to sign in to quillmere."
      title={['Forgot Password?', 'Write email to continue']}
      onBack={navigation.goBack}
    >
      <AuthField
        autoComplete="email"
        error={form.messages.email}
        icon="envelope"
        keyboardType="email-address"
        placeholder="Email Address"
        returnKeyType="send"
        value={email}
        onChangeText={(text) => {
          // The form gets the new text as an argument, since `email` keeps its old value until the
          // next render.
          form.typed('email', text);
          setEmail(text);
        }}
        onSubmitEditing={form.submit}
      />
      <RadiusButton
        fontSize={17}
        height={50}
        isProgress={isSendingEmail}
        progressText="Sending..."
        title="Send"
        onPress={form.submit}
      />
    </AuthScreen>
  );
}
