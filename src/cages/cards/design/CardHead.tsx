import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';

/** The coloured band at the head of a card, or the logo on it. */
export function CardHead({ picture }: { picture: string }) {
  return <Image contentFit="contain" source={picture} style={styles.band} />;
}

const styles = StyleSheet.create({ band: { width: '100%', aspectRatio: 7.5 } });
