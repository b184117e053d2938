import { StyleSheet } from 'react-native';

import { GetGlobalCurrency } from '#/core/helpers/GetGlobalCurrency';
import { ProgressIndicator } from '#/ui/buttons/ProgressIndicator';
import { DayField } from '#/ui/dates/DayField';
import { AppTextInput } from '#/ui/fields/AppTextInput';
import { FormFrame } from '#/ui/forms/FormFrame';
import { SaveBar } from '#/ui/forms/SaveBar';
import { LoadFailure } from '#/ui/lists/LoadFailure';
import type { WeightTexts } from '#/ui/weights/useWeightEntry';
import { WeightEntryField } from '#/ui/weights/WeightEntryField';
import { ButcherKitCard } from './ButcherKitCard';
import type { GroupFormProps } from './GroupFormProps';
import { GroupModes } from './GroupModes';
import { type ButcheringOptions, useButchering } from './useButchering';

type ButcheringFormProps = ButcheringOptions &
  GroupFormProps & {
    /** A sheet holds it, unless it is a whole screen. */
    as?: 'screen' | 'sheet';
    question: string;
    /** The totals are entered in pounds and ounces. */
    isPounds: boolean;
  };

/** Records the butchering of a litter's or a cage's kits. */
export function ButcheringForm({
  as = 'sheet',
  title,
  question,
  modes,
  subject,
  isPounds,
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
          <WeightEntryField
            isPounds={isPounds}
            title="Pre - Weight"
            weight={totals.current_weight}
            onChange={(...entry) => enterTotals({ current_weight: enteredTotal(...entry) })}
          />
          <WeightEntryField
            isPounds={isPounds}
            title="Butchered Weight"
            weight={totals.butcher_weight}
            onChange={(...entry) => enterTotals({ butcher_weight: enteredTotal(...entry) })}
          />
          <AppTextInput
            keyboardType="numeric"
            label={`Value(${GetGlobalCurrency()})`}
            value={totals.value}
            onChangeText={(value) => enterTotals({ value })}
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
            isEntered={form.isEntered(kit)}
            isOpenAtFirst={options.isChosen ?? false}
            kit={kit}
            onEnter={(members) => form.enter(kit, members)}
          />
        ))
      )}
    </FormFrame>
  );
}

/** Two fields that were emptied again hold no weight, rather than one of 0 ounces. */
const enteredTotal = (weight: number | string, texts?: WeightTexts) =>
  texts && !texts.pounds && !texts.ounces ? undefined : weight;

const styles = StyleSheet.create({ progress: { marginTop: 40 } });
