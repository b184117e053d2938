import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { AuthService } from '#/api/auth/AuthService';
import { getFCMToken, getSettings } from '#/api/LocalCache';
import { AccountService } from '#/api/settings/AccountService';
import { useSave } from '#/core/hooks/useSave';
import { openAddress } from '#/core/openAddress';
import { TokenStorage } from '#/core/storage/TokenStorage';
import { buildSettings } from '#/platform/buildSettings';
import { ActionCreators } from '#/state/ActionCreators';
import { clearAccountData } from '#/state/session/clearAccountData';
import { endRequests } from '#/state/session/endRequests';
import { useAppDispatch } from '#/state/store';
import { TickBox } from '#/ui/actions/TickBox';
import { FormButton } from '#/ui/buttons/FormButton';
import { AppText } from '#/ui/core/AppText';
import { MasterView } from '#/ui/core/MasterView';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { TouchArea } from '#/ui/core/TouchArea';
import { DeleteConfirmationModal } from '#/ui/dialogs/DeleteConfirmationModal';
import { BackHeader } from '#/ui/headers/BackHeader';
import { CardFrame } from '#/ui/cards/CardFrame';
import type { ScreenProps } from '#/ui/navigation/AppNavigation';
import { pageStyles } from '#/settings/pageStyles';
import { rabbitryOwner } from './rabbitryOwner';

const { deleteAccountHelp } = buildSettings;

/** Has the server delete the account with all that belongs to it, and leaves nothing of it on the device. */
export function DeleteDataInfoScreen({ navigation }: ScreenProps<'DeleteDataInfo'>) {
  const dispatch = useAppDispatch();
  const [owner, setOwner] = useState('');
  const [isAsking, setAsking] = useState(false);
  const [isReviewed, setReviewed] = useState(false);
  useEffect(() => void getSettings().then((settings) => setOwner(rabbitryOwner(settings?.rabbitry))), []);

  const { save: deleteAccount } = useSave({
    request: async () => AccountService.deleteAccount(await TokenStorage.getAuthorizationCode()),
    isAccepted: (answer) => answer?.success === true,
    async after() {
      endRequests();
      // Whatever the server says to this: there is no account left to stay signed in to.
      await AuthService.logout((await getFCMToken()) ?? '').catch(() => null);
      await clearAccountData({ isForGood: true });
      dispatch(ActionCreators.clearUser());
      navigation.resetTo('AuthPage');
    },
  });

  async function confirm() {
    await deleteAccount();
    setAsking(false);
  }

  return (
    <MasterView style={pageStyles.screen}>
      <BackHeader title="Delete My Data" onBack={navigation.goBack} />
      <ScrollView contentContainerStyle={pageStyles.content}>
        <CardFrame style={pageStyles.card}>
          <AppText fontType={ThemeConstants.HELVETICA_BOLD} style={pageStyles.heading}>
            Delete your account
          </AppText>
          <AppText style={styles.text}>{`We are sorry to see you go, ${owner.toUpperCase()}.`}</AppText>
        </CardFrame>
        <CardFrame style={pageStyles.card}>
          <AppText style={styles.text}>
            {'Please click the '}
            <AppText fontType={ThemeConstants.HELVETICA_BOLD}>confrim</AppText>
            {' button below if you want to delete your data from our server.'}
          </AppText>
          <AppText style={styles.text}>
            You will be logged out from the app after you confirm this action.
          </AppText>
        </CardFrame>
        <FormButton
          background={palette.loss}
          title="Confrim Account Deletion"
          onPress={() => setAsking(true)}
        />
      </ScrollView>
      <DeleteConfirmationModal
        deleteTitle="Delete and Logout"
        deletingTitle="Saving..."
        isDeletedDisable={!isReviewed}
        message="delete your account? This will delete your all data and you will not get that back."
        visible={isAsking}
        onCancel={() => setAsking(false)}
        onDelete={() => void confirm()}
      >
        <TickBox
          isRound
          isTicked={isReviewed}
          label="I have reviewed all the steps for deleting my account provided in the given link."
          style={styles.review}
          onToggle={() => setReviewed(!isReviewed)}
        />
        {!!deleteAccountHelp && (
          <TouchArea role="link" onPress={() => void openAddress(deleteAccountHelp)}>
            <AppText style={styles.link}>{deleteAccountHelp}</AppText>
          </TouchArea>
        )}
      </DeleteConfirmationModal>
    </MasterView>
  );
}

const styles = StyleSheet.create({
  text: { fontSize: 15, lineHeight: 22, color: palette.text },
  review: { marginTop: 12 },
  link: { paddingVertical: 12, fontSize: 14, color: palette.primary, textDecorationLine: 'underline' },
});
