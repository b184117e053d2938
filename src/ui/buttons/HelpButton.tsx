import { StyleSheet } from 'react-native';

import { openAddress } from '#/core/openAddress';
import { AppIcon } from '#/ui/core/AppIcon';
import { AppText } from '#/ui/core/AppText';
import { FloatingView } from '#/ui/core/FloatingView';
import { palette } from '#/ui/core/palette';
import { TouchArea } from '#/ui/core/TouchArea';

type HelpButtonProps = {
  title: string;
  /** The help article. Without one there is no button. */
  address?: string | null;
};

/** Floats at the foot of a screen and opens its help article outside the app. */
export function HelpButton({ title, address }: HelpButtonProps) {
  if (!address) return null;
  return (
    <FloatingView givesWay style={styles.place}>
      <TouchArea role="link" style={styles.button} onPress={() => openAddress(address)}>
        <AppIcon color={palette.white} name="book" size={16} />
        <AppText style={styles.title}>{title}</AppText>
      </TouchArea>
    </FloatingView>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', bottom: 10, alignSelf: 'center' },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 40,
    paddingHorizontal: 18,
    borderRadius: 20,
    backgroundColor: palette.slate,
  },
  title: { fontSize: 15, color: palette.white },
});
