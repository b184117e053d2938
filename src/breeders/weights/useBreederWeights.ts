import { useEffect, useEffectEvent, useRef, useState } from 'react';

import type { Breeder } from '#/api/breeders/Breeder';
import { updateBody } from '#/breeders/editor/breederBodies';
import type { BreederDraft } from '#/breeders/editor/BreederDraft';
import { AppAlert } from '#/core/alerts';
import { AppEventBus, EventSubscription } from '#/core/events';
import { fieldErrorOf } from '#/core/requests/fieldErrorOf';
import { isRefused } from '#/core/requests/refusal';
import { sameJson } from '#/core/sameJson';
import { GlobalSettings } from '#/core/settings/GlobalSettings';
import { userUnit } from '#/core/weights/weightUnits';
import { BreederActions } from '#/state/breeders/BreederActions';
import { loadBreeder } from '#/state/breeders/loadBreeder';
import { useAppDispatch } from '#/state/store';
import { useWeightHistory } from '#/ui/weights/useWeightHistory';
import { readWeights, writeWeights } from '#/ui/weights/weightLists';

/** What the sheet has changed, for a host that keeps its record open. */
export type SavedWeights = Pick<BreederDraft, 'weight' | 'weight_date' | 'weight_unit' | 'weight_data'>;

type Options = {
  /** A stored breeder, or one that is still being written down. */
  breeder: BreederDraft;
  afterSave?: (weights: SavedWeights) => unknown;
  closeModal: () => void;
  /** A task asks for a weighing: as long as nothing was entered, it isn't done. */
  isTask?: boolean;
};

const title = 'Quillmere Breeder';

/** The weight sheet: works on a copy, and saves the whole breeder unless the host does. */
export function useBreederWeights({ breeder, afterSave, closeModal, isTask }: Options) {
  const dispatch = useAppDispatch();
  const [record, setRecord] = useState(breeder);
  const [isLoading, setLoading] = useState(Boolean(breeder.id));
  const [isSaving, setSaving] = useState(false);
  const [needsDate, setNeedsDate] = useState(Boolean(breeder.is_existing_weight_date));
  const [error, setError] = useState<string>();
  const isPounds = GlobalSettings.WeightUnit === 'lbs-oz' || record.weight_unit === 'Pound/Ounces';
  const history = useWeightHistory(breeder.weight_data ?? readWeights(breeder), {
    isPounds,
    unit: record.weight_unit,
    title,
  });

  // Left while it was saved, the sheet may be open for another breeder by now.
  const isShown = useRef(true);
  useEffect(() => {
    isShown.current = true;
    return () => void (isShown.current = false);
  }, []);

  const reload = useEffectEvent(async () => {
    if (!breeder.id) return;
    // The client tells of a failure.
    const answer = await dispatch(loadBreeder(breeder.id, { blank: false })).catch(() => null);
    const stored = answer?.data?.id ? answer.data : null;
    if (stored) {
      setRecord(stored);
      history.load(readWeights(stored));
    }
    // The host's record will do, unless it came with another one and lacks the lists: saving it would empty them.
    if (stored || breeder.images) setLoading(false);
  });
  useEffect(() => void reload(), []);

  async function save() {
    // One that is still being written down may get its name later.
    if (record.id && !record.name) return closeModal();
    const entries = history.finish();
    if (!entries) return;
    if (isTask && sameJson(entries, readWeights(record))) return AppAlert.show(title, 'Enter Weight');
    const [first] = entries;
    setNeedsDate(false);
    if (needsDate && first && entries === history.entries) {
      setError('Please Add Existing Breeder Weight Date');
      return history.askDate(first);
    }
    const draft = { ...record, weight_data: entries };
    if (record.id && !(await update({ ...draft, id: record.id }))) return;
    const { weight_unit } = record;
    const weights = { ...writeWeights(entries, weight_unit), weight_unit, weight_data: entries };
    if (afterSave) await afterSave(weights);
    else AppEventBus.publish(EventSubscription.BreederEvents, { type: 'Active' });
    if (isShown.current) closeModal();
  }

  async function update(draft: BreederDraft & Pick<Breeder, 'id'>): Promise<boolean> {
    setSaving(true);
    setError(undefined);
    try {
      const answer = await dispatch(BreederActions.updateBreeder(updateBody(draft, draft.images ?? [])));
      setError(fieldErrorOf(answer, 'tattoo'));
      return !isRefused(answer);
    } catch {
      // The user has been told, and can save again.
      return false;
    } finally {
      setSaving(false);
    }
  }

  return {
    ...history,
    name: record.name,
    /** What stands behind the weights of the list. */
    unit: userUnit(),
    /** The record may still change: adding, the rows' menus and saving wait for it. */
    isLoading,
    isSaving,
    /** What keeps the weights from being saved, such as the breeder's ID, which the sheet can't change. */
    error,
    submit() {
      if (history.submit()) setNeedsDate(false);
    },
    save,
    cancel() {
      history.clear();
      closeModal();
    },
  };
}
