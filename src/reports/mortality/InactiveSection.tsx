/*
 * Offers five lengths of inactivity as radio tags above the table of idle breeders. The chosen one
 * belongs to the caller: a press only reports its tag through onDaysChange, and the new days and
 * rows come back as props.
 */
import { StyleSheet, View } from 'react-native';

import type { InactiveBreederRow } from '#/api/reports/reports';
import { ChoiceTag } from '#/ui/actions/ChoiceTag';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';

import { ReportTable, type ReportTableProps } from './ReportTable';

type InactiveSectionProps = ReportTableProps<InactiveBreederRow> & {
  /**
   * Compared with the tags as text, so "30" marks a tag while "45" marks none. A number would
   * match no tag either.
   */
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
            <ChoiceTag
              key={tag}
              isChosen={tag === days}
              role="radio"
              title={tag}
              onPress={() => onDaysChange(tag)}
            />
          ))}
        </View>
      </View>
      <ReportTable {...table} />
    </View>
  );
}

const styles = StyleSheet.create({
  section: { flex: 1, backgroundColor: palette.white },
  choice: { gap: 8, padding: 16 },
  label: { fontSize: 13, color: palette.muted },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
});
