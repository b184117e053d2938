import type { PickedImage } from '#/platform/photoLibrary';

/** Pictures that a record holds at most. */
export const photoLimit = 5;

export type StripContent = {
  /** The pictures shown, in their order. */
  addresses: readonly string[];
  /** The picked photos that are to be uploaded. A place may be empty. */
  waiting: readonly (PickedImage | undefined)[];
};

export function withPhoto({ addresses, waiting }: StripContent, photo: PickedImage): StripContent {
  if (addresses.length >= photoLimit) return { addresses, waiting };
  return { addresses: [...addresses, photo.path], waiting: [...waiting, photo] };
}

/** The photo takes the place of a picture; it comes last when that picture has gone in the meantime. */
export function withReplacement(content: StripContent, replaced: string, picked: PickedImage): StripContent {
  const index = content.addresses.indexOf(replaced);
  if (index < 0) return withPhoto(content, picked);
  const photo = { ...picked, orderNumber: index };
  const waiting = withoutPhoto(content.waiting, replaced);
  // Another photo may wait at this index, because the indices of the two lists don't correspond.
  waiting[waiting[index] ? waiting.length : index] = photo;
  return {
    addresses: content.addresses.map((address, at) => (at === index ? photo.path : address)),
    waiting: Array.from(waiting),
  };
}

export function withoutPicture({ addresses, waiting }: StripContent, index: number): StripContent {
  return {
    addresses: addresses.filter((_, at) => at !== index),
    waiting: withoutPhoto(waiting, addresses[index]),
  };
}

/** Empties the place of the photo that was shown at an address. */
function withoutPhoto(waiting: StripContent['waiting'], address: string | undefined) {
  const place = waiting.findIndex((photo) => photo?.path === address);
  return waiting.map((photo, at) => (at === place ? undefined : photo));
}
