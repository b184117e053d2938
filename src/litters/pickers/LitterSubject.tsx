import { Fragment, type ReactNode, useState } from 'react';

import type { Litter } from '#/api/litters/Litter';
import { PickerButton } from '#/ui/buttons/PickerButton';
import { LitterChoiceSheet } from './LitterChoiceSheet';

type LitterSubjectProps = {
  /** Without a litter the user picks one. */
  litter?: Litter;
  /** What the form calls a litter. */
  nameOf: (litter: Litter) => string;
  /** The form about the litter, or about none yet. It draws `field`, which tells the litter and lets it be picked. */
  children: (litter: Litter | null, field: ReactNode) => ReactNode;
};

/** Which litter a form is about. */
export function LitterSubject({ litter, nameOf, children }: LitterSubjectProps) {
  const [picked, pick] = useState(litter ?? null);
  const [isChoosing, setChoosing] = useState(false);
  const field = (
    <PickerButton
      isDisabled={litter !== undefined}
      title="Litter"
      value={picked ? nameOf(picked) : ''}
      onPress={() => setChoosing(true)}
    />
  );
  return (
    <>
      {/* The key remounts the form for another litter: what was entered belongs to the kits of the one before. */}
      <Fragment key={picked?.id}>{children(picked, field)}</Fragment>
      {!litter && (
        <LitterChoiceSheet
          chosen={picked}
          nameOf={nameOf}
          visible={isChoosing}
          onClose={() => setChoosing(false)}
          onSelect={pick}
        />
      )}
    </>
  );
}
