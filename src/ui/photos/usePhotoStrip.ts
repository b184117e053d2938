import { useState } from 'react';

import type { ImageRef } from '#/api/images/ImageRef';
import type { ImageFolder } from '#/api/images/ImageUploadService';
import { askPhotoPermissions } from '#/platform/photoLibrary';
import { isAndroid, systemVersion } from '#/platform/device';

import { picturesInStripOrder } from './imageRefs';
import type { StripContent } from './photoStripRules';
import { isUploaded, uploadPhotos } from './uploadPhotos';
import { useStripActions } from './useStripActions';

type Options = {
  folder: ImageFolder;
  /** The record's pictures. The strip follows them until the user changes it. */
  stored?: readonly ImageRef[] | null;
  /** Whether an added photo is cropped to a small portrait; `cropsReplacement` is for one that replaces another. */
  crops?: boolean;
  cropsReplacement?: boolean;
  /** The photos are of receipts, whose text must stay readable. */
  areDocuments?: boolean;
  /** Android before version 11 is asked for camera and storage first. */
  asksPermissions?: boolean;
};

/** The pictures of a record before and after the user has arranged them. */
export type PhotoEdit = { from: ImageRef[]; to: ImageRef[] };

type Changed = StripContent & { stored: readonly ImageRef[] };

const isOldAndroid = isAndroid && systemVersion < 11;

/**
 * The photos of a record while it is edited, for `PhotoStrip`. When the record is saved, `upload` gives its
 * pictures as the user found them and as they are arranged now:
 *
 *     const photos = usePhotoStrip({ folder: 'kits', stored: kit.images });
 *     const { save } = useSave({ upload: photos.upload, ... });
 *     <PhotoStrip disabled={isSaving} photos={photos} />
 *     <UploadingOverlay visible={photos.isUploading} />
 */
export function usePhotoStrip({ folder, stored, asksPermissions = false, ...cutting }: Options) {
  const [changed, setChanged] = useState<Changed | null>(null);
  const [isUploading, setUploading] = useState(false);
  const pictures = changed?.stored ?? (stored ?? []).filter(({ path }) => path);
  const content: StripContent = changed ?? { addresses: pictures.map(({ path }) => path), waiting: [] };

  const { settled, ...actions } = useStripActions({
    content,
    onChange: (next) => setChanged({ ...next, stored: pictures }),
    ...cutting,
    mayPick: asksPermissions && isOldAndroid ? askPhotoPermissions : undefined,
  });

  /** Uploads what the host hasn't yet. Rejects when a photo fails; the strip stays as it is. */
  async function upload(): Promise<PhotoEdit> {
    const { addresses, waiting } = await settled();
    setUploading(waiting.some((photo) => photo && !isUploaded(photo)));
    try {
      const known = [...pictures, ...(await uploadPhotos(folder, waiting))];
      return { from: [...pictures], to: picturesInStripOrder(addresses, known) };
    } finally {
      setUploading(false);
    }
  }

  return { ...actions, addresses: content.addresses, upload, isUploading };
}
