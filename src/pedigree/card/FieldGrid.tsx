import { StyleSheet, View } from 'react-native';

import type { PedigreeEntry } from '#/api/pedigrees/PedigreeTree';
import { AppText } from '#/ui/core/AppText';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { useCardHost } from './CardHost';
import { gridFields } from './gridFields';

/** What is known of an animal, three fields to a row. */
export function FieldGrid({ entry }: { entry: PedigreeEntry }) {
  const { look } = useCardHost();
  const { ink } = look.colorsOf(entry.sex);
  return (
    <View style={styles.grid}>
      {gridFields(entry, look).map(({ label, value }) => (
        <View key={label} style={styles.cell}>
          <AppText
            fontType={ThemeConstants.SF_PRO_DISPLAY_BOLD}
            numberOfLines={2}
            style={[styles.text, { color: ink }]}
          >
            {label}
          </AppText>
          <AppText
            fontType={ThemeConstants.SF_PRO_DISPLAY}
            numberOfLines={2}
            style={[styles.text, styles.value]}
          >
            {value}
          </AppText>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: { width: '33.3%', paddingHorizontal: 2, paddingVertical: 10 },
  text: { fontSize: 16 },
  value: { color: '#333333' },
});
