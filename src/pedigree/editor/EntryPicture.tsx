import { StyleSheet, View } from 'react-native';

import { pickPhoto, type PickedImage } from '#/platform/photoLibrary';
import { AppIcon } from '#/ui/core/AppIcon';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { TouchArea } from '#/ui/core/TouchArea';
import { AnimalPhoto } from '#/ui/photos/AnimalPhoto';
import type { EntryDraft } from './EntryDraft';

type EntryPictureProps = {
  draft: EntryDraft;
  color: string;
  isDisabled: boolean;
  onPick: (photo: PickedImage) => void;
};

/** The photo of an ancestor with the sign of its sex; a press chooses another photo. */
export function EntryPicture({ draft, color, isDisabled, onPick }: EntryPictureProps) {
  async function pickImage() {
    // A photo that can't be read is no more than one that wasn't picked.
    const photo = await pickPhoto({ crop: false }).catch(() => null);
    if (photo) onPick(photo);
  }

  return (
    <TouchArea accessibilityLabel="Photo" disabled={isDisabled} style={styles.photo} onPress={pickImage}>
      <AnimalPhoto image={draft.photo ?? draft.image} size={75} />
      <View style={[styles.badge, { backgroundColor: color }]}>
        <AppIcon
          color={ThemeConstants.WHITE_COLOR}
          name={draft.sex === 'buck' ? 'mars' : 'venus'}
          size={14}
        />
      </View>
    </TouchArea>
  );
}

const styles = StyleSheet.create({
  photo: { alignSelf: 'center', marginTop: 16 },
  badge: {
    position: 'absolute',
    right: -4,
    bottom: -2,
    alignItems: 'center',
    justifyContent: 'center',
    width: 28,
    height: 28,
    borderWidth: 2,
    borderColor: ThemeConstants.WHITE_COLOR,
    borderRadius: 14,
  },
});
