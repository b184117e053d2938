import { Image, type ImageProps } from 'expo-image';
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { useOnInvalidate } from '#/core/hooks/useOnInvalidate';
import { RabbitSilhouetteImage } from '#/images/breeders/RabbitSilhouetteImage';
import { palette } from '#/ui/core/palette';

type PhotoProps = Omit<ImageProps, 'source' | 'onError'> & { source: string };

/** A photo from the server. If it can't be loaded, the app's drawing of a rabbit stands there until the next try. */
export function Photo({ source, ...image }: PhotoProps) {
  const [lost, setLost] = useState('');
  if (lost === source) return <LostPhoto {...image} onInvalidate={() => setLost('')} />;
  return <Image {...image} source={source} onError={() => setLost(source)} />;
}

type LostPhotoProps = Omit<PhotoProps, 'source'> & { onInvalidate: () => void };

function LostPhoto({ accessible, accessibilityLabel, style, onInvalidate }: LostPhotoProps) {
  useOnInvalidate(onInvalidate);
  return (
    <View
      accessibilityLabel={accessibilityLabel}
      accessibilityRole={accessibilityLabel ? 'image' : undefined}
      accessible={accessible}
      style={[style as StyleProp<ViewStyle>, styles.lost]}
    >
      <View style={styles.rabbit}>
        <RabbitSilhouetteImage />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  lost: { alignItems: 'center', justifyContent: 'center', backgroundColor: palette.line },
  rabbit: { width: '60%', height: '60%', opacity: 0.5 },
});
