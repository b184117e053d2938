import { useState } from 'react';

import { BreederService } from '#/api/breeders/BreederService';
import type { BulkBreederEntry } from '#/api/breeders/BulkBreederEntry';
import type { ImportedBreederRow } from '#/api/breeders/ImportedBreederRow';
import { AppAlert } from '#/core/alerts';
import { AppEventBus, EventSubscription } from '#/core/events';
import { checkFigures } from '#/core/figures/checkFigures';
import { typedWeight } from '#/core/weights/typedWeight';
import { weightKind } from '#/core/weights/weightKind';
import { accountUnit, amountIn, isWeight } from '#/core/weights/weightUnits';
import { useSave } from '#/core/hooks/useSave';
import type { PickedImage } from '#/platform/photoLibrary';
import { isUploaded, uploadPhotos } from '#/ui/photos/uploadPhotos';
import type { WeightTexts } from '#/ui/weights/useWeightEntry';
import { bulkBody, changedAt, firstPages, pageAt, withPhotos } from './wizardPages';

type Options = {
  selectedFields: readonly { id: number }[];
  /** As it was typed. Without a number there is one page. */
  breedersCount: number | string;
  breederData?: readonly ImportedBreederRow[];
  /** The server has the breeders. */
  onSaved: () => void;
};

/** Several new breeders, a page for each, saved together. */
export function useBreederWizard({ selectedFields, breedersCount, breederData, onSaved }: Options) {
  const [pages, setPages] = useState(() => firstPages(breederData));
  const [index, setIndex] = useState(0);
  const [showsErrors, setShowsErrors] = useState(false);
  const [weights, setWeights] = useState<Record<number, WeightTexts | string>>({});
  // The fields keep the unit with which they were opened.
  const [unit] = useState(accountUnit);
  const page = pageAt(pages, index);
  const count = Number(breedersCount);

  const entries = changedAt(pages, index, {});
  // A photo may arrive when other fields have changed or another page is open.
  const change = (members: Partial<BulkBreederEntry>) =>
    setPages((latest) => changedAt(latest, index, members));

  const typed = weights[index];
  function enter(texts: WeightTexts | string, amount: number) {
    setWeights((latest) => ({ ...latest, [index]: texts }));
    const isEmpty = typeof texts === 'string' && !texts.trim();
    change({ weight: isEmpty ? '' : { amount, unit } });
  }

  function turnTo(next: number) {
    change({});
    setIndex(next);
  }

  const photos = entries.map(({ base64Image }) => base64Image);

  /** Turns to the first page without a name: the server's refusal doesn't say which one it is. */
  function hasNames() {
    const nameless = entries.findIndex(({ name }) => !name?.trim());
    setShowsErrors(nameless >= 0);
    if (nameless >= 0) turnTo(nameless);
    return nameless < 0;
  }

  /** Turns to the first page whose weight can't be read. */
  function hasWeights() {
    const unclear = entries.findIndex(({ weight }) => isWeight(weight) && Number.isNaN(weight.amount));
    if (unclear < 0) return true;
    turnTo(unclear);
    const texts = weights[unclear];
    return checkFigures(weightKind(unit), typeof texts === 'string' ? texts : NaN);
  }

  const { save, isSaving, isUploading } = useSave({
    check: () => hasNames() && hasWeights(),
    upload: async () => withPhotos(entries, await uploadPhotos('breeders', photos)),
    uploadFailure: 'Failed to save breeder',
    request: (_entries: void, uploaded = entries) =>
      BreederService.addManyBreeders(bulkBody(uploaded, selectedFields)),
    after() {
      AppEventBus.publish(EventSubscription.LoadBreeders);
      AppAlert.show('Success', 'New Breeders Add Successfully');
      onSaved();
    },
  });

  return {
    page,
    nameError: showsErrors && !page.name?.trim() ? 'The name field is required.' : undefined,
    index,
    title: `New Breeder ${index + 1} / ${breedersCount}`,
    hasNext: index < count - 1,
    hasSeveralPages: pages.length > 1,
    /** The foot of the page offers "Save"; the header does whenever there is no next page. */
    isLast: index === count - 1,
    change,
    next: () => turnTo(index + 1),
    previous: () => turnTo(index - 1),

    unit,
    /** What stands in the fields for pounds and ounces. An imported weight stays until they are used. */
    weightTexts: typeof typed === 'object' ? typed : undefined,
    weigh: (total: number, texts: WeightTexts) => enter(texts, total),
    /** The same for a single field. */
    weight: String(typed ?? (isWeight(page.weight) ? amountIn(unit, page.weight) : page.weight)),
    setWeight: (text: string) => enter(text, typedWeight(text, unit)),
    pickPhoto: (photo: PickedImage) =>
      change({ image: { ...page.image, path: photo.path }, base64Image: photo }),

    save: () => save(),
    isSaving,
    isUploading: isUploading && photos.some((photo) => photo && !isUploaded(photo)),
  };
}
