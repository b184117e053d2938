/*
 * Previews a litter card's table by crossing the chosen columns with the sample kits. The columns
 * are worked out once, then each kit looks up its own text for each of them, and TableCell turns
 * that text into an icon or a plain line.
 */
import { StyleSheet, View } from 'react-native';

import type { CageCardFields } from '#/api/cages/CageCardTemplate';
import type { Kit } from '#/api/kits/Kit';
import { AppIcon } from '#/ui/core/AppIcon';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { freeTextOf, isFreeText, tableColumns } from './cardFields';

/** The table of a litter's card, with a row for each kit of the sample litter. */
export function TablePreview({ fields, kits }: { fields: CageCardFields; kits: readonly Kit[] }) {
  // An unset column and a "blank" one both drop out, and the rest share the width: "sex", "blank"
  // and nothing leave one full-width column.
  const columns = tableColumns.flatMap((column) => fields[column] ?? []).filter((value) => value !== 'blank');
  return kits.map((kit, row) => (
    <View key={kit.id} style={[styles.row, row % 2 === 0 && styles.shaded]}>
      {columns.map((value, column) => (
        <View key={column} style={styles.cell}>
          <TableCell text={getTableCellValue(kit, value)} />
        </View>
      ))}
    </View>
  ));
}

function getTableCellValue(kit: Kit, value: string): string {
  // A free text repeats in each row. Other values name a member of the kit: null or a missing
  // member gives an empty text, while 0 stays "0". TableCell needs a string, as it searches the
  // text.
  return isFreeText(value) ? freeTextOf(value) : String((kit as Record<string, unknown>)[value] ?? '');
}

/** The server draws the sexes by the class names of two icons. */
function TableCell({ text }: { text: string }) {
  if (text.includes('fa-mars')) {
    return <AppIcon accessibilityLabel="Buck" color={palette.buck} name="mars" size={16} />;
  }
  if (text.includes('fa-venus')) {
    return <AppIcon accessibilityLabel="Doe" color={palette.doe} name="venus" size={16} />;
  }
  return (
    <AppText numberOfLines={1} style={styles.text}>
      {text}
    </AppText>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', minHeight: 30 },
  shaded: { backgroundColor: palette.ground },
  cell: { flex: 1, alignItems: 'flex-start', justifyContent: 'center', paddingHorizontal: 8 },
  text: { fontSize: 14, color: palette.text },
});
