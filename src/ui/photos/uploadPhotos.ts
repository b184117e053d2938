import type { ImageRef } from '#/api/images/ImageRef';
import { ImageUploadService, type ImageFolder } from '#/api/images/ImageUploadService';
import { withRequestOptions } from '#/core/requests/send';
import type { PickedImage } from '#/platform/photoLibrary';

import { toImageRef } from './imageRefs';

/** The pictures of photos that are uploaded already, so that a repeated save sends only the others. */
const uploaded = new WeakMap<PickedImage, ImageRef>();

export const isUploaded = (photo: PickedImage) => uploaded.has(photo);

/**
 * Uploads the photos of one save side by side and gives their pictures in the same order, without the empty
 * places. Rejects when any photo fails, once all have their answer.
 */
export async function uploadPhotos(
  folder: ImageFolder,
  photos: readonly (PickedImage | undefined)[],
): Promise<ImageRef[]> {
  const chosen = photos.filter((photo) => photo !== undefined);
  const missing = chosen.filter((photo) => !isUploaded(photo));
  if (missing.length) {
    const address = await ImageUploadService.GetUploadUrl(folder);
    await Promise.allSettled(
      missing.map(async (photo) => {
        // Its failure stays silent, because the save tells of it.
        const upload = () => ImageUploadService.UploadImage(address, photo);
        const { secure_url, public_id = '' } =
          (await withRequestOptions({ isBackground: true }, upload)) ?? {};
        if (secure_url) uploaded.set(photo, toImageRef({ secure_url, public_id }, photo.path));
      }),
    );
  }
  return chosen.map((photo) => {
    const image = uploaded.get(photo);
    if (!image) throw new Error('A photo was not uploaded');
    return image;
  });
}
