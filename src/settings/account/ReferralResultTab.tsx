/*
 * Shows how referring works and lists the referrals the user has made so far. Everything below the
 * fixed introduction comes from one cached record, read through referralSource. The loading flag,
 * the failure flag and the length of the list then decide what stands at the end: a spinner, a
 * retry block or a card for the empty list. Rows already known stay on screen while a reload is
 * under way.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { useCachedRecord } from '#/core/hooks/useCachedRecord';
import { ProgressIndicator } from '#/ui/buttons/ProgressIndicator';
import { AppIcon } from '#/ui/core/AppIcon';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { CardFrame } from '#/ui/cards/CardFrame';
import { FactRows } from '#/ui/cards/FactRows';
import { LoadFailure } from '#/ui/lists/LoadFailure';
import { TextBadge } from '#/ui/cards/TextBadge';
import { pageStyles } from '#/settings/pageStyles';
import { referralSource } from './referralSource';

/**
 * The mark also serves as the React key, so each one must stay unique.
 */
const steps = [
  { mark: '1', text: 'Invite a Friend' },
  { mark: '2', text: "Friend Joins 'Product'" },
  { mark: '3', text: 'Friend setups "activation event"' },
  { mark: '+', text: 'You get "Bonus Feature"' },
];

/** Whom the user has brought, and what it earned. */
export function ReferralResultTab() {
  const { record, isLoading, hasFailed, reload } = useCachedRecord(referralSource);
  // The defaults let the render go on without a record: no rows and a credit of 0. They step in
  // for undefined only, not for null; referralSource turns down an answer whose referrals are not
  // an array.
  const { referrals = [], referrals_credit: credit = 0 } = record ?? {};
  // A failure counts only when there is nothing to show. If a cached record with two referrals
  // exists and the refresh fails, the two cards stay and no retry block appears.
  const isUnknown = !record && hasFailed;
  // The empty card needs all three conditions, or it would tell the user there are no referrals
  // while they are still loading or could not be loaded. The credit line needs at least one
  // referral and a credit above zero: 15 gives "Total credit earned: $15", while 0 gives no line.
  // That total is taken from the record and not summed from the rows, whose "$ 5" is fixed text.
  // Rows are keyed by position, which suits them as long as they hold no state of their own.
  return (
    <ScrollView contentContainerStyle={pageStyles.content}>
      <CardFrame style={pageStyles.card}>
        <AppText fontType={ThemeConstants.HELVETICA_BOLD} style={pageStyles.heading}>
          Referral Share Result
        </AppText>
        <AppText style={styles.text}>
          {"You can earn more 'Bouns Feature' by referring your friends to 'Product'. "}
        </AppText>
        <View style={styles.steps}>
          {steps.map(({ mark, text }) => (
            <View key={mark} style={styles.step}>
              <View style={styles.disc}>
                <AppText fontType={ThemeConstants.HELVETICA_BOLD} style={styles.mark}>
                  {mark}
                </AppText>
              </View>
              <AppText style={styles.stepText}>{text}</AppText>
            </View>
          ))}
        </View>
      </CardFrame>
      {referrals.map(({ name, email, status, updated }, index) => (
        <CardFrame key={index} style={pageStyles.card}>
          <View style={styles.bonuses}>
            <Bonus title="Bonus Type" value={status} />
            <Bonus title="Referral Bonus" value="$ 5" />
          </View>
          <View style={styles.divider} />
          <View>
            <FactRows
              facts={[
                ['Name:', name],
                ['Email:', email],
                ['Update:', updated],
              ]}
            />
          </View>
        </CardFrame>
      ))}
      {referrals.length > 0 && credit > 0 && (
        <AppText fontType={ThemeConstants.HELVETICA_BOLD} style={styles.credit}>
          {`Total credit earned: $${credit}`}
        </AppText>
      )}
      {isLoading && <ProgressIndicator />}
      {isUnknown && <LoadFailure what="The list" onRetry={reload} />}
      {!isLoading && !isUnknown && referrals.length === 0 && (
        <CardFrame style={[pageStyles.card, styles.empty]}>
          <AppText fontType={ThemeConstants.HELVETICA_BOLD} style={pageStyles.heading}>
            {"You don't have any referrals yet"}
          </AppText>
          <AppText style={styles.text}>Once you have invitation, they will be displayed here</AppText>
          <AppText style={styles.accent}>Return to invitation</AppText>
          <AppIcon color={palette.line} name="user-friends" size={56} />
        </CardFrame>
      )}
    </ScrollView>
  );
}

/**
 * Sets a caption beside a badge; two of these share the top line of each referral card.
 */
function Bonus({ title, value }: { title: string; value: string }) {
  return (
    <View style={styles.bonus}>
      <AppText style={styles.text}>{title}</AppText>
      <TextBadge color={palette.primary} text={value} />
    </View>
  );
}

/**
 * The disc is a circle because its radius of 14 is half of its 28 by 28 size. The step text takes
 * the remaining width, so a long step wraps beside its disc instead of pushing past the edge.
 */
const styles = StyleSheet.create({
  text: { fontSize: 14, lineHeight: 20, color: palette.muted },
  steps: { gap: 14, padding: 16, borderRadius: 10, backgroundColor: palette.primary },
  step: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 28,
    height: 28,
    borderRadius: 14,
    backgroundColor: palette.white,
  },
  mark: { fontSize: 15, color: palette.primary },
  stepText: { flex: 1, fontSize: 15, color: palette.white },
  bonuses: { flexDirection: 'row', justifyContent: 'space-between' },
  bonus: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  divider: { height: 1, backgroundColor: palette.line },
  credit: { fontSize: 16, textAlign: 'center', color: palette.text },
  empty: { alignItems: 'center' },
  accent: { fontSize: 15, color: palette.primary },
});
