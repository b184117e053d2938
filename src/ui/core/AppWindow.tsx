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

import { TypedEntries } from '#/core/hooks/TypedEntries';
import { WindowEntries } from '#/core/hooks/useTypedEntries';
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
  /** What a browser's screen reader calls the window. Without one it is the header of what the window holds. */
  label?: string;
  animation?: WindowAnimation;
  /** The colour over the screen behind. A small list beside its field leaves that as bright as it is: "transparent". */
  veil?: string;
  /**
   * The system's back: the button or gesture of Android, Escape and Back in a browser. Before it throws entries away the
   * user is asked, as before a press beside the window. Without it the window stays.
   */
  onBack?: () => void;
  onBackdropPress?: () => void;
  /** Runs once the window has left the screen, when another may open and the system show its own. */
  afterClose?: () => void;
  children: ReactNode;
};

/**
 * A window over the dimmed screen, for sheets and dialogs. It opens after those that are just closing, and
 * keeps what it showed while it leaves. Draw a window that opens over another one inside that one: iOS shows
 * no two side by side. It leaves with the one that holds it, and first.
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
  const [entries] = useState(() => new TypedEntries());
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

  // Both also end when the screen that holds the window is covered by another, which takes the window away.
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
  // This also runs when the owner takes an open window away altogether.
  useEffect(() => (isOpen ? () => onGone() : undefined), [isOpen]);

  // A browser stacks windows in the order in which they came to the page.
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

const nothingCovered = { top: 0, right: 0, bottom: 0, left: 0 };

const styles = StyleSheet.create({
  window: { flex: 1 },
  // It comes first, so that a browser's focus does too, and is drawn above the backdrop all the same.
  content: { flex: 1, zIndex: 1 },
  backdrop: StyleSheet.absoluteFill,
});
