import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { AppAlert } from '#/core/alerts';
import { BlockButtonType } from '#/core/enums/buttons';
import { useCachedRecord } from '#/core/hooks/useCachedRecord';
import { useSave } from '#/core/hooks/useSave';
import { GlobalSettings } from '#/core/settings/GlobalSettings';
import { isAndroid } from '#/platform/device';
import { saveAccount } from '#/state/session/saveAccount';
import { BlockButton } from '#/ui/buttons/BlockButton';
import { HelpButton } from '#/ui/buttons/HelpButton';
import { MasterView } from '#/ui/core/MasterView';
import { AppTextInput } from '#/ui/fields/AppTextInput';
import { FormFrame } from '#/ui/forms/FormFrame';
import type { ScreenProps } from '#/ui/navigation/AppNavigation';
import { accountSource } from './accountSource';
import { SocialAccounts } from './SocialAccounts';

/** Who the signed-in user is, and how they sign in. */
export function AccountSettingsScreen({ navigation }: ScreenProps<'AccountSettings'>) {
  const { record, isLoading, change } = useCachedRecord(accountSource);
  /** None until the user types: until then the field follows what the server answers. */
  const [typed, setTyped] = useState<string | null>(null);
  const name = typed ?? record?.user.name ?? '';

  const { save, isSaving } = useSave({
    request() {
      Keyboard.dismiss();
      return saveAccount(() => (typed === null ? {} : { name }));
    },
    isAccepted: (answer) => Boolean(answer?.success),
    after(answer) {
      change((account) => ({ ...account, user: { ...account.user, name } }));
      AppAlert.show('Success', answer?.success?.[0] ?? '');
    },
  });

  return (
    <MasterView>
      <FormFrame
        as="screen"
        closing="Back"
        isLoading={isLoading}
        save={{ onPress: () => void save(), isSaving, isDisabled: isLoading || name === '' }}
        style={styles.form}
        title="Account Settings"
        onClose={navigation.goBack}
      >
        <AppTextInput isNew isUntouched={typed === null} label="Name" value={name} onChangeText={setTyped} />
        <AppTextInput disabled isNew autoCapitalize="none" label="Email" value={record?.user.email ?? ''} />
        <View style={styles.menu}>
          <BlockButton
            isLastItem
            type={BlockButtonType.ChangePassword}
            onPress={() => navigation.navigate('ChangePassword')}
          />
        </View>
        {isAndroid && <SocialAccounts />}
      </FormFrame>
      <HelpButton address={GlobalSettings.HelpSection?.account_help} title="Account Help" />
    </MasterView>
  );
}

const styles = StyleSheet.create({
  // The help button floats below the last row.
  form: { gap: 12, paddingBottom: 80 },
  menu: { marginTop: 12 },
});
