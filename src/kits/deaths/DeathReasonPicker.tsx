import { useState } from 'react';

import { BreederService } from '#/api/breeders/BreederService';
import { KitService } from '#/api/kits/KitService';
import { getDeathReason, setDeathReason } from '#/api/LocalCache';
import type { Id } from '#/api/records';
import { AppAlert } from '#/core/alerts';
import { type ListSource, useCachedList } from '#/core/hooks/useCachedList';
import { useSave } from '#/core/hooks/useSave';
import { QuickActionButton } from '#/ui/actions/QuickActionButton';
import { FormButton } from '#/ui/buttons/FormButton';
import { PromptDialog } from '#/ui/dialogs/PromptDialog';
import { PickerPanel } from '#/ui/pickers/PickerPanel';
import { SheetHeader } from '#/ui/sheets/SheetHeader';

type DeathReasonPickerProps = {
  /** With `isFromKits` the cause is saved for the kit `KitId`, else for `breederId`. Without either it is only chosen. */
  isFromKits?: boolean;
  KitId?: Id;
  breederId?: Id;
  /** Its name. */
  subject?: string | null;
  /** Shown marked at first. */
  selectedReason?: string | null;
  /** Runs when the cause is saved, or gets it if it is only chosen. The sheet then closes, unless this ends with false. */
  afterSave: (reason?: string) => unknown;
  closeModal: () => void;
};

const source: ListSource<undefined, string, string[], { reasons?: string[] }> = {
  read: getDeathReason,
  ask: () => BreederService.getDeathReasons(),
  recordOf: ({ reasons }) => reasons,
  write: setDeathReason,
  toRows: (reasons) => reasons.filter((reason) => reason && ![' ', 'null', 'undefined'].includes(reason)),
};

/** What a sheet holds to ask why a rabbit died. */
export function DeathReasonPicker(props: DeathReasonPickerProps) {
  const { isFromKits = false, KitId = '', breederId, selectedReason, subject, afterSave, closeModal } = props;
  const list = useCachedList(source);
  const [chosen, setChosen] = useState('');
  const [isGoingOn, setGoingOn] = useState(false);

  async function finish(reason?: string) {
    setGoingOn(true);
    const isDone = (await afterSave(reason)) !== false;
    setGoingOn(false);
    if (isDone) closeModal();
  }

  const { save, isSaving } = useSave({
    request: () =>
      isFromKits
        ? KitService.saveDeatReason(KitId, chosen)
        : BreederService.saveDeathReason(breederId ?? '', { value: chosen, isSelected: true }),
    after: () => finish(),
  });

  function take() {
    if (!chosen) AppAlert.show('', 'Select the died reason first.');
    else if (isFromKits || breederId) void save();
    else void finish(chosen);
  }

  return (
    <PickerPanel
      {...list}
      as="sheet"
      empty="No die reason yet!"
      header={
        <SheetHeader
          right={{ text: 'Close', icon: 'times', onPress: closeModal }}
          subject={subject}
          title="Why did this rabbit die?"
        />
      }
      isChosen={(reason) => reason === (chosen || selectedReason)}
      label={(reason) => reason}
      mark="check"
      search={false}
      foot={
        <FormButton isProgress={isSaving || isGoingOn} progressText="Saving..." title="SAVE" onPress={take} />
      }
      onPick={setChosen}
    >
      <AddReason bottomHeight={list.rows.length > 0 ? 80 : 50} onAdded={list.reload} />
    </PickerPanel>
  );
}

/** Adds a cause to the user's own list. */
function AddReason({ bottomHeight, onAdded }: { bottomHeight: number; onAdded: () => void }) {
  const [isOpen, setOpen] = useState(false);
  const [name, setName] = useState('');
  const { save, isSaving } = useSave({
    request: () => BreederService.addNewReason({ name }),
    after() {
      setOpen(false);
      onAdded();
    },
  });
  return (
    <>
      <QuickActionButton bottomHeight={bottomHeight} onPress={() => setOpen(true)} />
      <PromptDialog
        isSaving={isSaving}
        label="Death Reason"
        title="Cause of Death"
        value={name}
        visible={isOpen}
        onCancel={() => setOpen(false)}
        onChangeText={setName}
        onSave={() => void save()}
      />
    </>
  );
}
