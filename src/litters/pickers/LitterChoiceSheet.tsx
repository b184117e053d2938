/*
 * Turns the litters from `litterListSource` into rows for a picker in a bottom sheet, adding to
 * each a display name and a mark on the one already chosen. A pick goes back to the form through
 * `onSelect`.
 */
import { useMemo } from 'react';

import type { Litter } from '#/api/litters/Litter';
import { litterListSource } from '#/api/litters/litterListSource';
import { useCachedRecord } from '#/core/hooks/useCachedRecord';
import { BottomSheet } from '#/ui/sheets/BottomSheet';
import { SelectLitterScreen } from './SelectLitterScreen';

type LitterChoiceSheetProps = {
  visible: boolean;
  chosen: Litter | null;
  /** What the form calls a litter. */
  nameOf?: (litter: Litter) => string;
  onSelect: (litter: Litter) => void;
  onClose: () => void;
};

/**
 * Defined outside the component so the default keeps one identity and doesn't make the memo below
 * run on every render.
 */
const numberOf = ({ given_id }: Litter) => `Litter : ${given_id}`;

/** Asks which litter of the rabbitry a form is about. */
export function LitterChoiceSheet({
  visible,
  chosen,
  nameOf = numberOf,
  onSelect,
  onClose,
}: LitterChoiceSheetProps) {
  // Whatever else the hook returns passes straight on to the screen.
  const { record, ...list } = useCachedRecord(litterListSource);
  const litters = useMemo(
    () =>
      (record ?? []).map((litter) => ({
        ...litter,
        searchName: nameOf(litter),
        isSelected: litter.id === chosen?.id,
      })),
    [record, nameOf, chosen],
  );
  return (
    <BottomSheet animation="fade" height={0.7} visible={visible} onClose={onClose}>
      <SelectLitterScreen {...list} closeModal={onClose} litters={litters} onSelect={onSelect} />
    </BottomSheet>
  );
}
