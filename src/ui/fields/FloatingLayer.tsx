import {
  createContext,
  type ReactElement,
  type ReactNode,
  type RefObject,
  useContext,
  useEffect,
  useLayoutEffect,
  useMemo,
  useRef,
  useState,
} from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

type Place = { top: number; left: number; width: number };

type Layer = {
  view: RefObject<View | null>;
  show: (place: Place | null, content: ReactElement) => void;
  hide: () => void;
};

const LayerContext = createContext<Layer | null>(null);

type FloatingLayerProps = {
  style?: StyleProp<ViewStyle>;
  /** A list has opened or changed its height. Its edges are counted from the top of this view. */
  onFloat?: (top: number, bottom: number) => void;
  children: ReactNode;
};

/**
 * Draws the lists that the fields inside it open. Drawn by its own field, a list would lie behind the next card of
 * the form, and on Android it would get no touches outside that field.
 */
export function FloatingLayer({ style, onFloat, children }: FloatingLayerProps) {
  const view = useRef<View>(null);
  const [floating, setFloating] = useState<{ place: Place | null; content: ReactElement } | null>(null);
  const [bottom, setBottom] = useState(0);
  const layer = useMemo(
    () => ({
      view,
      show: (place: Place | null, content: ReactElement) => setFloating({ place, content }),
      hide: () => setFloating(null),
    }),
    [],
  );
  return (
    <LayerContext value={layer}>
      <View ref={view} collapsable={false} style={[style, floating && { minHeight: bottom }]}>
        {children}
        {floating && (
          <View
            style={[styles.floating, floating.place ?? styles.unplaced]}
            onLayout={({ nativeEvent: { layout } }) => {
              if (!floating.place) return;
              setBottom(layout.y + layout.height);
              onFloat?.(layout.y, layout.y + layout.height);
            }}
          >
            {floating.content}
          </View>
        )}
      </View>
    </LayerContext>
  );
}

type FloatingBelowProps = {
  field: RefObject<View | null>;
  /** How far below the top of the field. */
  distance: number;
  children: ReactElement;
};

/** Shows its child below the field, over the content that follows. */
export function FloatingBelow({ field, distance, children }: FloatingBelowProps) {
  const layer = useContext(LayerContext);
  const [place, setPlace] = useState<Place | null>(null);

  useLayoutEffect(() => {
    if (!layer?.view.current) return;
    field.current?.measureLayout(layer.view.current, (left, top, width) =>
      setPlace({ left, top: top + distance, width }),
    );
  }, [layer, field, distance]);

  useLayoutEffect(() => layer?.show(place, children), [layer, place, children]);
  useEffect(() => layer?.hide, [layer]);

  return layer ? null : <View style={[styles.floating, styles.alone, { top: distance }]}>{children}</View>;
}

const styles = StyleSheet.create({
  floating: { position: 'absolute', zIndex: 1 },
  unplaced: { opacity: 0 },
  alone: { left: 0, right: 0 },
});
