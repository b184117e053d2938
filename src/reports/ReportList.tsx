/*
 * Lists the reports as rows to press, under a heading. One table gives the rows, their order and,
 * where it differs from the type, their wording. Pressing a row hands its type to `onOpen`, and
 * the caller decides what opens.
 */
import { StyleSheet, View } from 'react-native';

import { ReportTypes } from '#/core/enums/statistics';
import { ChevronIcon } from '#/images/icons/ChevronIcon';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { TouchArea } from '#/ui/core/TouchArea';

import { ReportBadge } from './ReportBadge';

/**
 * The rows from top to bottom. Without a label the type's own value is the text on screen, so
 * changing that value in the enum rewords the row. A type may stand here once only, since it is
 * also the row's key.
 */
const reports: [type: ReportTypes, label?: string][] = [
  [ReportTypes.Production],
  [ReportTypes.GestationDays],
  [ReportTypes.DoeMisses],
  [ReportTypes.BuckMisses],
  [ReportTypes.LitterSize],
  [ReportTypes.DoeCosts, 'Doe Cost'],
  [ReportTypes.SurvivalRates],
  [ReportTypes.LiveAndDiedKits, 'Live & Died Kits'],
  [ReportTypes.KitWeight],
  [ReportTypes.GrowthRate],
  [ReportTypes.CauseOfDeath],
  [ReportTypes.MeatProduced],
  [ReportTypes.ButcherAge],
  [ReportTypes.BreederMortality],
  [ReportTypes.KitMortality],
  [ReportTypes.InactiveBreeders],
];

/** Every report that there is. */
export function ReportList({ onOpen }: { onOpen: (type: ReportTypes) => void }) {
  // The line between two rows is the top border of the lower one, so the first row, at index 0,
  // has none.
  return (
    <View>
      <View accessible role="heading">
        <AppText fontType={ThemeConstants.SF_PRO_DISPLAY_BOLD} style={styles.title}>
          Reports
        </AppText>
      </View>
      <View style={styles.list}>
        {reports.map(([type, label = type], index) => (
          <TouchArea key={type} style={[styles.row, index > 0 && styles.parted]} onPress={() => onOpen(type)}>
            <ReportBadge iconSize={20} size={36} type={type} />
            <AppText fontType={ThemeConstants.SF_PRO_DISPLAY} numberOfLines={1} style={styles.label}>
              {label}
            </AppText>
            <ChevronIcon direction="right" />
          </TouchArea>
        ))}
      </View>
    </View>
  );
}

/**
 * `label` fills the width left over, which holds the chevron at the row's end.
 */
const styles = StyleSheet.create({
  title: { marginBottom: 8, fontSize: 20, color: palette.text },
  list: { paddingHorizontal: 14, borderRadius: 8, backgroundColor: palette.white },
  row: { flexDirection: 'row', alignItems: 'center', gap: 14, minHeight: 54 },
  parted: { borderTopWidth: 1, borderTopColor: palette.ground },
  label: { flex: 1, fontSize: 16, color: palette.text },
});
