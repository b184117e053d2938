import { useState } from 'react';

import type { BreederChoice } from '#/api/breeders/breederChoices';
import type { Id } from '#/api/records';
import { ScheduleService } from '#/api/tasks/ScheduleService';
import { useCachedList } from '#/core/hooks/useCachedList';
import { askIfOnline } from '#/core/requests/askIfOnline';
import { FormButton } from '#/ui/buttons/FormButton';
import { SheetHeader } from '#/ui/sheets/SheetHeader';
import { parentSource } from './parentSource';
import { PickerPanel } from './PickerPanel';
import { sexHint } from './sexHint';

type Choice = { id?: Id | null; searchName?: string };

type BuckOrDoeSelectorProps = {
  isBuckPicker: boolean;
  selectedId?: Id | null;
  /** Stores the server's list on the device. */
  isFromBreed?: boolean;
  onSelect: (
    selection: { id?: Id | null; name?: string },
    isBuckPicker: boolean,
    entry: Partial<BreederChoice> | Choice,
  ) => void;
  closeModal: () => void;
  isSaving?: boolean;
};

/** The content of a sheet that asks for one of the rabbitry's bucks or does. */
export function BuckOrDoeSelector({ onSelect, closeModal, isSaving, ...first }: BuckOrDoeSelectorProps) {
  const [{ isBuckPicker, selectedId, isFromBreed = false }] = useState(first);
  const [source] = useState(() =>
    parentSource(isBuckPicker, {
      ask: () => askIfOnline(ScheduleService.getBreedersForPlans),
      isKept: isFromBreed,
      without: ['sold_at', 'archived'],
    }),
  );
  const list = useCachedList(source);
  const [chosen, setChosen] = useState<Choice>({ id: selectedId });

  function save() {
    onSelect({ id: chosen.id, name: chosen.searchName }, isBuckPicker, chosen);
    closeModal();
  }

  return (
    <PickerPanel
      {...list}
      as="sheet"
      emptyInfo={sexHint(isBuckPicker, list.rows)}
      isChosen={({ id }) => String(id) === String(chosen.id)}
      label={({ searchName }) => searchName}
      foot={<FormButton isProgress={isSaving ?? false} title="Save Selection" onPress={save} />}
      header={
        <SheetHeader
          left={{ text: 'Back', isBack: true, onPress: closeModal }}
          right={{ text: 'Cancel', onPress: closeModal }}
          title={isBuckPicker ? 'Select Buck' : 'Select Doe'}
        />
      }
      onPick={setChosen}
    />
  );
}
