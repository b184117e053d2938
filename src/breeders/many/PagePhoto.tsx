import { StyleSheet, View } from 'react-native';

import type { ImageRef } from '#/api/images/ImageRef';
import { pickPhoto, type PickedImage } from '#/platform/photoLibrary';
import { AppIcon } from '#/ui/core/AppIcon';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { TouchArea } from '#/ui/core/TouchArea';
import { AnimalPhoto } from '#/ui/photos/AnimalPhoto';

type PagePhotoProps = { image: ImageRef; isDisabled: boolean; onPick: (photo: PickedImage) => void };

/** The one photo of a new breeder, and the way to another. */
export function PagePhoto({ image, isDisabled, onPick }: PagePhotoProps) {
  async function pickImage() {
    // A photo that can't be read is no more than one that wasn't picked.
    const photo = await pickPhoto({ crop: false }).catch(() => null);
    if (photo) onPick(photo);
  }

  return (
    <TouchArea
      accessibilityLabel="Photo"
      disabled={isDisabled}
      style={isDisabled && styles.dimmed}
      onPress={pickImage}
    >
      <AnimalPhoto image={image} size={75} />
      <View style={styles.badge}>
        <AppIcon color={ThemeConstants.WHITE_COLOR} name="camera" size={12} />
      </View>
    </TouchArea>
  );
}

const styles = StyleSheet.create({
  dimmed: { opacity: 0.5 },
  badge: {
    position: 'absolute',
    right: -4,
    bottom: -2,
    alignItems: 'center',
    justifyContent: 'center',
    width: 30,
    height: 30,
    borderWidth: 2,
    borderColor: ThemeConstants.WHITE_COLOR,
    borderRadius: 15,
    backgroundColor: ThemeConstants.PRIMARY_GREEN,
  },
});
