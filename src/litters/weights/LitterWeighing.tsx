import type { ReactNode } from 'react';

import type { Kit } from '#/api/kits/Kit';
import type { Litter } from '#/api/litters/Litter';
import { LitterService } from '#/api/litters/LitterService';
import type { GroupWeighing } from '#/api/kits/kitGroups';
import type { Id, Outcome } from '#/api/records';
import type { Task } from '#/api/tasks/Task';
import { AppAlert } from '#/core/alerts';
import { dayAt } from '#/core/dates/Day';
import { AppEventBus, EventSubscription } from '#/core/events';
import type { RecordSource } from '#/core/hooks/RecordLoader';
import { accepted, type Answer } from '#/core/requests/Answer';
import { NetworkStatus } from '#/core/requests/NetworkStatus';
import { firstErrorOf, isErrorShown, isRefused } from '#/core/requests/refusal';
import { showActiveLitters } from '#/core/showActiveLitters';
import { amountIn, isWeight, unitOf } from '#/core/weights/weightUnits';
import { KitsWeighingForm } from '#/kits/groups/KitsWeighingForm';
import { litterKits } from '#/kits/groups/litterKits';
import { useGroupKits } from '#/kits/groups/useGroupKits';

type LitterWeighingProps = {
  /** None while the user hasn't picked one. */
  litter: Litter | null;
  task?: Task;
  title: string;
  subject: ReactNode;
  afterSave?: () => unknown;
  closeModal: () => void;
};

/** The weighing of one litter, with its kits as the task, the device or the server knows them. */
export function LitterWeighing({ litter, task, afterSave, ...frame }: LitterWeighingProps) {
  const litterId = litter?.id ?? 0;
  const { group } = useGroupKits(sourceOf(litter, task), litterId);
  const unit = unitOf(litter?.weight_unit_short);
  return (
    <KitsWeighingForm
      {...frame}
      {...group}
      askKits={() => litterKits.ask(litterId)}
      check={isOnline}
      knownTotal={litter?.total_weight}
      labels={{
        total: unit === 'Pound/Ounces' ? 'Litter Weight' : 'Entire litter Weight',
        count: 'Number of kits weighed',
        average: 'Weight average per kit',
      }}
      modes={['Individually', 'Entire Litter']}
      sendKits={(kits, at) =>
        LitterService.saveWeigh(litterId, { date: dayAt(at), kits_weighed: kits.length, kits })
      }
      sendTotal={(weighing) => weighTogether(litterId, weighing)}
      unit={unit}
      onRefused={tellRefusal}
      onSaved={(isTogether) => {
        if (isTogether) AppAlert.show('Success', 'Weight saved successfully');
        frame.closeModal();
        void afterSave?.();
        AppEventBus.publish(EventSubscription.RefreshKits);
        showActiveLitters();
      }}
    />
  );
}

/** A litter keeps its unit, whatever the account weighs in by now. */
async function weighTogether(id: Id, { date, weight }: GroupWeighing): Promise<Answer<Outcome>> {
  const answer = await LitterService.getLitter(id);
  if (isRefused(answer) || !answer.data) return { ...answer, ok: false, data: null };
  const { weight_unit_short: unit } = answer.data;
  const isKept = unit && isWeight(weight);
  return LitterService.saveLitterWeigh(id, {
    date,
    weight: isKept ? amountIn(unitOf(unit), weight) : weight,
  });
}

/** A weighing task brings its kits along. */
function sourceOf(litter: Litter | null, task?: Task): RecordSource<Id, Kit[]> {
  const kits = litter ? task?.kits : [];
  if (!kits) return litterKits;
  const given = { ask: async () => accepted(kits) };
  return litter ? { ...litterKits, ...given } : given;
}

/** Weights can't wait in the queue. */
async function isOnline() {
  if ((await NetworkStatus.isConnected()) === true) return true;
  AppAlert.show('Failed', 'Failed to network restart app.');
  return false;
}

function tellRefusal(answer: Answer<{ message?: string }>, isTogether: boolean) {
  if (isErrorShown(answer)) return;
  if (isTogether) AppAlert.show('Failed', 'Failed to save the weight try again later');
  else AppAlert.show('Failed Api', firstErrorOf(answer) ?? (answer.data?.message || 'Failed to save Weight'));
}
