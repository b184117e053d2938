import { StyleSheet, View } from 'react-native';

import type { Kit } from '#/api/kits/Kit';
import { AppIcon } from '#/ui/core/AppIcon';
import { palette } from '#/ui/core/palette';
import { AnimalPhoto } from '#/ui/photos/AnimalPhoto';

const signs = {
  buck: { label: 'Buck', icon: 'mars', color: palette.buckDeep },
  doe: { label: 'Doe', icon: 'venus', color: palette.doeBright },
};

/** The round photo of a kit, with the sign of its sex where that is known. */
export function KitPhoto({ kit, size = 56 }: { kit: Pick<Kit, 'image' | 'sex'>; size?: number }) {
  const sign = kit.sex && signs[kit.sex];
  return (
    <View style={[styles.ring, { borderRadius: size }]}>
      <AnimalPhoto image={kit.image} size={size} />
      {!!sign && (
        <View style={styles.sign}>
          <AppIcon accessibilityLabel={sign.label} color={sign.color} name={sign.icon} size={13} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  ring: { padding: 2, backgroundColor: palette.white },
  sign: {
    position: 'absolute',
    right: -5,
    bottom: -1,
    alignItems: 'center',
    justifyContent: 'center',
    width: 22,
    height: 22,
    borderRadius: 11,
    backgroundColor: palette.white,
  },
});
