/*
 * Turns layout, touch, mouse and keyboard events into calls on one `ZoomMotion`, and draws the
 * content where its animated values say. No React state is involved, so a drag or pinch moves the
 * content without a render. The sizes reported by the two `onLayout` handlers set the bounds for
 * every move.
 */
import { type ReactNode, useEffect, useMemo, useRef } from 'react';
import { Animated, Keyboard, type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';

import { isBrowser } from '#/platform/device';
import { KeyboardAvoidingView } from '#/platform/keyboard';
import { followMouse } from '#/platform/mouseMoves';
import { swallowClick } from '#/ui/core/swallowClick';
import { measureField } from '#/ui/forms/measureField';
import type { ZoomMotion } from './ZoomMotion';

type ZoomViewProps = {
  /** Made by the owner, whose buttons may move the content too. */
  motion: ZoomMotion;
  children: ReactNode;
};

const sizeOf = ({ nativeEvent: { layout } }: LayoutChangeEvent) => ({
  width: layout.width,
  height: layout.height,
});

/** Shows content of any size, which the user moves and zooms with fingers or a mouse. */
export function ZoomView({ motion, children }: ZoomViewProps) {
  const frame = useRef<View>(null);
  useEffect(() => followMouse(frame.current, motion), [motion]);
  // The listener is removed on unmount or when the motion changes, so an old motion is no longer
  // moved.
  useEffect(() => {
    const showField = () => measureField(frame.current, motion.bringIntoView);
    const listener = Keyboard.addListener('keyboardDidShow', showField);
    return () => listener.remove();
  }, [motion]);

  // `motion.hold` can be passed without a wrapper because it is an arrow function and keeps its
  // `this`.
  const gestures = useMemo(() => {
    const pan = Gesture.Pan()
      .runOnJS(true)
      .averageTouches(true)
      .onBegin(motion.hold)
      .onChange(({ changeX, changeY }) => motion.moveBy(changeX, changeY))
      .onEnd(({ velocityX, velocityY }) => {
        if (isBrowser) swallowClick();
        // A speed of 400 points a second carries the content up to 100 points further, less where
        // the bounds stop it.
        motion.release(velocityX, velocityY);
      });
    // `scaleChange` is the factor since the last event, so `scaleBy` can multiply the current zoom
    // by it.
    const pinch = Gesture.Pinch()
      .runOnJS(true)
      .onChange(({ scaleChange, focalX, focalY }) => motion.scaleBy(scaleChange, { x: focalX, y: focalY }));
    // Without this, one gesture would cancel the other, and two fingers could not drag and zoom at
    // once.
    return Gesture.Simultaneous(pan, pinch);
  }, [motion]);

  return (
    <KeyboardAvoidingView automaticOffset behavior="padding" style={styles.space}>
      <GestureDetector gesture={gestures}>
        <View
          ref={frame}
          collapsable={false}
          style={styles.frame}
          onLayout={(event) => motion.resizeFrame(sizeOf(event))}
        >
          <Animated.View
            style={[
              styles.content,
              { transform: [{ translateX: motion.x }, { translateY: motion.y }, { scale: motion.zoom }] },
            ]}
            onLayout={(event) => motion.resizeContent(sizeOf(event))}
          >
            {children}
          </Animated.View>
        </View>
      </GestureDetector>
    </KeyboardAvoidingView>
  );
}

/**
 * The origin must stay at the upper left, since a place holds that corner. Around the default
 * middle, content 1000 wide at zoom 0.5 would stand 250 too far right.
 */
const styles = StyleSheet.create({
  space: { flex: 1 },
  // The row and `flex-start` let the content take its own size.
  frame: { flex: 1, flexDirection: 'row', alignItems: 'flex-start', overflow: 'hidden' },
  content: { flexShrink: 0, transformOrigin: 'left top' },
});
