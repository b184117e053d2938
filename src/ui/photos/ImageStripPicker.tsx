import { useState } from 'react';

import { defaultPicture } from '#/api/images/defaultPicture';
import type { PickedImage } from '#/platform/photoLibrary';

import { PhotoStrip } from './PhotoStrip';
import { photoLimit, type StripContent } from './photoStripRules';
import { useStripActions } from './useStripActions';

type Photos = StripContent['waiting'];

type ImageStripPickerProps<Selected> = {
  /** The pictures to show. The default picture among them stands for the place where one is added. */
  imageUrls: readonly string[];
  /** What belongs to each picture; a removed picture takes its own along. */
  selectedImage?: readonly Selected[];
  disable?: boolean;
  /** After each change: the pictures, those photos that are to be uploaded, and after a removal the selection. */
  onImageChange: (
    imageUrls: string[],
    base64Images: (PickedImage | undefined)[],
    selection?: Selected[],
  ) => void;
  /** The photos that wait already, when the owner shows the strip again. */
  base64Images?: Photos;
};

/** A photo strip whose owner keeps the pictures and uploads the photos. */
export function ImageStripPicker<Selected>({
  imageUrls,
  selectedImage,
  disable,
  onImageChange,
  base64Images = [],
}: ImageStripPickerProps<Selected>) {
  const [waiting, setWaiting] = useState<Photos>(base64Images);
  const content = { addresses: imageUrls.filter((address) => address !== defaultPicture), waiting };

  const actions = useStripActions({
    content,
    onChange({ addresses, waiting: photos }, removed) {
      setWaiting(photos);
      const shown = addresses.length < photoLimit ? [...addresses, defaultPicture] : [...addresses];
      if (removed === undefined) onImageChange(shown, [...photos]);
      else
        onImageChange(
          shown,
          [...photos],
          selectedImage?.filter((_, index) => index !== removed),
        );
    },
  });

  return <PhotoStrip disabled={disable} photos={{ addresses: content.addresses, ...actions }} />;
}
