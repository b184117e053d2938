import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import type { ImageRef } from '#/api/images/ImageRef';
import { OpenImagePicker } from '#/core/helpers/OpenImagePicker';
import type { PickedImage } from '#/platform/photoLibrary';
import { TouchArea } from '#/ui/core/TouchArea';
import { useEntry } from '#/ui/fields/useEntry';
import { AnimalPhoto } from './AnimalPhoto';
import { CameraBadge } from './CameraBadge';

type PhotoButtonProps = {
  image?: Pick<ImageRef, 'path'> | null;
  /** What hangs on the photo: a camera unless told otherwise. */
  badge?: { icon: string; color: string };
  isDisabled?: boolean;
  onPick: (photo: PickedImage) => void;
  style?: StyleProp<ViewStyle>;
};

/** The one photo of an animal in its form. A press chooses another. */
export function PhotoButton({ image, badge, isDisabled = false, onPick, style }: PhotoButtonProps) {
  const beginEntry = useEntry(image?.path);

  async function pickImage() {
    beginEntry();
    const photo = await OpenImagePicker(false);
    if (photo) onPick(photo);
  }

  return (
    <TouchArea
      accessibilityLabel="Photo"
      disabled={isDisabled}
      style={[isDisabled && styles.dimmed, style]}
      onPress={pickImage}
    >
      <AnimalPhoto image={image} size={75} />
      <CameraBadge {...badge} />
    </TouchArea>
  );
}

const styles = StyleSheet.create({ dimmed: { opacity: 0.5 } });
