import { StyleSheet, View } from 'react-native';

import type { CageCardFields, CageCardTemplate } from '#/api/cages/CageCardTemplate';
import { capitalizeFirstLetter } from '#/core/helpers/capitalizeFirstLetter';
import { SwitchRow } from '#/ui/actions/SwitchRow';
import { tableColumns } from './cardFields';
import { FieldPicker } from './FieldPicker';

type CardTableProps = {
  type: CageCardTemplate['type'];
  fields: CageCardFields;
  options: readonly string[];
  onChange: (place: string, value: string) => void;
};

/** Whether the card has a table, and which columns it has: a litter's card lists the kits in it. */
export function CardTable({ type, fields, options, onChange }: CardTableProps) {
  const isOn = fields.table === 'yes';
  return (
    <>
      <SwitchRow
        isOn={isOn}
        label={`${capitalizeFirstLetter(type)} Table`}
        state={isOn ? 'Yes' : 'No'}
        onToggle={(turnedOn) => onChange('table', turnedOn ? 'yes' : 'no')}
      />
      {isOn && type === 'litter' && (
        <View style={styles.columns}>
          {tableColumns.map((column) => (
            <View key={column} style={styles.column}>
              <FieldPicker
                options={options}
                value={fields[column]}
                onChange={(value) => onChange(column, value)}
              />
            </View>
          ))}
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  columns: { flexDirection: 'row', gap: 12 },
  column: { flex: 1 },
});
