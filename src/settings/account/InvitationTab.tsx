/*
 * Draws a tab with up to four ways to bring in others: an e-mail form, a link to copy, buttons for
 * social profiles, and an invitation to write a review. The form keeps its texts and error flag in
 * local state and gives useSave the check, the request and the clean-up that work on them. The
 * link is not typed here but derived from the account record. Which profiles and which review
 * button appear depends on the build settings and the platform, not on the user.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AccountService } from '#/api/settings/AccountService';
import { AppAlert } from '#/core/alerts';
import { emailValidator } from '#/core/helpers/emailValidator';
import { useSave } from '#/core/hooks/useSave';
import { openAddress } from '#/core/openAddress';
import { AppReviewAlert } from '#/core/rating/AppReviewAlert';
import { buildSettings } from '#/platform/buildSettings';
import { copyText } from '#/platform/clipboard';
import { isAndroid, isBrowser } from '#/platform/device';
import { pageStyles } from '#/settings/pageStyles';
import { FormButton } from '#/ui/buttons/FormButton';
import { RadiusButton } from '#/ui/buttons/RadiusButton';
import { CardFrame } from '#/ui/cards/CardFrame';
import { AppIcon } from '#/ui/core/AppIcon';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { TouchArea } from '#/ui/core/TouchArea';
import { AppTextInput } from '#/ui/fields/AppTextInput';
import { KeyboardScroll } from '#/ui/forms/KeyboardScroll';
import { useReferralLink } from './useReferralLink';

/**
 * Filtered once, when the module loads: a profile whose address is missing or empty in the build
 * settings gets no button. With only the Facebook address set, one entry is left; with none set,
 * the array is empty and the whole card is left out below. The default address in the render is
 * therefore never reached.
 */
const profiles = [
  { name: 'Instagram', icon: 'instagram', color: '#c13584', address: buildSettings.instagramProfile },
  { name: 'Facebook', icon: 'facebook-f', color: '#4563a7', address: buildSettings.facebookProfile },
  { name: 'Twitter', icon: 'twitter', color: '#1da1f2', address: buildSettings.twitterProfile },
].filter(({ address }) => address);

