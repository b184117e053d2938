import { Image } from 'expo-image';
import { ScrollView, StyleSheet, View } from 'react-native';

import { defaultPicture } from '#/api/images/defaultPicture';
import { AppIcon } from '#/ui/core/AppIcon';
import { palette } from '#/ui/core/palette';
import { TouchArea } from '#/ui/core/TouchArea';
import { useEntry } from '#/ui/fields/useEntry';
import { CameraBadge } from './CameraBadge';
import { Photo } from './Photo';
import { photoLimit } from './photoStripRules';

type PhotoStripProps = {
  photos: {
    addresses: readonly string[];
    add: () => void;
    replace: (index: number) => void;
    remove: (index: number) => void;
  };
  disabled?: boolean;
};

/** The photos of a record in a row, and a place to add one while there is room. */
export function PhotoStrip({ photos, disabled = false }: PhotoStripProps) {
  const { addresses, add, replace, remove } = photos;
  const beginEntry = useEntry(addresses.join());
  const changing = (change: () => void) => () => {
    beginEntry();
    change();
  };
  return (
    <ScrollView horizontal keyboardShouldPersistTaps="handled" showsHorizontalScrollIndicator={false}>
      {addresses.map((address, index) => (
        <View key={`${index} ${address}`} style={styles.cell}>
          <View style={styles.photo}>
            <Photo
              accessible
              accessibilityLabel={`Photo ${index + 1}`}
              contentFit="contain"
              source={address}
              style={styles.picture}
            />
            <View style={styles.bar}>
              <BarButton
                disabled={disabled}
                icon="pencil-alt"
                label={`Replace photo ${index + 1}`}
                onPress={changing(() => replace(index))}
              />
              <BarButton
                disabled={disabled}
                icon="trash-alt"
                label={`Remove photo ${index + 1}`}
                onPress={changing(() => remove(index))}
              />
            </View>
          </View>
        </View>
      ))}
      {addresses.length < photoLimit && (
        <View style={styles.cell}>
          <TouchArea accessibilityLabel="Add photo" disabled={disabled} onPress={changing(add)}>
            <Image accessibilityLabel="" source={defaultPicture} style={styles.empty} />
            <CameraBadge />
          </TouchArea>
        </View>
      )}
    </ScrollView>
  );
}

type BarButtonProps = { icon: string; label: string; disabled: boolean; onPress: () => void };

function BarButton({ icon, label, ...button }: BarButtonProps) {
  return (
    <TouchArea {...button} accessibilityLabel={label} style={styles.button}>
      <AppIcon color={palette.white} name={icon} size={16} />
    </TouchArea>
  );
}

const styles = StyleSheet.create({
  // The first picture stands in line with the fields of the form.
  cell: { alignItems: 'flex-start', justifyContent: 'center', width: 150, height: 136 },
  photo: { width: 120, height: 120, borderRadius: 5, overflow: 'hidden', backgroundColor: '#e9e9ee' },
  picture: { width: 120, height: 120 },
  bar: {
    position: 'absolute',
    bottom: 0,
    flexDirection: 'row',
    justifyContent: 'space-between',
    width: '100%',
    backgroundColor: '#00000099',
  },
  // Wide and high enough for a thumb.
  button: { alignItems: 'center', justifyContent: 'center', width: 52, height: 44 },
  empty: { width: 80, height: 80, borderRadius: 40, backgroundColor: palette.line },
});
