import { StyleSheet, View } from 'react-native';

import { AppTextInput, type AppTextInputProps } from '#/ui/fields/AppTextInput';

export type WeightUnit = 'lbs' | 'oz';

type WeightInputProps = Pick<
  AppTextInputProps,
  | 'bordeView'
  | 'style'
  | 'titleColor'
  | 'disabled'
  | 'theme'
  | 'autoFocus'
  | 'selectTextOnFocus'
  | 'isUntouched'
> & {
  lbsValue?: string | number | null;
  ozValue?: string | number | null;
  onChangeText: (text: string, unit: WeightUnit) => void;
  /** The user leaves the field of the pounds, whose decimals then become ounces. */
  onBlur: () => void;
};

/** Pounds and ounces side by side. `useWeightEntry` gives it its texts. */
export function WeightInput({
  lbsValue,
  ozValue,
  onChangeText,
  onBlur,
  autoFocus,
  ...look
}: WeightInputProps) {
  return (
    <View style={styles.row}>
      <View style={styles.field}>
        <AppTextInput
          {...look}
          autoFocus={autoFocus}
          keyboardType="numeric"
          label="Pounds (lbs)"
          value={String(lbsValue ?? '')}
          onBlur={() => onBlur()}
          onChangeText={(text) => onChangeText(text.trim(), 'lbs')}
        />
      </View>
      <View style={[styles.field, styles.ounces]}>
        <AppTextInput
          {...look}
          keyboardType="numeric"
          label="Ounces (oz)"
          value={String(ozValue ?? '')}
          onChangeText={(text) => onChangeText(text.trim(), 'oz')}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  field: { flex: 0.8 },
  ounces: { alignSelf: 'flex-end' },
});
