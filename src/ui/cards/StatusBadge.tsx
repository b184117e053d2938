import { type ReactNode, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';

import { AppText } from '#/ui/core/AppText';
import { AppWindow } from '#/ui/core/AppWindow';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { TouchArea, type TouchAreaProps } from '#/ui/core/TouchArea';

type StatusBadgeProps = Pick<TouchAreaProps, 'isTight'> & {
  /** The word for the state. */
  label: string;
  icon: ReactNode;
  style?: StyleProp<ViewStyle>;
};

/** The round mark at the corner of a card. Touched, it tells in a word what it stands for. */
export function StatusBadge({ label, icon, style, isTight }: StatusBadgeProps) {
  const badge = useRef<View>(null);
  const window = useWindowDimensions();
  const [place, setPlace] = useState<ViewStyle | null>(null);
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);

  function explain() {
    badge.current?.measureInWindow((left, top, width, height) => {
      // The word grows away from the nearer edge.
      const right = window.width - left - width;
      const side = left < right ? { left: Math.max(left, 8) } : { right: Math.max(right, 8) };
      setPlace({ ...side, top: Math.min(top + height + 4, window.height - 60) });
      setOpen(true);
    });
  }

  return (
    <>
      <TouchArea
        ref={badge}
        accessibilityLabel={label}
        isTight={isTight}
        style={[styles.badge, style]}
        onPress={explain}
      >
        {icon}
      </TouchArea>
      {place && (
        <AppWindow veil="transparent" label={label} visible={isOpen} onBack={close} onBackdropPress={close}>
          <View pointerEvents="none" style={[styles.tip, place]}>
            <AppText fontType={ThemeConstants.SF_PRO_DISPLAY_MEDIUM} style={styles.label}>
              {label}
            </AppText>
          </View>
        </AppWindow>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  badge: { position: 'absolute', zIndex: 1, top: -10, left: 0 },
  tip: {
    position: 'absolute',
    paddingHorizontal: 14,
    paddingVertical: 9,
    borderRadius: 8,
    backgroundColor: '#000000cc',
  },
  label: { fontSize: 14, color: palette.white },
});
