import { StyleSheet, View } from 'react-native';

import { LedgerSorting } from '#/core/enums/listChoices';
import { AppIcon } from '#/ui/core/AppIcon';
import { palette } from '#/ui/core/palette';
import { TouchArea } from '#/ui/core/TouchArea';
import { DateRangePicker } from '#/ui/dates/DateRangePicker';
import { ListToolbar } from '#/ui/lists/ListToolbar';
import type { useLedgerList } from './useLedgerList';

type LedgerBandProps = { ledger: ReturnType<typeof useLedgerList>; onFilter: () => void };

/** What narrows and orders a ledger. With a period chosen it takes two lines on a phone. */
export function LedgerBand({ ledger, onFilter }: LedgerBandProps) {
  const { from, to, sorting, hasRange, show } = ledger;
  return (
    <View style={styles.band}>
      <View style={styles.period}>
        <DateRangePicker
          fromDate={from}
          title="Ledger"
          toDate={to}
          onChange={(first, last) => show({ from: first, to: last })}
        />
        {hasRange && (
          <TouchArea
            accessibilityLabel="Clear dates"
            style={styles.cross}
            onPress={() => show({ from: '', to: '' })}
          >
            <AppIcon color={palette.faint} name="times" size={15} />
          </TouchArea>
        )}
      </View>
      <View style={styles.links}>
        <ListToolbar
          sort={{
            items: LedgerSorting.Types,
            selectedItem: sorting,
            onChange: (label) => show({ sorting: label }),
          }}
          onFilter={onFilter}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  band: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', paddingLeft: 14 },
  period: { flexDirection: 'row', alignItems: 'center', minHeight: 44 },
  cross: { alignItems: 'center', justifyContent: 'center', width: 44, height: 44 },
  links: { marginLeft: 'auto' },
});
