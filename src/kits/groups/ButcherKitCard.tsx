import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Kit } from '#/api/kits/Kit';
import { GetGlobalCurrency } from '#/core/helpers/GetGlobalCurrency';
import { ChevronIcon } from '#/images/icons/ChevronIcon';
import { isInPounds, kitUnit } from '#/kits/weighings';
import { AppIcon } from '#/ui/core/AppIcon';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { TouchArea } from '#/ui/core/TouchArea';
import { AppTextInput } from '#/ui/fields/AppTextInput';
import { AnimalPhoto } from '#/ui/photos/AnimalPhoto';
import { EnteredWeightField } from './EnteredWeightField';
import type { ButcheringEntry } from './useButchering';

type ButcherKitCardProps = {
  kit: Kit;
  /** What tells it from the others. */
  number: string;
  /** Once something was entered, the kit will be butchered. */
  entry?: ButcheringEntry;
  isOpenAtFirst: boolean;
  onEnter: (members: ButcheringEntry) => void;
};

const rings = { doe: palette.doe, buck: palette.buck, unknown: '#b3bbc9' };

/** A kit that can be butchered. Touched, it opens to what there is to enter about it. */
export function ButcherKitCard({ kit, number, entry, isOpenAtFirst, onEnter }: ButcherKitCardProps) {
  const [isOpen, setOpen] = useState(isOpenAtFirst);
  const name = number || '--';
  const noWeight = isInPounds(kit) ? 0 : '';
  return (
    <View accessibilityLabel={`Kit ${name}`} role="group" style={[styles.card, isOpen && styles.open]}>
      <TouchArea
        accessibilityLabel={entry ? `${name}, will be butchered` : name}
        aria-expanded={isOpen}
        style={styles.heading}
        onPress={() => setOpen(!isOpen)}
      >
        <View style={[styles.ring, { borderColor: rings[kit.sex || 'unknown'] }]}>
          <AnimalPhoto image={kit.image} size={40} />
        </View>
        <AppText fontType={ThemeConstants.SF_PRO_DISPLAY_SEMIBOLD} numberOfLines={1} style={styles.name}>
          {name}
        </AppText>
        {entry && <AppIcon color={palette.primary} name="check" size={16} />}
        <ChevronIcon direction={isOpen ? 'up' : 'down'} />
      </TouchArea>
      {isOpen && (
        <View style={styles.fields}>
          <AppTextInput
            isUntouched={entry?.color === undefined}
            label="Color"
            value={entry?.color ?? kit.color ?? ''}
            onChangeText={(color) => onEnter({ color })}
          />
          <EnteredWeightField
            entered={entry?.current_weight}
            known={kit.current_weight ?? noWeight}
            title="Pre - Weight"
            unit={kitUnit(kit)}
            onEnter={(weight) => onEnter({ current_weight: weight })}
          />
          <EnteredWeightField
            entered={entry?.butcher_weight}
            known={kit.butcher_weight ?? noWeight}
            title="Butchered Weight"
            unit={kitUnit(kit)}
            onEnter={(weight) => onEnter({ butcher_weight: weight })}
          />
          <AppTextInput
            selectTextOnFocus
            isUntouched={entry?.butcher_value === undefined}
            keyboardType="numeric"
            label={`Value(${GetGlobalCurrency()})`}
            value={String(entry?.butcher_value ?? (kit.butcher_value || (entry ? '' : '0')))}
            onChangeText={(value) => onEnter({ butcher_value: value.trim() })}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    marginTop: 10,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: palette.line,
    overflow: 'hidden',
  },
  open: { backgroundColor: '#ecebeb' },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 62, paddingHorizontal: 12 },
  ring: { padding: 1, borderWidth: 2, borderRadius: 24 },
  name: { flex: 1, fontSize: 16, color: palette.text },
  fields: { paddingHorizontal: 12, paddingBottom: 16 },
});
