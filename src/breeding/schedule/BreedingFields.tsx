import { StyleSheet, View } from 'react-native';

import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { DayField } from '#/ui/dates/DayField';
import { RadioRows } from '#/ui/fields/RadioRows';
import type { AppNavigation } from '#/ui/navigation/AppNavigation';
import { ChainField } from '#/breeding/chains/ChainField';
import { ParentField } from '#/breeding/pickers/ParentField';
import type { BreedingForm } from './useBreeding';

const stages = [
  { value: true, title: 'Schedule future breeding' },
  { value: false, title: 'Breeding has already occurred' },
];

type BreedingFieldsProps = {
  form: BreedingForm;
  /** The does are given, and several. */
  hasSeveralDoes?: boolean;
  /** On a screen, the parents are picked on another one. */
  navigation?: AppNavigation;
};

/** The fields of a breeding, in a sheet or on a screen. */
export function BreedingFields({ form, hasSeveralDoes = false, navigation }: BreedingFieldsProps) {
  const { entry, change } = form;
  return (
    <>
      <ParentField
        isMissing={form.isBuckMissing}
        navigation={navigation}
        parent={entry.buck}
        sex="buck"
        onChoose={(buck) => change({ buck })}
      />
      {hasSeveralDoes ? (
        <View style={styles.does}>
          <AppText style={styles.caption}>Doe</AppText>
          {entry.does.map(({ id, name }) => (
            <AppText key={id} numberOfLines={1} style={styles.doe}>
              {name}
            </AppText>
          ))}
        </View>
      ) : (
        <ParentField
          isMissing={form.isDoeMissing}
          navigation={navigation}
          parent={entry.does[0]}
          sex="doe"
          onChoose={(doe) => change({ does: [doe] })}
        />
      )}
      <RadioRows
        hidesLabel
        label="Stage of the breeding"
        options={stages}
        value={entry.isFuture}
        onChange={(isFuture) => change({ isFuture })}
      />
      <DayField
        day={entry.date}
        title={entry.isFuture ? 'Expected Breed Date' : 'Breed Date'}
        onChange={(date) => change({ date })}
      />
      {!entry.isFuture && (
        <ChainField
          chain={entry.chain}
          chains={form.chains}
          start={entry.date}
          onChange={(chain) => change({ chain })}
          onRetry={form.retryChains}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  does: {
    marginTop: 12,
    paddingBottom: 8,
    borderBottomWidth: 1,
    borderBottomColor: palette.line,
  },
  caption: { fontSize: 12, color: palette.muted },
  doe: { marginTop: 6, fontSize: 16, color: palette.text },
});