/** Invites a friend by e-mail, by the user's own link, or through our profiles. */
export function InvitationTab() {
  // Joined from the base address and the user's slug, so it starts as an empty string and is
  // filled by a later render, when the account record arrives.
  const link = useReferralLink();
  const [email, setEmail] = useState('');
  const [message, setMessage] = useState('');
  // Set from the validator when check runs and cleared by typing, so the error text is not shown
  // while the user is still correcting the address.
  const [isWrong, setWrong] = useState(false);

  // These callbacks close over the email and message of the current render, so they work with the
  // texts as last shown in the fields.
  const { save: invite, isSaving } = useSave({
    check() {
      // The new flag is seen only in the next render, so the return below asks the validator again
      // instead of reading isWrong, which still holds the old value at this point.
      setWrong(!emailValidator(email));
      return emailValidator(email);
    },
    // Only the address is validated; a message left blank goes out as an empty string.
    request: () => AccountService.inviteEmail({ email_to: email, email_message: message }),
    // Emptying both fields leaves the form ready for another friend. The error flag needs no reset
    // here, since check has just set it from the same address.
    after() {
      setEmail('');
      setMessage('');
      AppAlert.show('Success', 'Confirmation request has been sent to the user.');
    },
  });

  // The alert waits for the copy, so if copyText rejects, nothing claims that the link was copied.
  async function copyLink() {
    await copyText(link);
    AppAlert.show('', 'Your referral link Copied');
  }

  // The conditions on optional blocks yield real booleans: a bare profiles.length would hand React
  // Native the number 0 to draw outside a text element, which is an error. On every platform that
  // is neither a browser nor Android, the review button names the App Store.
  return (
    <KeyboardScroll contentContainerStyle={pageStyles.content}>
      <CardFrame style={pageStyles.card}>
        <View style={styles.picture}>
          <AppIcon color={palette.primary} name="gift" size={44} />
        </View>
        <AppText fontType={ThemeConstants.HELVETICA_BOLD} style={[styles.heading, styles.centered]}>
          Give Your Friends $5 off Quillmere.
        </AppText>
        <AppText style={[styles.text, styles.centered]}>
          Plus, get $5 off yourself, for each friend you refer.
        </AppText>
        <AppText fontType={ThemeConstants.HELVETICA_BOLD} style={styles.label}>
          Invite by email
        </AppText>
        <AppTextInput
          autoFocus
          isNew
          autoCapitalize="none"
          error={isWrong ? 'Please enter a valid email address' : undefined}
          keyboardType="email-address"
          label="Friend's Email"
          value={email}
          onChangeText={(text) => {
            setEmail(text);
            // Validity is not judged per keystroke; the old verdict is only dropped, and the next
            // check gives a new one.
            setWrong(false);
          }}
        />
        <AppTextInput isNew label="Email Message" value={message} onChangeText={setMessage} />
        <FormButton
          isProgress={isSaving}
          progressText="Adding..."
          title="Send invites"
          onPress={() => void invite()}
        />
      </CardFrame>
      <CardFrame style={pageStyles.card}>
        <AppText fontType={ThemeConstants.HELVETICA_BOLD} style={styles.label}>
          Your invite URL to share
        </AppText>
        <View style={styles.link}>
          <AppText style={styles.address}>{link}</AppText>
          <TouchArea accessibilityLabel="Copy the link" style={styles.copy} onPress={() => void copyLink()}>
            <AppIcon color={palette.primary} name="copy" size={20} />
          </TouchArea>
        </View>
      </CardFrame>
      {profiles.length > 0 && (
        <CardFrame style={pageStyles.card}>
          <AppText fontType={ThemeConstants.HELVETICA_BOLD} style={styles.label}>
            Or invite via Social Media
          </AppText>
          <View style={styles.profiles}>
            {profiles.map(({ name, icon, color, address = '' }) => (
              <TouchArea
                key={name}
                role="link"
                style={[styles.profile, { backgroundColor: color }]}
                onPress={() => void openAddress(address)}
              >
                <AppIcon color={palette.white} name={icon} size={18} />
                <AppText style={styles.profileName}>{name}</AppText>
              </TouchArea>
            ))}
          </View>
        </CardFrame>
      )}
      {!isBrowser && (
        <View style={styles.foot}>
          <AppText style={styles.text}>Love Quillmere? Write a review!</AppText>
          <RadiusButton
            fontSize={17}
            height={44}
            radius={7}
            title={isAndroid ? 'Review on Play Store' : 'Review on App Store'}
            onPress={() => AppReviewAlert.show()}
          />
        </View>
      )}
    </KeyboardScroll>
  );
}

/**
 * In the link row the address takes the spare width, so a long link wraps while the copy button
 * keeps its 44 by 44 touch area. Profile buttons grow to fill their row and wrap to the next when
 * they no longer fit. If the gift icon takes 44 each way, padding of 18 per side makes 80, and a
 * radius above 40 rounds the box to a circle.
 */
const styles = StyleSheet.create({
  picture: { alignSelf: 'center', padding: 18, borderRadius: 44, backgroundColor: '#e6f5ee' },
  heading: { fontSize: 20, lineHeight: 26, color: palette.text },
  centered: { textAlign: 'center' },
  text: { fontSize: 15, lineHeight: 21, color: palette.muted },
  label: { fontSize: 16, color: palette.text },
  link: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  address: { flex: 1, fontSize: 15, lineHeight: 21, color: palette.text },
  copy: { alignItems: 'center', justifyContent: 'center', width: 44, height: 44 },
  profiles: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  profile: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    flexGrow: 1,
    gap: 8,
    minHeight: 44,
    paddingHorizontal: 14,
    borderRadius: 7,
  },
  profileName: { fontSize: 14, color: palette.white },
  foot: { alignItems: 'center', gap: 12, paddingVertical: 8 },
});
