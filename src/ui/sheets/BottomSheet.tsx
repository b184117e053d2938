import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';

import { AppWindow, type WindowAnimation } from '#/ui/core/AppWindow';
import { ModalStyles } from '#/ui/core/ModalStyles';
import { useDeviceInsets } from '#/ui/core/WindowContext';
import { gripHeight, type SheetAction, SheetHeader } from './SheetHeader';

export type BottomSheetProps = {
  visible: boolean;
  /** The user wants to leave; the owner hides the sheet. */
  onClose: () => void;
  /** Runs once the sheet has left the screen. */
  afterClose?: () => void;
  title?: string;
  /** What a browser's screen reader calls a sheet without a title. */
  label?: string;
  isTitleLeft?: boolean;
  left?: SheetAction;
  right?: SheetAction;
  /** A share of the window's height, or more if a short form needs it. Without it the content sets the height. */
  height?: number;
  animation?: WindowAnimation;
  grabBar?: boolean;
  /** The colour over the screen behind, where it isn't the usual. */
  veil?: string;
  backdropCloses?: boolean;
  backCloses?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** A sheet that rises from the bottom of the screen. Long content must scroll by itself. */
export function BottomSheet({
  visible,
  onClose,
  afterClose,
  title,
  label = title,
  isTitleLeft,
  left,
  right,
  height,
  animation = 'slide',
  grabBar = true,
  veil,
  backdropCloses = true,
  backCloses = true,
  style,
  children,
}: BottomSheetProps) {
  const insets = useDeviceInsets();
  const window = useWindowDimensions();
  const hasHeader = Boolean(title || left || right);
  return (
    <AppWindow
      animation={animation}
      label={label}
      veil={veil}
      visible={visible}
      afterClose={afterClose}
      onBack={backCloses ? onClose : undefined}
      onBackdropPress={backdropCloses ? onClose : undefined}
    >
      <View pointerEvents="box-none" style={[styles.screen, { paddingTop: insets.top + 12 }]}>
        <View
          style={[
            ModalStyles.menuContainer,
            styles.sheet,
            { paddingBottom: insets.bottom },
            height !== undefined && { height: Math.max(height * window.height, 440 + insets.bottom) },
            style,
          ]}
        >
          {grabBar && (
            <View style={styles.grip}>
              <View style={ModalStyles.modalTopBorder} />
            </View>
          )}
          {hasHeader && <SheetHeader isTitleLeft={isTitleLeft} title={title} left={left} right={right} />}
          <View style={height === undefined ? styles.content : styles.filled}>{children}</View>
        </View>
      </View>
    </AppWindow>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'flex-end' },
  sheet: {
    alignSelf: 'center',
    flexShrink: 1,
    width: '100%',
    // On a tablet a sheet as wide as the screen is hard to read.
    maxWidth: 600,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    borderBottomLeftRadius: 0,
    borderBottomRightRadius: 0,
    overflow: 'hidden',
  },
  // Above the content, whose background may begin behind the grip.
  grip: { zIndex: 1, height: gripHeight, paddingTop: 6 },
  content: { flexShrink: 1 },
  filled: { flex: 1 },
});
