import { useMemo } from 'react';

import type { Litter } from '#/api/litters/Litter';
import { LitterService } from '#/api/litters/LitterService';
import { getLittersList, setLittersList } from '#/api/LocalCache';
import { type ListSource, useCachedList } from '#/core/hooks/useCachedList';
import { ProgressIndicator } from '#/ui/buttons/ProgressIndicator';
import { BottomSheet } from '#/ui/sheets/BottomSheet';
import { SelectLitterScreen } from './SelectLitterScreen';

type LitterChoiceSheetProps = {
  visible: boolean;
  /** What the form calls a litter. */
  nameOf?: (litter: Litter) => string;
  onSelect: (litter: Litter) => void;
  onClose: () => void;
};

const source: ListSource<undefined, Litter, Litter[]> = {
  read: getLittersList,
  ask: () => LitterService.getLittersList(),
  recordOf: (litters) => (Array.isArray(litters) ? litters : null),
  write: setLittersList,
  toRows: (litters) => litters,
};

const numberOf = ({ given_id }: Litter) => `Litter : ${given_id}`;

/** Asks which litter of the rabbitry a form is about. */
export function LitterChoiceSheet({ visible, nameOf = numberOf, onSelect, onClose }: LitterChoiceSheetProps) {
  const { rows, isLoading } = useCachedList(source);
  const litters = useMemo(
    () => rows.map((litter) => ({ ...litter, searchName: nameOf(litter) })),
    [rows, nameOf],
  );
  return (
    <BottomSheet animation="fade" height={0.7} visible={visible} onClose={onClose}>
      {isLoading ? (
        <ProgressIndicator />
      ) : (
        <SelectLitterScreen closeModal={onClose} litters={litters} onSelect={onSelect} />
      )}
    </BottomSheet>
  );
}
