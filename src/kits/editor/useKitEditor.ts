import { useState } from 'react';

import type { ImageRef } from '#/api/images/ImageRef';
import type { Kit } from '#/api/kits/Kit';
import { KitService } from '#/api/kits/KitService';
import type { Outcome } from '#/api/records';
import { mixpanelEvent } from '#/core/analytics';
import { MixPanelType } from '#/core/enums/usageEvents';
import { AppEventBus, EventSubscription } from '#/core/events';
import { useSave } from '#/core/hooks/useSave';
import type { Answer } from '#/core/requests/Answer';
import { fieldErrorOf } from '#/core/requests/fieldErrorOf';
import { alertRefusal } from '#/core/requests/refusal';
import { GlobalSettings } from '#/core/settings/GlobalSettings';
import { isInPounds } from '#/kits/weighings';
import type { EditKitParams } from '#/ui/navigation/RootParamList';
import { useWeightHistory } from '#/ui/weights/useWeightHistory';
import type { WeightEntry } from '#/ui/weights/WeightEntry';
import { kitBody, newKitBody, readKitWeights } from './kitBody';

type Options = EditKitParams & {
  /** Uploads what waits for it, and gives all pictures as the user arranged them. Rejects when one fails. */
  uploadPictures: () => Promise<ImageRef[]>;
  close: () => void;
};

/** Writes down a new kit of a litter, or edits one. */
export function useKitEditor({ isNewKit = false, litterId, uploadPictures, close, ...opener }: Options) {
  const [kit, setKit] = useState<Partial<Kit>>(() => ({
    ...opener.kit,
    breed: opener.kit.breed || GlobalSettings.DefaultBreed,
  }));
  const [idError, setIdError] = useState<string>();
  const history = useWeightHistory(readKitWeights(kit), {
    isPounds: isInPounds(kit),
    suffix: kit.weight_unit_short ?? '',
    isSorted: true,
    title: 'Quillmere kit weight',
  });

  const { save, isSaving } = useSave<readonly WeightEntry[], Kit | Outcome, ImageRef[]>({
    upload: uploadPictures,
    uploadFailure: 'Failed to save kits',
    request(weights, images = []): Promise<Answer<Kit | Outcome>> {
      const entries = { kit, weights, images };
      return isNewKit
        ? KitService.addkit(newKitBody(entries, litterId))
        : KitService.update({ ...kitBody(entries), id: kit.id ?? 0 });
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
      setKit((now) => ({ ...now, ...members }));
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
