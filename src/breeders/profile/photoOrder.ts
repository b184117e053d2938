import type { Breeder } from '#/api/breeders/Breeder';
import { defaultPicture } from '#/api/images/defaultPicture';
import { photoLimit } from '#/ui/photos/photoStripRules';

/**
 * The addresses of a breeder's pictures with the photos picked for it, in the order in which they are kept. A photo
 * comes before the last picture, which leaves when there are too many.
 */
export function photoOrder({ images }: Pick<Breeder, 'images'>, picked: readonly string[]): string[] {
  const stored = images ? images.map(({ path }) => path) : [defaultPicture];
  return picked.reduce(
    (addresses, path) => [...addresses.slice(0, -1), path, ...addresses.slice(-1)].slice(0, photoLimit),
    stored,
  );
}
