import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { toPoundsAndOunces } from '#/core/weights/ounces';
import { readWeight } from '#/core/weights/readWeight';
import type { WeightUnit } from '#/core/weights/weightUnits';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { PlainWeightInput } from './PlainWeightInput';
import { useWeightEntry, type WeightTexts } from './useWeightEntry';
import { WeightInput } from './WeightInput';

type EnteredWeight = number | string | null | undefined;

type WeightEntryFieldProps = {
  title: string;
  /** Some forms colour their labels by sex. */
  titleColor?: string;
  /** "Pound/Ounces" are held in ounces, and entered in two fields. */
  unit: WeightUnit;
  /** Without one the fields are empty. */
  weight: EnteredWeight;
  /** The user hasn't changed the stored weight, and the server may still send a newer one. */
  isUntouched?: boolean;
  /**
   * For pounds and ounces it gets the total in ounces, NaN if a field holds no number, and both texts. For other
   * units it gets the typed text.
   */
  onChange: (weight: number | string, texts?: WeightTexts) => void;
};

/** One weight, in two fields for pounds and ounces and in one for any other unit. */
export function WeightEntryField({
  title,
  titleColor,
  unit,
  weight,
  isUntouched,
  onChange,
}: WeightEntryFieldProps) {
  const known = useRef(weight);
  const { input, setTexts } = useWeightEntry({
    start: textsOf(weight),
    splitsWhileTyping: true,
    onChange(ounces, texts) {
      known.current = ounces;
      onChange(ounces, texts);
      // Sixteen ounces are a pound.
      if (Number(texts.ounces) >= 16) setTexts(textsOf(ounces));
    },
  });
  // The server may know a newer weight than the copy with which the field began.
  useEffect(() => {
    if ((readWeight(weight) || 0) === (readWeight(known.current) || 0)) return;
    known.current = weight;
    setTexts(textsOf(weight));
  }, [weight, setTexts]);
  if (unit !== 'Pound/Ounces') {
    return (
      <PlainWeightInput
        selectTextOnFocus
        isUntouched={isUntouched}
        label={title}
        labelStyle={titleColor && { color: titleColor }}
        unit={unit}
        value={String(weight ?? '')}
        onChangeText={(text) => onChange(text)}
      />
    );
  }
  return (
    <View accessibilityLabel={title} role="group" style={styles.pair}>
      <AppText
        fontType={ThemeConstants.SF_PRO_DISPLAY_SEMIBOLD}
        style={[styles.title, titleColor && { color: titleColor }]}
      >
        {title}
      </AppText>
      <WeightInput {...input} selectTextOnFocus isUntouched={isUntouched} />
    </View>
  );
}

function textsOf(weight: EnteredWeight): WeightTexts {
  if (weight === null || weight === undefined) return { pounds: '', ounces: '' };
  const { pounds, ounces } = toPoundsAndOunces(weight);
  return { pounds: String(pounds), ounces: ounces ? String(ounces) : '' };
}

const styles = StyleSheet.create({
  pair: { marginTop: 14 },
  title: { fontSize: 15, color: palette.text },
});
