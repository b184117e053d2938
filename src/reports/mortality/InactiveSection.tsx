import { StyleSheet, View } from 'react-native';

import type { InactiveBreederRow } from '#/api/reports/reports';
import { AppText } from '#/ui/core/AppText';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { TouchArea } from '#/ui/core/TouchArea';

import { type ReportColumn, ReportTable } from './ReportTable';

type InactiveSectionProps = {
  columns: readonly ReportColumn<InactiveBreederRow>[];
  rows: readonly InactiveBreederRow[];
  isLoading: boolean;
  days: string;
  onDaysChange: (days: string) => void;
};

/** The breeders without activity for at least so many days. */
export function InactiveSection({ days, onDaysChange, ...table }: InactiveSectionProps) {
  return (
    <View style={styles.section}>
      <View style={styles.choice}>
        <AppText style={styles.label}>Days Inactive</AppText>
        <View role="radiogroup" style={styles.tags}>
          {['7', '14', '30', '60', '90'].map((tag) => (
            <TouchArea
              key={tag}
              aria-checked={tag === days}
              role="radio"
              style={[styles.tag, tag === days && styles.chosen]}
              onPress={() => onDaysChange(tag)}
            >
              <AppText
                fontType={ThemeConstants.SF_PRO_DISPLAY_SEMIBOLD}
                style={[styles.number, tag === days && styles.chosenNumber]}
              >
                {tag}
              </AppText>
            </TouchArea>
          ))}
        </View>
      </View>
      <ReportTable {...table} />
    </View>
  );
}

const styles = StyleSheet.create({
  section: { flex: 1, backgroundColor: ThemeConstants.WHITE_COLOR },
  choice: { gap: 8, padding: 16 },
  label: { fontSize: 13, color: ThemeConstants.SECONDARY_FONT_COLOR_NEW },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  tag: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 56,
    height: 44,
    borderRadius: 22,
    backgroundColor: '#e3e5e8',
  },
  chosen: { backgroundColor: ThemeConstants.PRIMARY_GREEN },
  number: { fontSize: 15, color: ThemeConstants.FONT_NEW_COLOR },
  chosenNumber: { color: ThemeConstants.WHITE_COLOR },
});
