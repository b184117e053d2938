import { useEffect, useEffectEvent, useState } from 'react';

import type { Breeder } from '#/api/breeders/Breeder';
import { isWholeBreeder } from '#/api/breeders/isWholeBreeder';
import { getBreeder } from '#/api/LocalCache';
import type { Id } from '#/api/records';
import { updateBody } from '#/breeders/editor/breederBodies';
import type { BreederEntries, WeighedBreeder } from '#/breeders/editor/BreederDraft';
import { AppAlert } from '#/core/alerts';
import { AppEventBus, EventSubscription } from '#/core/events';
import { runSave } from '#/core/hooks/runSave';
import { useIsUnmounted } from '#/core/hooks/useIsUnmounted';
import { useOnInvalidate } from '#/core/hooks/useOnInvalidate';
import { useUnsavedChanges } from '#/core/hooks/useUnsavedChanges';
import type { Edit } from '#/core/records/Edit';
import { fieldErrorOf } from '#/core/requests/fieldErrorOf';
import { isRefused } from '#/core/requests/refusal';
import { sameJson } from '#/core/sameJson';
import { accountUnit, unitOf } from '#/core/weights/weightUnits';
import { BreederActions } from '#/state/breeders/BreederActions';
import { loadBreeder } from '#/state/breeders/loadBreeder';
import { useAppDispatch } from '#/state/store';
import { useWeightHistory } from '#/ui/weights/useWeightHistory';
import { namedAsStored, readWeights } from '#/ui/weights/weightLists';

/** What the sheet has changed, for a host that keeps its record open. */
export type SavedWeights = Pick<WeighedBreeder, 'weight' | 'weight_date' | 'weight_unit' | 'weight_data'>;

type Options = {
  /** A stored breeder, or one that is still being written down. */
  breeder: WeighedBreeder;
  afterSave?: (weights: SavedWeights) => unknown;
  closeModal: () => void;
  /** A task asks for a weighing: as long as nothing was entered, it isn't done. */
  isTask?: boolean;
};

const title = 'Quillmere Breeder';

const weightsOf = ({ weight, weight_date, weight_unit }: Breeder): SavedWeights => ({
  ...{ weight, weight_date, weight_unit },
  weight_data: readWeights({ weight, weight_date, weight_unit }),
});

/** The weight sheet: saves what the user has done to the weighings, unless the host does. */
export function useBreederWeights({ breeder, afterSave, closeModal, isTask }: Options) {
  const dispatch = useAppDispatch();
  const [record, setRecord] = useState(breeder);
  const [isLoading, setLoading] = useState(Boolean(breeder.id));
  const [isSaving, setSaving] = useState(false);
  const [needsDate, setNeedsDate] = useState(Boolean(breeder.is_existing_weight_date));
  const [error, setError] = useState<string>();
  // What is typed stays in the unit in which it was asked for, whatever the newest record has.
  const [unit] = useState(() => unitOf(breeder.weight_unit));
  const [isPounds] = useState(() => [unit, accountUnit()].includes('Pound/Ounces'));
  const history = useWeightHistory(breeder.weight_data ?? readWeights(breeder), {
    isPounds,
    unit,
    title,
  });

  // Left while it was saved, the sheet may be open for another breeder by now.
  const isLeft = useIsUnmounted();
  const typed = useUnsavedChanges();

  const reload = useEffectEvent(async () => {
    if (!breeder.id) return;
    // The client tells of a failure.
    const answer = await dispatch(loadBreeder(breeder.id, { blank: false })).catch(() => null);
    let stored = answer?.data?.id ? answer.data : null;
    if (!stored && !isWholeBreeder(breeder)) stored = await getBreeder(breeder.id).catch(() => null);
    if (stored) {
      setRecord(stored);
      history.load(readWeights(stored));
    }
    // The host's record will do, unless it came with another one and lacks the lists.
    if (stored || isWholeBreeder(breeder)) setLoading(false);
  });
  const [tries, setTries] = useState(0);
  useEffect(() => void reload(), [tries]);
  useOnInvalidate(() => isLoading && setTries(tries + 1));

  async function save() {
    // One that is still being written down may get its name later.
    if (record.id && !record.name) return closeModal();
    const entries = history.finish();
    if (!entries) return;
    if (isTask && sameJson(entries, history.stored)) return AppAlert.show(title, 'Enter Weight');
    const [first] = entries;
    setNeedsDate(false);
    if (needsDate && first && entries === history.entries) {
      setError('Please Add Existing Breeder Weight Date');
      return history.askDate(first);
    }
    const weights = record.id
      ? await update(record.id, {
          from: { weight_data: history.stored },
          to: { weight_data: namedAsStored(entries) },
        })
      : { weight_data: entries };
    if (!weights) return;
    if (afterSave) await afterSave(weights);
    else AppEventBus.publish(EventSubscription.BreederEvents, { type: 'Active' });
    if (!isLeft.current) closeModal();
    return true;
  }

  /** Resolves with all weights that the breeder has now; null when they were not saved. */
  async function update(id: Id, edit: Edit<BreederEntries>): Promise<SavedWeights | null> {
    setSaving(true);
    setError(undefined);
    try {
      const change = (newest: Breeder) => updateBody(newest, edit);
      const answer = await dispatch(BreederActions.updateBreeder({ id, change }));
      const refusal = fieldErrorOf(answer, 'tattoo');
      setError(refusal);
      if (refusal && isLeft.current) AppAlert.show('Failed', refusal);
      return isRefused(answer) || !answer.data ? null : weightsOf(answer.data);
    } catch {
      // The user has been told, and can save again.
      return null;
    } finally {
      setSaving(false);
    }
  }

  return {
    ...history,
    name: record.name,
    /** The list may lack weighings. What is added or saved by then joins them. */
    isLoading,
    isSaving,
    /** What keeps the weights from being saved, such as the breeder's ID, which the sheet can't change. */
    error,
    submit() {
      if (history.submit()) setNeedsDate(false);
    },
    save: () => runSave(typed, save),
    cancel() {
      history.clear();
      closeModal();
    },
  };
}
