import { useState } from 'react';
import { Keyboard, StyleSheet } from 'react-native';

import { AppAlert } from '#/core/alerts';
import { useSave } from '#/core/hooks/useSave';
import { fieldErrorOf } from '#/core/requests/fieldErrorOf';
import { alertRefusal } from '#/core/requests/refusal';
import { refusalText } from '#/core/requests/refusalText';
import { saveAccount } from '#/state/session/saveAccount';
import { MasterView } from '#/ui/core/MasterView';
import { AppTextInput, type AppTextInputProps } from '#/ui/fields/AppTextInput';
import { FormFrame } from '#/ui/forms/FormFrame';
import type { ScreenProps } from '#/ui/navigation/AppNavigation';
import { SuccessMessages } from '#/ui/tables/messages';

/** Replaces the password with which the user signs in. */
export function ChangePasswordScreen({ navigation }: ScreenProps<'ChangePassword'>) {
  const [old, setOld] = useState('');
  const [next, setNext] = useState('');
  const [confirmation, setConfirmation] = useState('');
  const [wrong, setWrong] = useState<'old' | 'confirmation' | null>(null);

  const { save, isSaving } = useSave({
    check() {
      if (next !== confirmation) setWrong('confirmation');
      return next === confirmation;
    },
    request() {
      Keyboard.dismiss();
      const passwords = { password: old, new_password: next, new_password_confirmation: confirmation };
      return saveAccount(() => ({}), passwords);
    },
    isAccepted: (answer) => Boolean(answer?.success),
    onRefused(answer) {
      // A refusal without a reason is about the password that was to be proved.
      const isSilent = answer.status < 500 && !refusalText(answer);
      if (fieldErrorOf(answer, 'password') || isSilent) setWrong('old');
      else alertRefusal(answer);
    },
    after() {
      const { title, message } = SuccessMessages.PasswordChanged;
      AppAlert.show(title, message);
      if (navigation.isFocused()) navigation.goBack();
    },
  });

  const field = (type: (text: string) => void, error: 'old' | 'confirmation'): AppTextInputProps => ({
    isNew: true,
    secureTextEntry: true,
    autoCapitalize: 'none',
    onChangeText(text) {
      type(text);
      if (wrong === error) setWrong(null);
    },
  });
  return (
    <MasterView>
      <FormFrame
        as="screen"
        closing="Back"
        save={{ onPress: () => void save(), isSaving, isDisabled: !old || !next || !confirmation }}
        style={styles.form}
        title="Change Password"
        onClose={navigation.goBack}
      >
        <AppTextInput
          {...field(setOld, 'old')}
          error={wrong === 'old' ? 'Old password is not correct.' : undefined}
          label="Old Password"
          value={old}
        />
        <AppTextInput {...field(setNext, 'confirmation')} label="New Password" value={next} />
        <AppTextInput
          {...field(setConfirmation, 'confirmation')}
          error={wrong === 'confirmation' ? 'Password and confirmation are not equal.' : undefined}
          label="Confirm Password"
          value={confirmation}
        />
      </FormFrame>
    </MasterView>
  );
}

const styles = StyleSheet.create({ form: { gap: 12 } });
