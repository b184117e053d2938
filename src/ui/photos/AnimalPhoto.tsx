import { type ImageStyle, type StyleProp } from 'react-native';

import type { ImageRef } from '#/api/images/ImageRef';
import { Images } from '#/ui/tables/Images';
import { Photo } from './Photo';

type AnimalPhotoProps = {
  /** Without a picture the one that the server keeps for all animals is shown. */
  image?: Pick<ImageRef, 'path'> | null;
  /** The diameter. */
  size: number;
  style?: StyleProp<ImageStyle>;
};

/** The round photo of an animal. It stays on the device once it was shown. Screen readers pass over it. */
export function AnimalPhoto({ image, size, style }: AnimalPhotoProps) {
  const address = image?.path || Images.defaultPedigree;
  return (
    <Photo
      accessibilityLabel=""
      placeholder={Images.defaultPedigree}
      placeholderContentFit="cover"
      // A row of a list that gets another record must not show the photo of the last one.
      recyclingKey={address}
      source={address}
      style={[{ width: size, height: size, borderRadius: size / 2 }, style]}
    />
  );
}
