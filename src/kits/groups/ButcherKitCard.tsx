import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ButcheredKit } from '#/api/kits/kitGroups';
import { GetGlobalCurrency } from '#/core/helpers/GetGlobalCurrency';
import { ChevronIcon } from '#/images/icons/ChevronIcon';
import { isInPounds } from '#/kits/weighings';
import { AppIcon } from '#/ui/core/AppIcon';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { TouchArea } from '#/ui/core/TouchArea';
import { AppTextInput } from '#/ui/fields/AppTextInput';
import { AnimalPhoto } from '#/ui/photos/AnimalPhoto';
import { WeightEntryField } from '#/ui/weights/WeightEntryField';
import type { ButcheringEntry } from './useButchering';

type ButcherKitCardProps = {
  kit: ButcheredKit;
  /** Something was entered, so the kit will be butchered. */
  isEntered: boolean;
  isOpenAtFirst: boolean;
  onEnter: (members: ButcheringEntry) => void;
};

const rings = { doe: palette.doe, buck: palette.buck, unknown: '#b3bbc9' };

/** A kit that can be butchered. Touched, it opens to what there is to enter about it. */
export function ButcherKitCard({ kit, isEntered, isOpenAtFirst, onEnter }: ButcherKitCardProps) {
  const [isOpen, setOpen] = useState(isOpenAtFirst);
  const name = kit.given_id || '--';
  const isPounds = isInPounds(kit);
  return (
    <View accessibilityLabel={`Kit ${name}`} role="group" style={[styles.card, isOpen && styles.open]}>
      <TouchArea
        accessibilityLabel={isEntered ? `${name}, will be butchered` : name}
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
        {isEntered && <AppIcon color={palette.primary} name="check" size={16} />}
        <ChevronIcon direction={isOpen ? 'up' : 'down'} />
      </TouchArea>
      {isOpen && (
        <View style={styles.fields}>
          <AppTextInput label="Color" value={kit.color ?? ''} onChangeText={(color) => onEnter({ color })} />
          <WeightEntryField
            isPounds={isPounds}
            title="Pre - Weight"
            weight={kit.current_weight ?? (isPounds ? 0 : '')}
            onChange={(weight, texts) =>
              onEnter({
                current_weight: weight,
                ...(texts && { lbsValueCurrentWeight: texts.pounds, ozValueCurrentWeight: texts.ounces }),
              })
            }
          />
          <WeightEntryField
            isPounds={isPounds}
            title="Butchered Weight"
            weight={kit.butcher_weight ?? (isPounds ? 0 : '')}
            onChange={(weight, texts) =>
              onEnter({
                butcher_weight: weight,
                ...(texts && { lbsValueButcherWeight: texts.pounds, ozValueButcherWeight: texts.ounces }),
              })
            }
          />
          <AppTextInput
            selectTextOnFocus
            keyboardType="numeric"
            label={`Value(${GetGlobalCurrency()})`}
            value={isEntered ? String(kit.butcher_value ?? '') : String(kit.butcher_value || '0')}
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
  open: { backgroundColor: '#f4f4f4' },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 62, paddingHorizontal: 12 },
  ring: { padding: 1, borderWidth: 2, borderRadius: 24 },
  name: { flex: 1, fontSize: 16, color: palette.text },
  fields: { paddingHorizontal: 12, paddingBottom: 16 },
});
