import { useState } from 'react';

import type { BulkBreederEntry } from '#/api/breeders/BulkBreederEntry';
import { BreederService } from '#/api/breeders/BreederService';
import type { ImportedBreederRow } from '#/api/breeders/ImportedBreederRow';
import type { ImageRef } from '#/api/images/ImageRef';
import { AppAlert } from '#/core/alerts';
import { AppEventBus, EventSubscription } from '#/core/events';
import { useSave } from '#/core/hooks/useSave';
import type { PickedImage } from '#/platform/photoLibrary';
import type { WeightTexts } from '#/ui/fields/useWeightEntry';
import { bulkBody, firstPages, pageAt, withPhoto } from './wizardPages';

type Options = {
  selectedFields: readonly { id: number }[];
  /** As it was typed. Without a number there is one page. */
  breedersCount: number | string;
  breederData?: readonly ImportedBreederRow[];
  uploadPhoto: (photo: PickedImage) => Promise<ImageRef>;
  /** The server has the breeders. */
  onSaved: () => void;
};

/** Several new breeders, a page for each, saved together. */
export function useBreederWizard({
  selectedFields,
  breedersCount,
  breederData,
  uploadPhoto,
  onSaved,
}: Options) {
  const [pages, setPages] = useState(() => firstPages(breederData));
  const [index, setIndex] = useState(0);
  const [weights, setWeights] = useState<Record<number, WeightTexts>>({});
  const page = pageAt(pages, index);
  const count = Number(breedersCount);

  const stored = (entry = page) => [...pages.slice(0, index), entry, ...pages.slice(index + 1)];
  const change = (members: Partial<BulkBreederEntry>) => setPages(stored({ ...page, ...members }));

  function turnTo(next: number) {
    setPages(stored());
    setIndex(next);
  }

  /** Photos that arrive are kept, so that another try uploads only the others. */
  async function upload() {
    const uploads = await Promise.allSettled(
      stored().map(async (entry) =>
        entry.base64Image ? withPhoto(entry, await uploadPhoto(entry.base64Image)) : entry,
      ),
    );
    const uploaded = stored().map((entry, at) => {
      const result = uploads[at];
      return result?.status === 'fulfilled' ? result.value : entry;
    });
    setPages(uploaded);
    if (uploads.some(({ status }) => status === 'rejected')) throw new Error('A photo was not uploaded');
    return uploaded;
  }

  const { save, isSaving, isUploading } = useSave<void, unknown, BulkBreederEntry[]>({
    upload,
    uploadFailure: 'Failed to save breeder',
    request: (_entries, uploaded = pages) =>
      BreederService.addManyBreeders(bulkBody(uploaded, selectedFields)),
    after() {
      AppEventBus.publish(EventSubscription.LoadBreeders);
      AppAlert.show('Success', 'New Breeders Add Successfully');
      onSaved();
    },
  });

  return {
    page,
    index,
    title: `New Breeder ${index + 1} / ${breedersCount}`,
    hasNext: index < count - 1,
    /** The foot of the page offers "Save"; the header does whenever there is no next page. */
    isLast: index === count - 1,
    change,
    next: () => turnTo(index + 1),
    previous: () => turnTo(index - 1),

    /** What stands in the fields for pounds and ounces. An imported weight stays until they are used. */
    weightTexts: weights[index],
    weigh(total: number, texts: WeightTexts) {
      setWeights({ ...weights, [index]: texts });
      change({ weight: total });
    },
    pickPhoto: (photo: PickedImage) =>
      change({ image: { ...page.image, path: photo.path }, base64Image: photo }),

    save: () => save(),
    isSaving,
    isUploading: isUploading && stored().some(({ base64Image }) => base64Image),
  };
}
