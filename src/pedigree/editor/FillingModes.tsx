import { StyleSheet, View } from 'react-native';

import { HelperText } from '#/core/enums/HelperText';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { TouchArea } from '#/ui/core/TouchArea';
import { CheckCircle } from '#/ui/lists/CheckCircle';
import { FieldHelp } from '#/ui/sheets/FieldHelp';

const modes = [
  {
    isImporting: true,
    title: 'Import data from existing breeder',
    about: 'Import Data Existing',
    text: HelperText.importDataExting,
  },
  {
    isImporting: false,
    title: 'Update card manually',
    about: 'Update Card Manually',
    text: HelperText.importDataManually,
  },
];

type FillingModesProps = { isImporting: boolean; onChange: (isImporting: boolean) => void };

/** An ancestor is one of the rabbitry's own breeders, or described by hand. */
export function FillingModes({ isImporting: chosen, onChange }: FillingModesProps) {
  return (
    <View accessibilityLabel="How to fill the card" role="radiogroup" style={styles.group}>
      {modes.map(({ isImporting, title, about, text }) => (
        <View key={title} style={styles.row}>
          <TouchArea
            aria-checked={isImporting === chosen}
            role="radio"
            style={styles.choice}
            onPress={() => onChange(isImporting)}
          >
            <CheckCircle checked={isImporting === chosen} />
            <AppText style={styles.title}>{title}</AppText>
          </TouchArea>
          <FieldHelp grabBar text={text} title={about} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  group: { marginTop: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  choice: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 46 },
  title: { flex: 1, fontSize: 16, color: palette.text },
});
