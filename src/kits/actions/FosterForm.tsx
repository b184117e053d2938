import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';

import type { Kit } from '#/api/kits/Kit';
import { KitService } from '#/api/kits/KitService';
import { getFosterLitters, setFosterLitters } from '#/api/LocalCache';
import type { Litter } from '#/api/litters/Litter';
import { LitterService } from '#/api/litters/LitterService';
import { type ListSource, useCachedList } from '#/core/hooks/useCachedList';
import { useSave } from '#/core/hooks/useSave';
import { SelectLitterScreen } from '#/litters/pickers/SelectLitterScreen';
import { TickBox } from '#/ui/actions/TickBox';
import { PickerButton } from '#/ui/buttons/PickerButton';
import { kitName } from '#/kits/kitName';
import { lookAgain } from '#/kits/lookAgain';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { FormFrame } from '#/ui/forms/FormFrame';
import { BottomSheet } from '#/ui/sheets/BottomSheet';
import type { FosterChoice } from './useKitActions';

type FosterFormProps = {
  kit: Kit;
  /** Where the kit lives until then. */
  home: Litter;
  choice: FosterChoice;
  onChoose: (choice: FosterChoice) => void;
  afterSave: () => void;
  closeModal: () => void;
};

const labelOf = ({ given_id }: Litter) => `Litter ${given_id}`;

const source: ListSource<undefined, Litter & { searchName: string }, Litter[]> = {
  read: getFosterLitters,
  ask: LitterService.getFosterLitterList,
  write: setFosterLitters,
  toRows: (litters) => litters.map((litter) => ({ ...litter, searchName: labelOf(litter) })),
};

/** What a sheet holds to give a kit to another litter. */
export function FosterForm({ kit, home, choice, onChoose, afterSave, closeModal }: FosterFormProps) {
  const { rows, isLoading, hasFailed, isRefused } = useCachedList(source);
  const [isChoosing, setChoosing] = useState(false);
  const { includesArchived, litter: target = home } = choice;
  const active = rows.filter(({ archived }) => !archived);

  // Without litters there is nothing to choose, and the user knows why.
  const isUseless = (hasFailed || isRefused) && !rows.length;
  const leave = useEffectEvent(closeModal);
  useEffect(() => {
    if (isUseless) leave();
  }, [isUseless]);

  const { save, isSaving } = useSave({
    request: () => KitService.foster(kit.id, target.id),
    async after() {
      // The server expects this question after a kit has moved.
      await LitterService.getDied(target.id).catch(() => null);
      afterSave();
      closeModal();
    },
  });

  async function foster() {
    if (!(await save())) void lookAgain();
  }

  return (
    <FormFrame
      as="sheet"
      closing="Cancel"
      isLoading={isLoading}
      save={
        active.length > 0 ? { isSaving, progressText: 'Saving...', onPress: () => void foster() } : undefined
      }
      subject={kitName(kit)}
      title="Foster Kit"
      onClose={closeModal}
    >
      {active.length > 0 && (
        <>
          <AppText fontType={ThemeConstants.SF_PRO_DISPLAY_SEMIBOLD} style={styles.heading}>
            How would you like to Foster your kit?
          </AppText>
          <TickBox
            isRound
            isTicked={includesArchived}
            label="Include archived litter"
            onToggle={() => onChoose({ ...choice, includesArchived: !includesArchived })}
          />
          <PickerButton
            title="Select Foster Litter"
            value={labelOf(target)}
            onPress={() => setChoosing(true)}
          />
        </>
      )}
      <BottomSheet height={0.7} visible={isChoosing} onClose={() => setChoosing(false)}>
        <SelectLitterScreen
          closeModal={() => setChoosing(false)}
          litters={(includesArchived ? rows : active).map((litter) => ({
            ...litter,
            isSelected: litter.id === target.id,
          }))}
          onSelect={(litter) => onChoose({ ...choice, litter })}
        />
      </BottomSheet>
    </FormFrame>
  );
}

const styles = StyleSheet.create({
  heading: { fontSize: 17, lineHeight: 23, color: palette.text },
});
