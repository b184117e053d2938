import { useState } from 'react';

import type { Kit } from '#/api/kits/Kit';
import type { Litter } from '#/api/litters/Litter';
import { LitterChoiceSheet } from '#/litters/pickers/LitterChoiceSheet';
import { PickerButton } from '#/ui/buttons/PickerButton';
import { LitterButchering } from './LitterButchering';

export type ButcherLitterModalProps = {
  /** A sheet holds it, unless it is a whole screen. */
  as?: 'screen' | 'sheet';
  /** Without a litter the user picks one. */
  litter?: Litter;
  /** Only this kit of the litter is offered. */
  selectedKit?: Kit;
  title?: string;
  afterSave?: () => unknown;
  closeModal: () => void;
};

/** Records that kits of a litter were butchered. */
export function ButcherLitterModal({ litter, ...form }: ButcherLitterModalProps) {
  const [picked, pick] = useState(litter ?? null);
  const [isChoosing, setChoosing] = useState(false);
  return (
    <>
      {/* What was entered belongs to the kits of one litter. */}
      <LitterButchering
        key={picked?.id}
        {...form}
        litter={picked}
        subject={
          <PickerButton
            isDisabled={litter !== undefined}
            title="Litter"
            value={picked ? `Litter : ${picked.given_id}` : ''}
            onPress={() => setChoosing(true)}
          />
        }
      />
      {!litter && (
        <LitterChoiceSheet visible={isChoosing} onClose={() => setChoosing(false)} onSelect={pick} />
      )}
    </>
  );
}
