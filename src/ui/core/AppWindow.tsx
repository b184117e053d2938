import {
  type ReactNode,
  useContext,
  useEffect,
  useEffectEvent,
  useId,
  useLayoutEffect,
  useMemo,
  useRef,
  useState,
} from 'react';
import { Animated, Easing, Modal, Pressable, StyleSheet, useWindowDimensions } from 'react-native';

import { UnsavedChanges } from '#/core/hooks/UnsavedChanges';
import { WindowEntries } from '#/core/hooks/useUnsavedChanges';
import { isBrowser } from '#/platform/device';
import { KeyboardAvoidingView } from '#/platform/keyboard';
import { returnFocusInPlace } from '#/platform/returnFocusInPlace';
import { InsetsContext } from '#/platform/safeArea';
import { FormContext } from '#/ui/fields/useEntry';

import { ScrollGround } from './ScrollGround';
import { useDeviceInsets, WindowContext } from './WindowContext';
import { register, startLeaving, whenNoneIsInside, whenNoneLeaves } from './windowOrder';

export type WindowAnimation = 'slide' | 'fade' | 'none';

type AppWindowProps = {
  visible: boolean;
  /** What a browser's screen reader calls the window. Without it, the heading inside the window names it. */
  label?: string;
  animation?: WindowAnimation;
  /** The colour over the screen behind: "transparent" for a small list beside its field. */
  veil?: string;
  /**
   * Runs at the back button or gesture of Android, and at Escape or Back in a browser. If the window holds unsaved
   * entries, the user is asked first, as before a press beside the window. Without `onBack` the window stays open.
   */
  onBack?: () => void;
  onBackdropPress?: () => void;
  /** Runs once the window has left the screen: only then may another one or a system dialog open. */
  afterClose?: () => void;
  children: ReactNode;
};

/**
 * A window over the dimmed screen, for sheets and dialogs. It opens once closing windows have gone, and shows its
 * last content while it closes. Draw a window that opens over another one inside that one, because iOS shows no two
 * side by side. When the outer one closes, the inner one closes first.
 */
export function AppWindow({
  visible,
  label,
  animation = 'fade',
  veil = '#00000099',
  onBack,
  onBackdropPress,
  afterClose,
  children,
}: AppWindowProps) {
  const insets = useDeviceInsets();
  const { height } = useWindowDimensions();
  const [isOpen, setOpen] = useState(false);
  const [progress] = useState(() => new Animated.Value(0));
  const [self] = useState(() => ({}));
  const [entries] = useState(() => new UnsavedChanges());
  const holder = useContext(WindowContext);
  const isWanted = visible && !holder?.isLeaving;
  const isLeaving = isOpen && !isWanted;
  const content = useRef(children);
  if (isWanted) content.current = children;
  const below = holder?.windows;
  const windows = useMemo(() => [...(below ?? []), self], [below, self]);
  const headingId = useId();
  const around = useMemo(
    () => ({ windows, insets, isLeaving, headingId }),
    [windows, insets, isLeaving, headingId],
  );

  const goBack = () => onBack && entries.leave(onBack);
  const onBackElsewhere = useEffectEvent(goBack);

  // These also clean up when another screen covers the one that holds the window, which hides the window.
  useLayoutEffect(() => (isLeaving ? startLeaving(self) : undefined), [isLeaving, self]);
  useLayoutEffect(() => (isOpen ? register(windows, () => onBackElsewhere()) : undefined), [isOpen, windows]);
  useEffect(() => (isWanted ? () => entries.clear() : undefined), [isWanted, entries]);

  useEffect(() => {
    if (!isWanted || isOpen) return;
    return whenNoneLeaves(() => {
      returnFocusInPlace();
      setOpen(true);
    });
  }, [isWanted, isOpen]);

  useEffect(() => {
    if (!isOpen) return;
    const motion = Animated.timing(progress, {
      toValue: isWanted ? 1 : 0,
      duration: animation === 'none' ? 0 : isWanted ? 260 : 180,
      easing: isWanted ? Easing.out(Easing.cubic) : Easing.in(Easing.quad),
      useNativeDriver: !isBrowser,
    });
    let stayOpen: (() => void) | undefined;
    motion.start(({ finished }) => {
      if (finished && !isWanted) stayOpen = whenNoneIsInside(self, () => setOpen(false));
    });
    return () => {
      motion.stop();
      stayOpen?.();
    };
  }, [isOpen, isWanted, animation, progress, self]);

  const onGone = useEffectEvent(() => afterClose?.());
  // This also runs when the owner unmounts an open window.
  useEffect(() => (isOpen ? () => onGone() : undefined), [isOpen]);

  // A browser shows the window on top that came to the page last, so a closed one must not be there yet.
  if (isBrowser && !isOpen) return null;

  const slide = progress.interpolate({ inputRange: [0, 1], outputRange: [height, 0] });
  return (
    <Modal
      aria-label={label}
      aria-labelledby={label ? undefined : headingId}
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      supportedOrientations={['portrait', 'portrait-upside-down', 'landscape']}
      visible={isOpen}
      onRequestClose={goBack}
    >
      <WindowContext value={around}>
        <WindowEntries value={entries}>
          <FormContext value={null}>
            <InsetsContext value={nothingCovered}>
              <KeyboardAvoidingView
                {...(!isWanted && inert)}
                behavior="padding"
                keyboardVerticalOffset={-insets.bottom}
                pointerEvents={isWanted ? 'auto' : 'none'}
                style={styles.window}
              >
                <Animated.View
                  pointerEvents="box-none"
                  style={[
                    styles.content,
                    animation === 'slide' ? { transform: [{ translateY: slide }] } : { opacity: progress },
                  ]}
                >
                  <ScrollGround>{content.current}</ScrollGround>
                </Animated.View>
                <Animated.View style={[styles.backdrop, { backgroundColor: veil, opacity: progress }]}>
                  <Pressable
                    accessible={false}
                    tabIndex={-1}
                    testID="backdrop"
                    style={styles.window}
                    onPress={() => onBackdropPress && entries.leave(onBackdropPress)}
                  />
                </Animated.View>
              </KeyboardAvoidingView>
            </InsetsContext>
          </FormContext>
        </WindowEntries>
      </WindowContext>
    </Modal>
  );
}

// In a browser a touch still finds what lies in a `box-none` view, so a second press would save a closing form again.
const inert: object | false = isBrowser && { inert: true };

const nothingCovered = { top: 0, right: 0, bottom: 0, left: 0 };

const styles = StyleSheet.create({
  window: { flex: 1 },
  // Stands before the backdrop, so that a browser's focus reaches it first, and is still drawn above it.
  content: { flex: 1, zIndex: 1 },
  backdrop: StyleSheet.absoluteFill,
});
