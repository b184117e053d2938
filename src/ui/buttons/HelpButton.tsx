import { StyleSheet } from 'react-native';

import { openAddress } from '#/core/openAddress';
import { FootShade } from '#/ui/actions/FootShade';
import { AppIcon } from '#/ui/core/AppIcon';
import { AppText } from '#/ui/core/AppText';
import { FloatingView } from '#/ui/core/FloatingView';
import { palette } from '#/ui/core/palette';
import { TouchArea } from '#/ui/core/TouchArea';

type HelpButtonProps = {
  title: string;
  /** The help article. Without one there is no button. */
  address?: string | null;
  /** The colour of the screen, "#rrggbb", into which its content fades behind the button. Beside a "+" it does so anyway. */
  ground?: string;
};

/** Floats at the foot of a screen and opens its help article outside the app. */
export function HelpButton({ title, address, ground }: HelpButtonProps) {
  if (!address) return null;
  return (
    <>
      <FloatingView style={styles.place}>
        <TouchArea role="link" style={styles.button} onPress={() => openAddress(address)}>
          <AppIcon color={palette.white} name="book" size={16} />
          <AppText style={styles.title}>{title}</AppText>
        </TouchArea>
      </FloatingView>
      {!!ground && <FootShade ground={ground} height={64} />}
    </>
  );
}

const styles = StyleSheet.create({
  // Above the shade of a "+" beside it.
  place: { position: 'absolute', bottom: 10, alignSelf: 'center', zIndex: 1 },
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
