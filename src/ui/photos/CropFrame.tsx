import { Image } from 'expo-image';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector, GestureHandlerRootView } from 'react-native-gesture-handler';

import { palette } from '#/ui/core/palette';
import { type CropView, filledView, type PictureSize, shownSize } from './cropView';

type CropFrameProps = {
  path: string;
  /** The picture's size as it is turned now. */
  picture: PictureSize;
  quarterTurns: number;
  /** Width and height of the frame. */
  side: number;
  view: CropView;
  onMove: (view: CropView) => void;
};

/** A square over a picture, which is moved and pinched below it. */
export function CropFrame({ path, picture, quarterTurns, side, view, onMove }: CropFrameProps) {
  const start = useRef(view);
  const move = (change: Partial<CropView>) => onMove(filledView({ ...view, ...change }, picture, side));

  const pan = Gesture.Pan()
    .runOnJS(true)
    .onStart(() => {
      start.current = { ...start.current, x: view.x, y: view.y };
    })
    .onUpdate(({ translationX, translationY }) =>
      move({ x: start.current.x + translationX, y: start.current.y + translationY }),
    );
  const pinch = Gesture.Pinch()
    .runOnJS(true)
    .onStart(() => {
      start.current = { ...start.current, zoom: view.zoom };
    })
    .onUpdate(({ scale }) => move({ zoom: start.current.zoom * scale }));

  const { width, height } = shownSize(picture, side, view.zoom);
  const isUpright = quarterTurns % 2 === 0;
  return (
    <GestureHandlerRootView style={styles.space}>
      <GestureDetector gesture={Gesture.Simultaneous(pan, pinch)}>
        <View collapsable={false} style={[styles.frame, { width: side, height: side }]}>
          {/* Takes no touches itself, because a browser would drag the picture out of the page. */}
          <View
            pointerEvents="none"
            style={{
              transform: [
                { translateX: view.x },
                { translateY: view.y },
                { rotate: `${quarterTurns * 90}deg` },
              ],
            }}
          >
            <Image
              source={path}
              style={{ width: isUpright ? width : height, height: isUpright ? height : width }}
            />
          </View>
        </View>
      </GestureDetector>
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({
  space: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  frame: {
    alignItems: 'center',
    justifyContent: 'center',
    outlineWidth: 2,
    outlineStyle: 'solid',
    outlineColor: palette.white,
    overflow: 'hidden',
  },
});
