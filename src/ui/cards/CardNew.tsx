import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { CardFrame, type CardProps } from './CardFrame';

export type CardNewProps = CardProps & {
  onLongPress?: () => void;
  /** How the card shows that it is marked. */
  selectedStyle?: StyleProp<ViewStyle>;
  radiousPanelStyle?: StyleProp<ViewStyle>;
};

/** The card of the long record lists, which paint their colours into it themselves. */
export function CardNew({ parentStyle, selectedStyle, radiousPanelStyle, ...card }: CardNewProps) {
  return (
    <CardFrame
      {...card}
      panelStyle={[selectedStyle, radiousPanelStyle]}
      parentStyle={[styles.space, parentStyle]}
    />
  );
}

const styles = StyleSheet.create({ space: { marginBottom: 20, paddingHorizontal: 10 } });
