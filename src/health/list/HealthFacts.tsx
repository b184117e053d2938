import { StyleSheet, View } from 'react-native';

import type { Treatment } from '#/api/health/Treatment';
import { AppText } from '#/ui/core/AppText';
import { ThemeConstants } from '#/ui/core/ThemeConstants';

export type Fact = readonly [label: string, value: string | null | undefined];

/** What is known of a record, a label and its value a line. */
export function HealthFacts({ facts }: { facts: readonly Fact[] }) {
  return facts.map(([label, value]) => (
    <View key={label} style={styles.line}>
      <AppText style={styles.label}>{label}</AppText>
      <AppText fontType={ThemeConstants.SF_PRO_DISPLAY_MEDIUM} style={styles.value}>
        {value || '--'}
      </AppText>
    </View>
  ));
}

/** How a treatment is given. */
export const courseFacts = (treatment: Treatment): Fact[] => [
  ['Notes:', treatment.notes],
  ['Medication:', treatment.medication],
  ['Schedule:', amount(treatment.schedule_value, treatment.schedule_type)],
  ['Dosage:', amount(treatment.dosage_value, treatment.dosage_type)],
  ['Type:', treatment.type],
  ['Method:', treatment.method],
  ['Withdrawal End:', treatment.withdrawal_end],
];

function amount(value: Treatment['dosage_value'], unit: string | null | undefined) {
  return value === null || value === undefined || value === '' ? null : `${value} ${unit ?? ''}`.trim();
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: 10, paddingVertical: 3 },
  label: { width: 112, fontSize: 14, lineHeight: 19, color: ThemeConstants.SECONDARY_FONT_COLOR_NEW },
  value: { flex: 1, fontSize: 14, lineHeight: 19, color: ThemeConstants.PRIMARY_FONT_COLOR },
});
