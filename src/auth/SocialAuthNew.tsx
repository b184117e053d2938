import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { availableProviders, signInWith, type SocialProvider } from '#/platform/socialSignIn';
import { AppIcon } from '#/ui/core/AppIcon';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { TouchArea } from '#/ui/core/TouchArea';
import { BusyOverlay } from '#/ui/forms/BusyOverlay';
import type { AppNavigation } from '#/ui/navigation/AppNavigation';
import { signInWithSocialMedia } from './signInWithSocialMedia';

type SocialAuthNewProps = { navigation: Pick<AppNavigation, 'resetTo'>; disabled: boolean };

const looks: Record<SocialProvider, { label: string; icon: string; color: string }> = {
  apple: { label: 'Sign in with Apple', icon: 'apple', color: palette.black },
  facebook: { label: 'Log in with Facebook', icon: 'facebook', color: '#1877f2' },
  google: { label: 'Sign in with Google', icon: 'google', color: '#c5221f' },
};

/** Sign-in with the accounts of other providers, as far as this build and this system have them. */
export function SocialAuthNew({ navigation, disabled }: SocialAuthNewProps) {
  const [isProcessing, setProcessing] = useState(false);
  const providers = availableProviders();

  async function signIn(provider: SocialProvider) {
    // Apple's window is part of the system and lies above everything; the others need the overlay below them.
    setProcessing(provider !== 'apple');
    const account = await signInWith(provider);
    let isIn = false;
    if (account.outcome === 'token') {
      setProcessing(true);
      isIn = await signInWithSocialMedia(account.token, provider, account.authorizationCode);
    }
    setProcessing(false);
    if (isIn) navigation.resetTo('RootPageNew');
  }

  const button = (provider: SocialProvider) => {
    const { label, icon, color } = looks[provider];
    const isFilled = provider === 'apple';
    const textColor = isFilled ? palette.white : palette.text;
    return (
      <TouchArea
        key={provider}
        disabled={disabled}
        style={[styles.button, isFilled && { borderColor: color, backgroundColor: color }]}
        onPress={() => void signIn(provider)}
      >
        <AppIcon color={isFilled ? textColor : color} name={icon} size={20} />
        <AppText numberOfLines={2} style={[styles.label, { color: textColor }]}>
          {label}
        </AppText>
      </TouchArea>
    );
  };

  if (providers.length === 0) return null;
  return (
    <View style={[styles.block, disabled && styles.disabled]}>
      {providers.includes('apple') && button('apple')}
      <View style={styles.row}>{providers.filter((provider) => provider !== 'apple').map(button)}</View>
      <BusyOverlay visible={isProcessing} />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 10, paddingTop: 16, borderTopWidth: 1, borderTopColor: '#e3eae6' },
  disabled: { opacity: 0.5 },
  row: { flexDirection: 'row', gap: 10 },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    flexGrow: 1,
    flexShrink: 1,
    gap: 10,
    minHeight: 48,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: '#d5dfd9',
  },
  label: { flexShrink: 1, fontSize: 14, lineHeight: 18 },
});
