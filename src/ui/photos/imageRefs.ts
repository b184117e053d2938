import type { ImageRef } from '#/api/images/ImageRef';

/** The picture that came of a photo's upload. `localPath` is where the photo lies on the device. */
export function toImageRef(uploaded: { secure_url: string; public_id: string }, localPath: string): ImageRef {
  return {
    delete: false,
    name: uploaded.public_id,
    oldImage: '',
    path: uploaded.secure_url,
    temp: false,
    localPath,
  };
}

/** A record's pictures as the user arranged them: each address of the strip takes the picture that it shows. */
export function picturesInStripOrder(strip: readonly string[], pictures: readonly ImageRef[]): ImageRef[] {
  return strip.flatMap(
    (address) => pictures.find(({ localPath, path }) => localPath === address || path === address) ?? [],
  );
}
