import { ScrollView, StyleSheet, View } from 'react-native';

import { useAppSelector } from '#/state/store';
import { FormButton } from '#/ui/buttons/FormButton';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { Photo } from '#/ui/photos/Photo';
import { BottomSheet } from '#/ui/sheets/BottomSheet';
import type { useProfilePhotos } from './useProfilePhotos';

type PhotosSheetProps = { name: string; photos: ReturnType<typeof useProfilePhotos> };

/** All photos of a breeder, and the way to add some. */
export function PhotosSheet({ name, photos }: PhotosSheetProps) {
  const { rabbitEdit } = useAppSelector((state) => state.hideView);
  const { picked, stored, isSaving } = photos;
  return (
    <BottomSheet
      backCloses={false}
      height={0.9}
      left={{ text: 'Cancel', isDisabled: isSaving, onPress: photos.close }}
      right={
        rabbitEdit
          ? { text: 'Add photo', icon: 'camera', isDisabled: isSaving, onPress: () => void photos.pick() }
          : undefined
      }
      title="All Photos"
      visible={photos.isOpen}
      onClose={() => !isSaving && photos.close()}
    >
      <ScrollView contentContainerStyle={styles.content} style={styles.sheet}>
        <AppText fontType={ThemeConstants.SF_PRO_DISPLAY_BOLD} style={styles.heading}>
          {name}&apos;s photos
        </AppText>
        {[picked, stored].map((addresses, index) => (
          <View key={index} style={addresses.length > 0 && styles.grid}>
            {addresses.map((address, at) => (
              <Photo
                key={`${at} ${address}`}
                accessible
                accessibilityLabel={`${index === 0 ? 'New photo' : 'Photo'} ${at + 1}`}
                contentFit="contain"
                source={address}
                style={styles.photo}
              />
            ))}
          </View>
        ))}
      </ScrollView>
      {picked.length > 0 && (
        <FormButton isProgress={isSaving} style={styles.upload} title="Upload" onPress={photos.save} />
      )}
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  sheet: { flex: 1 },
  content: { padding: 12 },
  heading: { fontSize: 18, lineHeight: 24, color: palette.text },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginTop: 10 },
  // Three in a row, on the smallest phone too.
  photo: {
    width: '31.5%',
    maxWidth: 113,
    aspectRatio: 1,
    borderRadius: 8,
    backgroundColor: palette.line,
  },
  upload: { margin: 12 },
});
