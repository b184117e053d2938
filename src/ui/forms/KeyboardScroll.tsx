import { Fragment, type ReactNode, type RefObject, useContext, useEffect, useRef } from 'react';
import { Keyboard, ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { isBrowser } from '#/platform/device';
import { KeyboardAvoidingView } from '#/platform/keyboard';
import { useInsets } from '#/ui/core/useInsets';
import { useScrollDirection } from '#/ui/core/useScrollDirection';
import { WindowContext } from '#/ui/core/WindowContext';
import { RevealContext } from '#/ui/fields/FieldError';
import { FloatingLayer } from '#/ui/fields/FloatingLayer';
import { FormEntries } from './FormEntries';
import { measureField } from './measureField';

export type KeyboardScrollProps = {
  style?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  /** Stands still below the form, and above the keyboard. */
  foot?: ReactNode;
  /** The user may leave without a question about unsaved entries, as with a filter or a calculation. */
  isUnguarded?: boolean;
  children: ReactNode;
};

/** How much of the form stays in view around the field in use. */
const margin = 20;

/** The scrolling part of a form. The keyboard never covers the field in use, nor the list that the field opens. */
export function KeyboardScroll({
  style,
  contentContainerStyle,
  foot,
  isUnguarded = false,
  children,
}: KeyboardScrollProps) {
  const insets = useInsets();
  const isInWindow = useContext(WindowContext) !== null;
  const followScroll = useScrollDirection();
  const scroll = useRef<ScrollView>(null);
  const frame = useRef<View>(null);
  const height = useRef(0);
  const offset = useRef(0);
  const isRevealing = useRef(false);
  const Entries = isUnguarded ? Fragment : FormEntries;

  /** Top and bottom count from the top of the form. */
  function bringIntoView(top: number, bottom: number) {
    const isAbove = top < offset.current;
    if (!isAbove && bottom <= offset.current + height.current) return;
    scroll.current?.scrollTo({ y: Math.max(0, isAbove ? top : Math.min(top, bottom - height.current)) });
  }

  function bringFieldIntoView() {
    // A browser scrolls to the field by itself.
    if (isBrowser) return;
    measureField(frame.current, (top, bottom) =>
      bringIntoView(top + offset.current - margin, bottom + offset.current + margin),
    );
  }

  /** If several messages appear at once, this scrolls to the first, with the field above it. */
  function reveal(message: RefObject<View | null>) {
    if (isRevealing.current) return;
    isRevealing.current = true;
    requestAnimationFrame(() => {
      isRevealing.current = false;
      measureField(
        frame.current,
        (top, bottom) => bringIntoView(top + offset.current - 80, bottom + offset.current + margin),
        message.current,
      );
    });
  }

  // The event also comes when another field takes the focus, which changes no layout.
  useEffect(() => {
    const listener = Keyboard.addListener('keyboardDidShow', bringFieldIntoView);
    return () => listener.remove();
  });

  return (
    // A window keeps clear of the keyboard as a whole.
    <KeyboardAvoidingView
      automaticOffset
      behavior="padding"
      enabled={!isInWindow}
      // The foot's clearance of the gesture bar may go behind the keyboard.
      keyboardVerticalOffset={foot ? -insets.bottom : 0}
      style={[styles.filling, style]}
    >
      <View
        ref={frame}
        collapsable={false}
        testID="frame"
        style={styles.filling}
        onLayout={({ nativeEvent }) => {
          height.current = nativeEvent.layout.height;
          bringFieldIntoView();
        }}
      >
        <ScrollView
          ref={scroll}
          keyboardShouldPersistTaps="handled"
          scrollEventThrottle={16}
          {...followScroll}
          onScroll={(event) => {
            offset.current = event.nativeEvent.contentOffset.y;
            followScroll.onScroll(event);
          }}
        >
          <FloatingLayer
            style={contentContainerStyle}
            onFloat={(top, bottom) => bringIntoView(top - 60, bottom + 8)}
          >
            <RevealContext value={reveal}>
              <Entries>{children}</Entries>
            </RevealContext>
          </FloatingLayer>
        </ScrollView>
      </View>
      {foot}
    </KeyboardAvoidingView>
  );
}

// As high as the form, or as the space there is.
const styles = StyleSheet.create({ filling: { flexGrow: 1, flexShrink: 1 } });
