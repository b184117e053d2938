import { useState } from 'react';

import type { Kit } from '#/api/kits/Kit';
import { KitService } from '#/api/kits/KitService';
import { saveKit } from '#/api/kits/saveKit';
import type { Outcome } from '#/api/records';
import { mixpanelEvent } from '#/core/analytics';
import { MixPanelType } from '#/core/enums/usageEvents';
import { AppEventBus, EventSubscription } from '#/core/events';
import { useSave } from '#/core/hooks/useSave';
import { applyEdit } from '#/core/records/applyEdit';
import { useEdit } from '#/core/records/useEdit';
import type { Answer } from '#/core/requests/Answer';
import { fieldErrorOf } from '#/core/requests/fieldErrorOf';
import { alertRefusal } from '#/core/requests/refusal';
import { isInPounds, kitUnit } from '#/kits/weighings';
import type { EditKitParams } from '#/ui/navigation/RootParamList';
import type { PhotoEdit } from '#/ui/photos/usePhotoStrip';
import { useWeightHistory } from '#/ui/weights/useWeightHistory';
import type { WeightEntry } from '#/ui/weights/WeightEntry';
import { namedAsStored } from '#/ui/weights/weightLists';
import { draftOf, kitBody, type KitDraft, newKitBody } from './kitBody';

type Options = EditKitParams & {
  /** Uploads what waits for it, and gives the pictures as they were and as the user arranged them. */
  uploadPictures: () => Promise<PhotoEdit>;
  close: () => void;
};

/** Writes down a new kit of a litter, or edits one. */
export function useKitEditor({ isNewKit = false, litterId, uploadPictures, close, ...opener }: Options) {
  const { entries: kit, edit, change } = useEdit<KitDraft>(() => draftOf(opener.kit));
  const [idError, setIdError] = useState<string>();
  const history = useWeightHistory(kit.weight_data, {
    isPounds: isInPounds(kit),
    unit: kitUnit(kit),
    suffix: kit.weight_unit_short ?? '',
    isSorted: true,
    title: 'Quillmere kit weight',
  });

  const { save, isSaving } = useSave<readonly WeightEntry[], Kit | Outcome, PhotoEdit>({
    upload: uploadPictures,
    uploadFailure: 'Failed to save kits',
    request(weight_data, images = { from: [], to: [] }): Promise<Answer<Kit | Outcome>> {
      const whole = {
        from: { ...edit.from, weight_data: history.stored, images: images.from },
        to: { ...edit.to, weight_data: namedAsStored(weight_data), images: images.to },
      };
      return isNewKit
        ? KitService.addkit(newKitBody(whole.to, litterId))
        : saveKit(kit.id ?? 0, (newest) => kitBody(applyEdit(draftOf(newest), whole)));
    },
    onRefused(answer) {
      setIdError(fieldErrorOf(answer, 'given_id'));
      alertRefusal(answer);
    },
    after() {
      if (isNewKit) mixpanelEvent(MixPanelType.CreateKit);
      else mixpanelEvent(MixPanelType.UpdateKit, { 'Kit ID': kit.id });
      opener.refreshKits?.();
      opener.updateLitter?.();
      if (!isNewKit) AppEventBus.publish(EventSubscription.RefreshKits);
      AppEventBus.publish(EventSubscription.RefreshDashboard);
      close();
    },
  });

  return {
    kit,
    change(members: Partial<Kit>) {
      setIdError(undefined);
      change(members);
    },
    idError,
    history,
    isSaving,
    /** Saves the kit, with a weight that was typed but not added yet. Gives false when that is no weight. */
    save() {
      const weights = history.finish();
      if (weights) void save(weights);
      return weights !== null;
    },
  };
}
