import { StyleSheet, View } from 'react-native';

import type { Contact } from '#/api/finance/Contact';
import { readIsoDay, userDate } from '#/core/dates/userDate';
import { CardFrame } from '#/ui/cards/CardFrame';
import { TextBadge } from '#/ui/cards/TextBadge';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { type SwipeActions, SwipeRow } from '#/ui/lists/SwipeRow';

type ContactCardProps = { contact: Contact; leftActions: SwipeActions; rightActions: SwipeActions };

/** A customer, vendor or lead in the list. */
export function ContactCard({ contact, ...actions }: ContactCardProps) {
  const { name, company_name, email, type, phone, created_at } = contact;
  return (
    <SwipeRow {...actions}>
      <CardFrame accessibilityLabel={name} height={90} parentStyle={styles.card} style={styles.content}>
        <AppText fontType={ThemeConstants.SF_PRO_DISPLAY_BOLD} numberOfLines={1} style={styles.name}>
          {name}
        </AppText>
        <AppText numberOfLines={1} style={styles.fact}>
          {company_name || 'N/A'}
        </AppText>
        <View style={styles.line}>
          <AppText numberOfLines={1} style={[styles.fact, styles.long]}>
            {email || 'N/A'}
          </AppText>
          {Boolean(type) && <TextBadge color={palette.muted} text={type.toUpperCase()} />}
        </View>
        <View style={styles.line}>
          <AppText style={styles.fact}>{userDate(readIsoDay(created_at?.slice(0, 10)))}</AppText>
          <AppText numberOfLines={1} style={styles.fact}>
            {phone || 'N/A'}
          </AppText>
        </View>
      </CardFrame>
    </SwipeRow>
  );
}

const styles = StyleSheet.create({
  card: { paddingHorizontal: 10, paddingVertical: 5 },
  content: { justifyContent: 'center', gap: 3, paddingVertical: 10, paddingLeft: 14 },
  name: { fontSize: 16, lineHeight: 20, color: palette.text },
  fact: { fontSize: 14, lineHeight: 18, color: palette.muted },
  long: { flexShrink: 1 },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 10 },
});
