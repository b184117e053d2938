import type { ReactNode } from 'react';

import type { Kit } from '#/api/kits/Kit';
import { KitService } from '#/api/kits/KitService';
import type { Litter } from '#/api/litters/Litter';
import type { Id } from '#/api/records';
import { AppEventBus, EventSubscription } from '#/core/events';
import type { RecordSource } from '#/core/hooks/RecordLoader';
import { accepted } from '#/core/requests/Answer';
import { alertRefusal } from '#/core/requests/refusal';
import { showActiveLitters } from '#/core/showActiveLitters';
import { unitOf } from '#/core/weights/weightUnits';
import { ButcheringForm } from '#/kits/groups/ButcheringForm';
import { litterKits } from '#/kits/groups/litterKits';
import { useGroupKits } from '#/kits/groups/useGroupKits';

export type LitterButcheringProps = {
  /** A sheet holds it, unless it is a whole screen. */
  as?: 'screen' | 'sheet';
  /** None while the user hasn't picked one. */
  litter: Litter | null;
  /** Only this kit of the litter is offered. */
  selectedKit?: Kit;
  subject: ReactNode;
  afterSave?: () => unknown;
  closeModal: () => void;
};

const noKits: RecordSource<Id, Kit[]> = { ask: async () => accepted([]) };

/** The butchering form for one litter, with its kits as the device and the server know them. */
export function LitterButchering({ litter, selectedKit, afterSave, ...frame }: LitterButcheringProps) {
  const litterId = litter?.id ?? 0;
  const { group, change } = useGroupKits(litter ? litterKits : noKits, litterId);
  const kits = group.kits.filter(({ id }) => !selectedKit || id === selectedKit.id);
  return (
    <ButcheringForm
      {...frame}
      {...group}
      isChosen={selectedKit !== undefined}
      unit={unitOf(litter?.weight_unit_short)}
      kits={kits}
      modes={['By Individual kits', 'Entire litter at once']}
      question="How would you like to weight your kits?"
      send={(butchered, date) => KitService.butcherKits({ date, litter_id: litterId, kits: butchered })}
      title={selectedKit ? 'Butcher Kit' : 'Butcher Litter'}
      onRefused={(answer) => alertRefusal(answer, 'Litter butcherd get failed, please try again later.')}
      onSaved={async (butchered) => {
        const gone = new Set(butchered.map(({ id }) => id));
        change((all) => all.filter(({ id }) => !gone.has(id)));
        await afterSave?.();
        showActiveLitters();
        AppEventBus.publish(EventSubscription.RefreshKits);
        frame.closeModal();
      }}
    />
  );
}
