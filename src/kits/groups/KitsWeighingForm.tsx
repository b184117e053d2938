import { StyleSheet } from 'react-native';

import { unitLabel, type WeightUnit } from '#/core/weights/weightUnits';
import { ProgressIndicator } from '#/ui/buttons/ProgressIndicator';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { DayField } from '#/ui/dates/DayField';
import { AppTextInput } from '#/ui/fields/AppTextInput';
import { FormFrame } from '#/ui/forms/FormFrame';
import { SaveBar } from '#/ui/forms/SaveBar';
import { LoadFailure } from '#/ui/lists/LoadFailure';
import { PlainWeightInput } from '#/ui/weights/PlainWeightInput';
import { useWeightEntry } from '#/ui/weights/useWeightEntry';
import { WeightInput } from '#/ui/weights/WeightInput';
import type { GroupFormProps } from './GroupFormProps';
import { GroupModes } from './GroupModes';
import { KitEntryCard } from './KitEntryCard';
import { numberIn } from './numberIn';
import { type KitsWeighingOptions, useKitsWeighing } from './useKitsWeighing';
import type { TypedWeight } from './weighedKits';

type KitsWeighingFormProps = KitsWeighingOptions &
  GroupFormProps & {
    /** The names of the fields for all kits together. */
    labels: { total: string; count: string; average: string };
  };

/** What a sheet holds to weigh the kits of a litter or a cage. */
export function KitsWeighingForm(props: KitsWeighingFormProps) {
  const { title, modes, subject, labels, isLoading, onRetry, closeModal, ...options } = props;
  const form = useKitsWeighing(options);
  const { kits } = form;
  const isNoneWeighed = kits.every(({ weight }) => !weight);
  return (
    <FormFrame
      as="sheet"
      closing="Cancel"
      foot={kits.length > 0 && <SaveBar isSaving={form.isSaving} onPress={form.save} />}
      title={title}
      onClose={closeModal}
    >
      <GroupModes
        isTogether={form.isTogether}
        modes={modes}
        question="How would you like to weight your kits?"
        onChange={form.setTogether}
      />
      {subject}
      <DayField day={form.date} title="Date" onChange={form.setDate} />
      {isLoading ? (
        <ProgressIndicator style={styles.progress} />
      ) : onRetry ? (
        <LoadFailure what="The kits" onRetry={onRetry} />
      ) : form.isTogether ? (
        <>
          {form.poundsInput ? (
            <>
              <AppText style={styles.caption}>{labels.total}</AppText>
              <WeightInput {...form.poundsInput} />
            </>
          ) : (
            <PlainWeightInput
              label={labels.total}
              unit={form.totalUnit}
              value={form.total}
              onChangeText={form.setTotal}
            />
          )}
          <AppTextInput disabled label={labels.count} value={String(form.count)} />
          <AppTextInput
            disabled
            label={labels.average}
            unit={unitLabel(form.totalUnit)}
            value={form.average}
          />
        </>
      ) : (
        kits.map((kit) => {
          const unit = form.unitFor(kit);
          return (
            <KitEntryCard
              key={kit.id}
              isWide={unit === 'Pound/Ounces'}
              kit={kit}
              number={numberIn(kits, kit)}
              showsWeight={!isNoneWeighed}
            >
              <KitWeightField
                typed={form.entryOf(kit)?.typed}
                unit={unit}
                onEnter={(typed) => form.enter(kit, typed)}
              />
            </KitEntryCard>
          );
        })
      )}
    </FormFrame>
  );
}

type KitWeightFieldProps = {
  unit: WeightUnit;
  typed?: TypedWeight['typed'];
  onEnter: (typed: TypedWeight['typed']) => void;
};

function KitWeightField({ unit, typed, onEnter }: KitWeightFieldProps) {
  const start = typeof typed === 'object' ? typed : undefined;
  const { input } = useWeightEntry({ start, onChange: (_, texts) => onEnter(texts) });
  if (unit === 'Pound/Ounces') return <WeightInput bordeView {...input} />;
  return (
    <PlainWeightInput
      bordeView
      unit={unit}
      value={typeof typed === 'string' ? typed : ''}
      onChangeText={onEnter}
    />
  );
}

const styles = StyleSheet.create({
  progress: { marginTop: 40 },
  caption: { marginTop: 16, fontSize: 13, color: palette.muted },
});
