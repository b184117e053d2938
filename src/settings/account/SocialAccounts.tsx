/*
 * Lists the social accounts linked to the user and lets them be disconnected or new ones added.
 * The rows come from a cached list described by source, and this component never edits them
 * itself: it sends the change to the server and calls reload to fetch the outcome. Two pieces of
 * state only drive the display, a spinner in the row being removed and an overlay during a
 * provider's sign-in.
 */
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { AuthService } from '#/api/auth/AuthService';
import { getSocailAccount, setSocailAccount } from '#/api/LocalCache';
import { AccountService } from '#/api/settings/AccountService';
import type { SocialAccount } from '#/api/settings/SocialAccount';
import { ActionButtonType } from '#/core/enums/buttons';
import { type ListSource, useCachedList } from '#/core/hooks/useCachedList';
import { alertRefusal, isRefused } from '#/core/requests/refusal';
import { availableProviders, signInWith, type SocialProvider } from '#/platform/socialSignIn';
import { ActionButton } from '#/ui/buttons/ActionButton';
import { ProgressIndicator } from '#/ui/buttons/ProgressIndicator';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { TouchArea } from '#/ui/core/TouchArea';
import { BusyOverlay } from '#/ui/forms/BusyOverlay';

type Links = { social_accounts?: SocialAccount[] };

/**
 * The cache and the server share one shape, Links, so an accepted answer can be written as it came
 * and turned into rows by the same function.
 */
const source: ListSource<undefined, SocialAccount, Links, Links> = {
  read: getSocailAccount,
  ask: AccountService.getSocials,
  // An answer without the field is no record. An empty array is truthy and passes, so removing the
  // last account yields a valid, empty list.
  recordOf: (answer) => (answer.social_accounts ? answer : null),
  write: setSocailAccount,
  toRows: ({ social_accounts = [] }) => social_accounts,
};

/**
 * Asked once, when the module loads; a provider that is not offered then gets no button.
 */
const offered = availableProviders();
/**
 * The const assertions keep each provider as a literal type, so connect accepts it as a
 * SocialProvider.
 */
const providers = [
  { provider: 'facebook', actionType: ActionButtonType.AddFacebook } as const,
  { provider: 'google', actionType: ActionButtonType.AddGoogle } as const,
].filter(({ provider }) => offered.includes(provider));

/** The accounts of other providers with which the user may sign in. */
export function SocialAccounts() {
  const { rows, reload } = useCachedList(source);
  // The id of the row that shows a spinner in place of its disconnect button; null when no removal
  // is running.
  const [removed, setRemoved] = useState<number | null>(null);
  const [isProcessing, setProcessing] = useState(false);

  async function disconnect({ id }: SocialAccount) {
    setRemoved(id);
    // A rejected request becomes null, so the lines below still run and the spinner is taken away.
    const answer = await AccountService.deleteSocial(id).catch(() => null);
    setRemoved(null);
    if (isRefused(answer)) alertRefusal(answer);
    // Runs after a refusal too, so the list shows what the server holds whatever the outcome.
    reload();
  }

  async function connect(provider: SocialProvider) {
    setProcessing(true);
    const account = await signInWith(provider);
    // The overlay covers the provider's sign-in only, and is gone before the server is asked to
    // link the account.
    setProcessing(false);
    // Any outcome but a token ends here without a message or a server call. The test also narrows
    // the type, which makes account.token available below.
    if (account.outcome !== 'token') return;
    const answer = await AuthService.socialConnect(account.token, provider).catch(() => null);
    // Unlike disconnect, a refusal here skips the reload.
    if (isRefused(answer)) alertRefusal(answer);
    else reload();
  }

  return (
    <View style={styles.block}>
      <AppText fontType={ThemeConstants.HELVETICA_BOLD} style={styles.heading}>
        Social Accounts
      </AppText>
      {rows.length === 0 && (
        <AppText style={styles.empty}>You do not currently have any social accounts connected</AppText>
      )}
      {rows.map((account) => (
        <View key={account.id} style={styles.row}>
          <Image source={{ uri: account.avatar ?? undefined }} style={styles.avatar} />
          <View style={styles.names}>
            <AppText style={styles.username}>{account.username}</AppText>
            <AppText style={styles.provider}>{account.provider}</AppText>
          </View>
          {account.id === removed ? (
            <ProgressIndicator size="small" style={styles.spinner} />
          ) : (
            <TouchArea style={styles.disconnect} onPress={() => void disconnect(account)}>
              <AppText style={styles.disconnectText}>× Disconnect</AppText>
            </TouchArea>
          )}
        </View>
      ))}
      <View style={styles.buttons}>
        {providers.map(({ provider, actionType }) => (
          <ActionButton key={provider} actionType={actionType} onPress={() => void connect(provider)} />
        ))}
      </View>
      <BusyOverlay visible={isProcessing} />
    </View>
  );
}

/**
 * The avatar's radius is half its size, which makes it round. The names take the spare width and
 * so push the disconnect button or spinner to the right edge; the spinner is held to a basis of
 * 100 and does not grow.
 */
const styles = StyleSheet.create({
  block: { gap: 12, marginTop: 12 },
  heading: { fontSize: 16, color: palette.text },
  empty: { fontSize: 14, lineHeight: 20, color: palette.muted },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 48 },
  avatar: { width: 40, height: 40, borderRadius: 20, backgroundColor: palette.line },
  names: { flex: 1 },
  username: { fontSize: 16, color: palette.text },
  provider: { fontSize: 13, color: palette.muted },
  spinner: { flexGrow: 0, flexBasis: 100 },
  disconnect: { justifyContent: 'center', minHeight: 44 },
  disconnectText: { fontSize: 14, color: palette.remove },
  buttons: { flexDirection: 'row', flexWrap: 'wrap' },
});
