/*
 * Puts the link, the referrer and the list of referrals on a single scrolling page. It reads the
 * same two sources as the tabbed screen, the account for the link and referralSource for the rest,
 * and keeps no state of its own.
 */
import { StyleSheet } from 'react-native';

import { AppAlert } from '#/core/alerts';
import { useCachedRecord } from '#/core/hooks/useCachedRecord';
import { GlobalSettings } from '#/core/settings/GlobalSettings';
import { copyText } from '#/platform/clipboard';
import { pageStyles } from '#/settings/pageStyles';
import { HelpButton } from '#/ui/buttons/HelpButton';
import { CardFrame } from '#/ui/cards/CardFrame';
import { AppText } from '#/ui/core/AppText';
import { MasterView } from '#/ui/core/MasterView';
import { TouchArea } from '#/ui/core/TouchArea';
import { KeyboardScroll } from '#/ui/forms/KeyboardScroll';
import { BackHeader } from '#/ui/headers/BackHeader';
import { NoRecordsView } from '#/ui/lists/NoRecordsView';
import { referralSource } from './referralSource';
import { useReferralLink } from './useReferralLink';

/** The referrals on one page, without invitations by e-mail. No stack has it: the menu opens `ReferralsNewScreen`. */
export function ReferralsLegacyScreen({ navigation }: { navigation: { goBack(): void } }) {
  const link = useReferralLink();
  // Only the record is taken, so loading and failure have no display here: until a record exists,
  // the page shows just the card with the link.
  const { record } = useCachedRecord(referralSource);
  const { referrals = [], referrals_credit: credit = 0, referred_by: referrer } = record ?? {};

  // Confirms only after the copy has finished; a rejected copy skips the alert.
  async function copyLink() {
    await copyText(link);
    AppAlert.show('', 'Copied to clipboard');
  }

  // The referrer is turned into a boolean first, because an empty string would otherwise be drawn
  // outside a text element. The notice about no referrals also asks for a record, since the
  // default empty array alone cannot tell "none" from "not known yet". The credit appears with any
  // referral, even as "$0".
  return (
    <MasterView style={pageStyles.screen}>
      <BackHeader title="Referrals" onBack={navigation.goBack} />
      <KeyboardScroll contentContainerStyle={[pageStyles.content, styles.page]}>
        <CardFrame style={pageStyles.card}>
          <AppText style={pageStyles.heading}>Give Your Friends $5 off Quillmere.</AppText>
          <AppText>Plus, get $5 off yourself, for each friend you refer.</AppText>
          <TouchArea onPress={() => void copyLink()}>
            <AppText>{link}</AppText>
          </TouchArea>
          {!!referrer && <AppText>{`You were referred by ${referrer}`}</AppText>}
        </CardFrame>
        {record && referrals.length === 0 && (
          <NoRecordsView info="Share your link above to get your first referral!" title="No referrals yet!" />
        )}
        {referrals.length > 0 && (
          <CardFrame style={pageStyles.card}>
            {referrals.map(({ name, email }) => (
              <AppText key={email}>{`${name}, ${email}`}</AppText>
            ))}
            <AppText>{`Total credit earned: $${credit}`}</AppText>
          </CardFrame>
        )}
      </KeyboardScroll>
      <HelpButton address={GlobalSettings.HelpSection?.account_help} title="Account Help" />
    </MasterView>
  );
}

// The help button floats below the last row.
const styles = StyleSheet.create({ page: { paddingBottom: 80 } });
