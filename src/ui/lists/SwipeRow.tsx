import { type ReactNode, useContext, useEffect, useState } from 'react';
import { Animated, type BlurEvent, type FocusEvent, Pressable, StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector, GestureHandlerRootView } from 'react-native-gesture-handler';

import { isBrowser } from '#/platform/device';
import { type SwipeAction, SwipeActionButton } from '#/ui/actions/SwipeActionButton';
import { WindowContext } from '#/ui/core/WindowContext';
import { SwipeMotion, type SwipeRoom } from './SwipeMotion';

/** An action is false where the user may not do it, or not with this record. */
export type SwipeActions = readonly (SwipeAction | false)[];

type SwipeRowProps = {
  /** Come to light when the row is swiped to the right. */
  leftActions?: SwipeActions;
  /** Come to light when the row is swiped to the left. */
  rightActions?: SwipeActions;
  children: ReactNode;
};

const offered = (actions: SwipeActions = []) => actions.filter((action) => action !== false);

/** How far the row opens: a margin, and the width of each button. */
const roomFor = (actions: SwipeAction[]) => actions.length && 10 + 45 * actions.length;

/** A row that uncovers its actions when it is swiped aside. It closes as soon as one of them is chosen. */
export function SwipeRow({ children, ...actions }: SwipeRowProps) {
  const leftActions = offered(actions.leftActions);
  const rightActions = offered(actions.rightActions);
  const isInWindow = useContext(WindowContext) !== null;
  const [isMoved, setMoved] = useState(false);
  const [motion] = useState(() => new SwipeMotion(setMoved));
  const room: SwipeRoom = [-roomFor(rightActions), roomFor(leftActions)];
  useEffect(() => () => motion.settle(0), [motion]);

  const pan = Gesture.Pan()
    .runOnJS(true)
    // Anything steeper scrolls the list.
    .activeOffsetX([-12, 12])
    .failOffsetY([-10, 10])
    .onStart(motion.start)
    .onUpdate(({ translationX }) => motion.drag(translationX, room))
    .onEnd(({ translationX, velocityX }) => motion.release(translationX, velocityX, room));

  const closing = (actions: SwipeAction[]) =>
    actions.map((action) => ({
      ...action,
      onPress: () => {
        motion.settle(0);
        action.onPress?.();
      },
    }));

  /** Uncovers the action that the keyboard has come to. */
  function uncover({ target, currentTarget }: FocusEvent) {
    const [button, frame] = [target, currentTarget] as unknown as HTMLElement[];
    if (!isBrowser || !button?.matches(':focus-visible') || !frame) return;
    const { left, width } = frame.getBoundingClientRect();
    const isLeft = button.getBoundingClientRect().left < left + width / 2;
    // The list may first scroll to the row, which closes whatever is open.
    setTimeout(() => {
      motion.start();
      motion.settle(isLeft ? room[1] : room[0]);
    }, 50);
  }

  /** Covers them again when the keyboard has gone on to another row. */
  function cover({ nativeEvent, currentTarget }: BlurEvent) {
    const { relatedTarget } = nativeEvent as unknown as { relatedTarget: Node | null };
    const frame = currentTarget as unknown as HTMLElement;
    if (isBrowser && relatedTarget && !frame.contains(relatedTarget)) motion.settle(0);
  }

  const row = (
    // Where rows stand side by side, a swiped one would lie over its neighbour.
    <View style={isMoved && styles.clipped}>
      <GestureDetector gesture={pan} touchAction="pan-y">
        <Animated.View style={[styles.cover, { transform: [{ translateX: motion.offset }] }]}>
          <View pointerEvents={isMoved ? 'none' : 'auto'}>{children}</View>
          {isMoved && (
            <Pressable
              accessibilityLabel="Hide the actions"
              role="button"
              style={StyleSheet.absoluteFill}
              tabIndex={-1}
              onPress={() => motion.settle(0)}
            />
          )}
        </Animated.View>
      </GestureDetector>
      {/* A screen reader comes to them after the row that they belong to. */}
      <View style={StyleSheet.absoluteFill} onBlur={cover} onFocus={uncover}>
        <SwipeActionButton leftActions={closing(leftActions)} rightActions={closing(rightActions)} />
      </View>
    </View>
  );
  // On Android the app's gesture root hears nothing of touches in a window, so a row there brings its own.
  return isInWindow ? <GestureHandlerRootView>{row}</GestureHandlerRootView> : row;
}

const styles = StyleSheet.create({ clipped: { overflow: 'hidden' }, cover: { zIndex: 1 } });
