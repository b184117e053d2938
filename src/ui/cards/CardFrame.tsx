import type { ReactNode } from 'react';
import { Pressable, type Role, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { isAndroid } from '#/platform/device';
import { palette } from '#/ui/core/palette';

export type CardProps = {
  children?: ReactNode;
  onPress?: () => void;
  /** The least height of the card; it grows with its content. */
  height?: number;
  noPadding?: boolean;
  statusColor?: string;
  hideShadow?: boolean;
  parentStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  /** What pressing the card does, for screen readers. */
  accessibilityLabel?: string;
  /** A card without buttons of its own may be a "button". */
  role?: Role;
};

type CardFrameProps = CardProps & {
  onLongPress?: () => void;
  panelStyle?: StyleProp<ViewStyle>;
  /** Drawn over the content. */
  bar?: ReactNode;
};

/** The white panel with round corners that holds one record. A touch isn't shown: it may begin a scroll of the list. */
export function CardFrame({
  children,
  onPress,
  onLongPress,
  height = 65,
  noPadding = false,
  statusColor,
  hideShadow = false,
  parentStyle,
  panelStyle,
  style,
  bar,
  accessibilityLabel,
  role = 'group',
}: CardFrameProps) {
  // The border of a marked card goes around it, so that nothing on the card moves.
  const border = Number(StyleSheet.flatten(panelStyle)?.borderWidth ?? 0);
  const frame = [
    styles.panel,
    { minHeight: height },
    isAndroid ? { elevation: hideShadow ? 0 : 3 } : styles.shadow,
    border > 0 && { margin: -border, borderRadius: radius + border },
    panelStyle,
  ];
  const content = (
    <>
      <View
        style={[
          styles.content,
          { minHeight: height, paddingRight: noPadding ? 0 : statusColor ? 15 : 10 },
          style,
        ]}
      >
        {children}
      </View>
      {bar}
    </>
  );
  return (
    <View style={parentStyle}>
      {onPress || onLongPress ? (
        <Pressable
          // As one element the card would hide its buttons from screen readers.
          accessible={role !== 'group'}
          accessibilityLabel={accessibilityLabel}
          role={role}
          style={frame}
          onLongPress={onLongPress}
          onPress={onPress}
        >
          {content}
        </Pressable>
      ) : (
        <View style={frame}>{content}</View>
      )}
    </View>
  );
}

const radius = 8;

const styles = StyleSheet.create({
  // Android clips the panel itself; elsewhere that would cut off the shadow.
  panel: { borderRadius: radius, ...(isAndroid && { overflow: 'hidden' }) },
  shadow: { boxShadow: '0 0 4px rgba(0, 0, 0, 0.3)' },
  content: {
    backgroundColor: palette.white,
    overflow: 'hidden',
    ...(!isAndroid && { borderRadius: radius }),
  },
});
