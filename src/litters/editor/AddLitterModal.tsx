import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';

import { setReview } from '#/api/LocalCache';
import { ChainField } from '#/breeding/chains/ChainField';
import { BreederPlanPickerModal } from '#/breeding/pickers/BreederPlanPickerModal';
import { MissedButton } from '#/breeding/schedule/MissedButton';
import { AppAlert } from '#/core/alerts';
import { HelperText } from '#/core/enums/HelperText';
import { AppEventBus, EventSubscription } from '#/core/events';
import { useIsUnmounted } from '#/core/hooks/useIsUnmounted';
import { reloadSchedule } from '#/core/reloadSchedule';
import { TickBox } from '#/ui/actions/TickBox';
import { PickerButton } from '#/ui/buttons/PickerButton';
import { YesNoDialog } from '#/ui/dialogs/YesNoDialog';
import { BreedField } from '#/ui/fields/BreedField';
import { RadioRows } from '#/ui/fields/RadioRows';
import { RecordTextFields } from '#/ui/fields/RecordTextFields';
import { FormFrame } from '#/ui/forms/FormFrame';
import type { AppNavigation } from '#/ui/navigation/AppNavigation';
import { BottomSheet } from '#/ui/sheets/BottomSheet';
import { LitterDays } from './LitterDays';
import { ParentFields } from './ParentFields';
import { useNewLitter } from './useNewLitter';

type AddLitterModalProps = {
  navigation: AppNavigation;
  /** The list that shows the new litter is asked again, on the tab that holds it. */
  loadLitters: (status: string) => void;
  closeModal: () => void;
  /** A screen has its own way back, in place of a sheet's "Cancel". */
  as?: 'screen' | 'sheet';
};

/** What a sheet holds to record a birth, or that none will come of a breeding. */
export function AddLitterModal({ navigation, loadLitters, closeModal, as = 'sheet' }: AddLitterModalProps) {
  const [isAsking, setAsking] = useState(false);
  const wantsBreeding = useRef(false);
  const isLeft = useIsUnmounted();
  // Nobody is there to answer if the user has left the form while it was saved.
  const conclude = () => (isLeft.current ? finish() : setAsking(true));
  const form = useNewLitter(conclude);
  const { litter, change, errors } = form;
  const { isPlanned } = litter;
  const [isChoosingPlan, setChoosingPlan] = useState(false);
  const closePlans = () => setChoosingPlan(false);
  const doe = isPlanned ? litter.plannedDoe : litter.doe;

  function answer(isWanted: boolean) {
    wantsBreeding.current = isWanted;
    setAsking(false);
  }

  function finish() {
    loadLitters('Active');
    AppEventBus.publish(EventSubscription.RefreshLitters, { type: 'Active' });
    AppEventBus.publish(EventSubscription.RefreshDashboard);
    reloadSchedule();
    closeModal();
    setReview('litter');
    if (wantsBreeding.current) navigation.navigate('ScheduleBreed', doe ? { doe } : {});
  }

  return (
    <FormFrame
      savesBelow
      as={as}
      closing={as === 'sheet' ? 'Cancel' : 'Back'}
      save={{ isSaving: form.isSaving, onPress: form.save }}
      title="Add New Litter"
      onClose={closeModal}
    >
      <RadioRows
        hidesLabel
        label="Parents"
        options={[
          { value: false, title: 'Select Buck and Doe manually' },
          { value: true, title: 'Choose an existing breeding pair' },
        ]}
        value={isPlanned}
        onChange={form.setPlanned}
      />
      {isPlanned ? (
        <PickerButton
          infoview
          errorMessage={errors.plan}
          helperText={HelperText.RecordBirthBreeders}
          isError={Boolean(errors.plan)}
          title="Breeders"
          value={litter.plan?.searchName}
          onPress={() => setChoosingPlan(true)}
        />
      ) : (
        <ParentFields errors={errors} parents={litter} onChoose={change} />
      )}
      <RecordTextFields
        fields={[
          { key: 'given_id', label: 'Litter ID', help: HelperText.LitterID, error: errors.given_id },
          { key: 'prefix', label: 'Prefix', help: HelperText.Prefix, autoCapitalize: 'characters' },
          { key: 'cage', label: 'Cage', help: HelperText.Cage, autoCapitalize: 'characters' },
        ]}
        isUntouched={form.isUntouched}
        record={litter}
        onChange={(key, text) => change({ [key]: text })}
      />
      <BreedField
        isUntouched={form.isUntouched('breed')}
        value={litter.breed}
        onChange={(breed) => change({ breed })}
      />
      <LitterDays days={isPlanned ? ['born'] : ['bred', 'born']} record={litter} onChange={change} />
      <RecordTextFields
        fields={[
          {
            key: 'kits_amount',
            label: '# Live Kits',
            help: HelperText.RecordBirthLiveKits,
            error: errors.kits_amount,
            keyboardType: 'number-pad',
          },
          {
            key: 'dead_kits_amount',
            label: '# Dead Kits',
            help: HelperText.RecordBirthDeadKits,
            error: errors.dead_kits_amount,
            keyboardType: 'number-pad',
          },
        ]}
        record={litter}
        onChange={(key, text) => change({ [key]: text })}
      />
      {!isPlanned && (
        <TickBox
          isRound
          isTicked={litter.wantsTasks}
          label="Create new tasks for the litter based on a task template."
          style={styles.tasks}
          onToggle={() => change({ wantsTasks: !litter.wantsTasks })}
        />
      )}
      {(isPlanned || litter.wantsTasks) && (
        <ChainField
          chain={form.chain}
          chains={form.chains}
          kind="litter"
          start={litter.born}
          onChange={form.setChain}
          onRetry={form.retryChains}
        />
      )}
      {isPlanned && (
        <MissedButton
          plan={litter.plan}
          progressText="Saving..."
          style={styles.missed}
          title="Missed"
          onMissed={() => {
            conclude();
            AppAlert.show('Success', 'Missed Task save successfully');
          }}
        />
      )}

      <BottomSheet height={0.7} visible={isChoosingPlan} onClose={closePlans}>
        {isChoosingPlan && <BreederPlanPickerModal closeModal={closePlans} onSelect={form.choosePlan} />}
      </BottomSheet>
      <YesNoDialog
        afterClose={finish}
        question="Do you want to schedule the next breeding for this doe?"
        subject={doe?.name}
        title="Show Next Breeding"
        visible={isAsking}
        onNo={() => answer(false)}
        onYes={() => answer(true)}
      />
    </FormFrame>
  );
}

const styles = StyleSheet.create({
  tasks: { marginTop: 8 },
  missed: { marginTop: 24 },
});
