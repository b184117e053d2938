import { StyleSheet } from 'react-native';

import { GetGlobalCurrency } from '#/core/helpers/GetGlobalCurrency';
import { ProgressIndicator } from '#/ui/buttons/ProgressIndicator';
import { DayField } from '#/ui/dates/DayField';
import { AppTextInput } from '#/ui/fields/AppTextInput';
import { FormFrame } from '#/ui/forms/FormFrame';
import { SaveBar } from '#/ui/forms/SaveBar';
import { LoadFailure } from '#/ui/lists/LoadFailure';
import type { WeightUnit } from '#/core/weights/weightUnits';
import { ButcherKitCard } from './ButcherKitCard';
import { type EnteredWeight, EnteredWeightField } from './EnteredWeightField';
import type { GroupFormProps } from './GroupFormProps';
import { GroupModes } from './GroupModes';
import { numberIn } from './numberIn';
import { type ButcheringOptions, useButchering } from './useButchering';

type ButcheringFormProps = ButcheringOptions &
  GroupFormProps & {
    /** A sheet holds it, unless it is a whole screen. */
    as?: 'screen' | 'sheet';
    question: string;
    /** In which all together are weighed. Each kit has its own. */
    unit: WeightUnit;
  };

/** Records the butchering of a litter's or a cage's kits. */
export function ButcheringForm({
  as = 'sheet',
  title,
  question,
  modes,
  subject,
  unit,
  isLoading,
  onRetry,
  closeModal,
  ...options
}: ButcheringFormProps) {
  const form = useButchering(options);
  const { totals, enterTotals } = form;
  return (
    <FormFrame
      as={as}
      closing={as === 'sheet' ? 'Cancel' : 'Back'}
      foot={<SaveBar isDisabled={!form.canSave} isSaving={form.isSaving} onPress={form.save} />}
      title={title}
      onClose={closeModal}
    >
      <GroupModes
        isTogether={form.isTogether}
        modes={modes}
        question={question}
        onChange={form.setTogether}
      />
      {subject}
      {form.isTogether ? (
        <>
          <EnteredWeightField
            entered={totals.current_weight}
            title="Pre - Weight"
            unit={unit}
            onEnter={(weight) => enterTotals({ current_weight: orNone(weight) })}
          />
          <EnteredWeightField
            entered={totals.butcher_weight}
            title="Butchered Weight"
            unit={unit}
            onEnter={(weight) => enterTotals({ butcher_weight: orNone(weight) })}
          />
          <AppTextInput
            keyboardType="numeric"
            label={`Value(${GetGlobalCurrency()})`}
            value={totals.butcher_value ?? ''}
            onChangeText={(value) => enterTotals({ butcher_value: value })}
          />
          <DayField day={form.date} title="Date" onChange={form.setDate} />
        </>
      ) : isLoading ? (
        <ProgressIndicator style={styles.progress} />
      ) : onRetry ? (
        <LoadFailure what="The kits" onRetry={onRetry} />
      ) : (
        form.kits.map((kit) => (
          <ButcherKitCard
            key={kit.id}
            entry={form.entryOf(kit)}
            isOpenAtFirst={options.isChosen ?? false}
            kit={kit}
            number={numberIn(form.kits, kit)}
            onEnter={(members) => form.enter(kit, members)}
          />
        ))
      )}
    </FormFrame>
  );
}

/** Two fields that were emptied again hold no weight, rather than one of 0 ounces. */
const orNone = (weight: EnteredWeight) =>
  weight.texts && !weight.texts.pounds && !weight.texts.ounces ? undefined : weight;

const styles = StyleSheet.create({ progress: { marginTop: 40 } });
