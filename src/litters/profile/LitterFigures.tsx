/*
 * Shows six figures of a litter in two rows of three equal boxes. Most come straight from the
 * litter record, while the survivors are worked out here. The box for the dead can also carry a
 * button through which the caller opens the list of dead kits.
 */
import { StyleSheet, View } from 'react-native';

import type { Litter } from '#/api/litters/Litter';
import { UnitText } from '#/ui/cards/UnitText';
import { AppIcon } from '#/ui/core/AppIcon';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { TouchArea } from '#/ui/core/TouchArea';

type LitterFiguresProps = { litter: Litter; onOpenDied: () => void };

/** How the litter does as a whole. */
export function LitterFigures({ litter, onOpenDied }: LitterFiguresProps) {
  // The two counts go through `Number` before the subtraction, and a missing one counts as 0: 8
  // kits with 2 dead give "6". The result is made a text on purpose, since the text "0" is truthy
  // and is shown, where the number 0 would turn into "--".
  const { survival_rate, kits_died, kits_amount } = litter;
  return (
    <View style={styles.figures}>
      <View style={styles.row}>
        <Figure caption="AGE" text={litter.age} />
        <Figure caption="TOTAL WEIGHT" text={litter.total_weight_slug} />
        <Figure caption="AVERAGE WEIGHT" text={litter.average_weight_slug} />
      </View>
      <View style={styles.row}>
        <Figure caption="SURVIVAL RATE" text={survival_rate && `${survival_rate}%`} unitSize={18} />
        <Figure caption="DIED" text={kits_died} onOpen={kits_died ? onOpenDied : undefined} />
        <Figure caption="SURVIVED" text={String(Number(kits_amount ?? 0) - Number(kits_died ?? 0))} />
      </View>
    </View>
  );
}

type FigureProps = {
  caption: string;
  /** An empty text and 0 show as "--". */
  text: string | number | null | undefined;
  /**
   * Size of the unit beside a number of size 18. The survival rate passes 18 as well, so its per
   * cent sign isn't set smaller.
   */
  unitSize?: number;
  onOpen?: () => void;
};

/**
 * Without `onOpen` there is no button, which is how a litter with 0 dead kits offers nothing to
 * open.
 */
function Figure({ caption, text, unitSize = 12, onOpen }: FigureProps) {
  return (
    <View accessibilityLabel={caption} role="group" style={styles.box}>
      <AppText fontType={ThemeConstants.SF_PRO_DISPLAY_SEMIBOLD} numberOfLines={1} style={styles.caption}>
        {caption}
      </AppText>
      <UnitText size={18} text={text ? String(text).toLowerCase() : null} unitSize={unitSize} />
      {onOpen && (
        <TouchArea accessibilityLabel="Show the dead kits" style={styles.open} onPress={onOpen}>
          <AppIcon color={palette.accent} name="external-link-alt" size={14} />
        </TouchArea>
      )}
    </View>
  );
}

/**
 * `open` lies over the top right corner of its box: a touch area of 44 by 44 around an icon of
 * only 14.
 */
const styles = StyleSheet.create({
  figures: {
    gap: 8,
    marginBottom: 12,
    paddingHorizontal: 10,
    paddingBottom: 12,
    borderBottomWidth: 1,
    borderBottomColor: palette.line,
  },
  row: { flexDirection: 'row', gap: 8 },
  box: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    minHeight: 66,
    paddingHorizontal: 1,
    borderRadius: 8,
    backgroundColor: palette.white,
  },
  caption: { fontSize: 10, color: palette.muted },
  open: { position: 'absolute', top: 0, right: 0, alignItems: 'flex-end', width: 44, height: 44, padding: 7 },
});
