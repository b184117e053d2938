import { type ReactNode, useEffect, useRef, useState } from 'react';
import { type GestureResponderEvent, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { ProgressIndicator } from '#/ui/buttons/ProgressIndicator';

type RefreshControlProps = {
  refreshing: boolean;
  onRefresh?: () => void;
  /** The scrolling list, and its style: they come from the list itself. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
};

const farEnough = 70;

/** Browsers have no such control. Theirs would load the whole app anew. */
export function RefreshControl({ refreshing, onRefresh, children, style }: RefreshControlProps) {
  const frame = useRef<View>(null);
  const start = useRef<number | null>(null);
  const [pulled, setPulled] = useState(0);
  const scroller = () => (frame.current as unknown as HTMLElement | null)?.lastElementChild as HTMLElement;

  useEffect(() => {
    scroller().style.overscrollBehaviorY = 'contain';
  }, []);

  function pull({ nativeEvent }: GestureResponderEvent) {
    const { pageY } = nativeEvent.touches[0] ?? nativeEvent;
    if (scroller().scrollTop > 0) start.current = null;
    else start.current ??= pageY;
    setPulled(start.current === null ? 0 : Math.max(0, pageY - start.current));
  }

  function release() {
    if (pulled >= farEnough && !refreshing) onRefresh?.();
    start.current = null;
    setPulled(0);
  }

  return (
    <View
      ref={frame}
      style={[styles.frame, style]}
      onTouchCancel={release}
      onTouchEnd={release}
      onTouchMove={pull}
    >
      {(refreshing || pulled > 10) && (
        <View
          pointerEvents="none"
          style={[
            styles.spinner,
            {
              top: refreshing ? 12 : Math.min(pulled, farEnough) / 2 - 23,
              opacity: pulled ? pulled / farEnough : 1,
            },
          ]}
        >
          <ProgressIndicator size="small" />
        </View>
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1 },
  spinner: {
    position: 'absolute',
    zIndex: 1,
    alignSelf: 'center',
    width: 36,
    height: 36,
    borderRadius: 18,
    backgroundColor: 'white',
    boxShadow: '0 1px 5px rgba(0, 0, 0, 0.3)',
  },
});
