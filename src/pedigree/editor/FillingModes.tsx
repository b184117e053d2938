import { StyleSheet, View } from 'react-native';

import { HelperText } from '#/core/enums/HelperText';
import { TickBox } from '#/ui/actions/TickBox';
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
          <TickBox
            isRound
            isTicked={isImporting === chosen}
            label={title}
            role="radio"
            style={styles.choice}
            onToggle={() => onChange(isImporting)}
          />
          <FieldHelp grabBar text={text} title={about} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  group: { marginTop: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  choice: { flex: 1 },
});
