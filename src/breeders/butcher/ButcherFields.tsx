import { StyleSheet, View } from 'react-native';

import type { Breeder } from '#/api/breeders/Breeder';
import { dayAt, midnight } from '#/core/dates/Day';
import { GetGlobalCurrency } from '#/core/helpers/GetGlobalCurrency';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { DatePicker } from '#/ui/dates/DatePicker';
import { DayField } from '#/ui/dates/DayField';
import { AppTextInput } from '#/ui/fields/AppTextInput';
import { AnimalPhoto } from '#/ui/photos/AnimalPhoto';
import { PlainWeightInput } from '#/ui/weights/PlainWeightInput';
import { WeightInput } from '#/ui/weights/WeightInput';
import type { useButcherEntry } from './useButcherEntry';

type ButcherEntry = ReturnType<typeof useButcherEntry>;

type ButcherFieldsProps = { as: 'screen' | 'sheet'; breeder: Breeder; entry: ButcherEntry };

/** The breeder that is butchered, and what there is to enter about it. */
export function ButcherFields({ as, breeder, entry }: ButcherFieldsProps) {
  const { date, setDate, value, setValue, unit } = entry;
  return (
    <>
      {as === 'screen' ? (
        <DatePicker date={midnight(date)} title="Date" onChange={(day) => setDate(dayAt(day))} />
      ) : (
        <DayField day={date} title="Date" onChange={setDate} />
      )}
      <View style={[styles.card, { backgroundColor: colorOf(breeder) }]}>
        <AnimalPhoto image={breeder.image} size={56} />
        <View style={styles.names}>
          <AppText fontType={ThemeConstants.HELVETICA_BOLD} numberOfLines={2} style={styles.name}>
            {breeder.name || '--'}
          </AppText>
          <AppText numberOfLines={1} style={styles.color}>
            {breeder.color || '--'}
          </AppText>
        </View>
      </View>
      <Weighing title="Pre-butcher Weight" unit={unit} weighing={entry.before} />
      <Weighing title="Butchered Weight" unit={unit} weighing={entry.after} />
      <View style={styles.value}>
        <AppTextInput
          keyboardType="numeric"
          label={`Value(${GetGlobalCurrency()})`}
          value={value}
          onChangeText={setValue}
        />
      </View>
    </>
  );
}

type WeighingProps = { title: string; unit: ButcherEntry['unit']; weighing: ButcherEntry['before'] };

function Weighing({ title, unit, weighing }: WeighingProps) {
  const { weight, setWeight, weightInput } = weighing;
  return (
    <View accessibilityLabel={title} role="group" style={styles.weighing}>
      <AppText fontType={ThemeConstants.HELVETICA_BOLD} style={styles.title}>
        {title}
      </AppText>
      {unit === 'Pound/Ounces' ? (
        <WeightInput {...weightInput} />
      ) : (
        <PlainWeightInput unit={unit} value={String(weight)} onChangeText={setWeight} />
      )}
    </View>
  );
}

function colorOf({ sex }: Breeder): string {
  if (sex === 'doe') return palette.doe;
  return sex === 'buck' ? palette.buck : palette.unsexed;
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    marginTop: 20,
    padding: 14,
    borderRadius: 8,
  },
  names: { flex: 1 },
  name: { fontSize: 18, color: palette.white },
  color: { marginTop: 2, fontSize: 14, color: palette.white },
  weighing: { marginTop: 24 },
  title: { fontSize: 15, color: palette.text },
  value: { marginTop: 20 },
});
