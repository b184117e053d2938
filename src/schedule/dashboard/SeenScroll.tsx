import { createContext, type ReactNode, useContext, useState } from 'react';
import { Dimensions, ScrollView, type StyleProp, type ViewStyle } from 'react-native';

import { useScrollDirection } from '#/ui/core/useScrollDirection';

/** How far one must scroll until something new may come into sight. */
const step = 200;

const SeenTo = createContext(0);

/** How far down the content has been in sight, or nearly so. */
export const useSeenTo = () => useContext(SeenTo);

type SeenScrollProps = { style: StyleProp<ViewStyle>; children: ReactNode };

/** A scrolling page that knows what of it has been seen. Only what asks for that is drawn again while it scrolls. */
export function SeenScroll({ style, children }: SeenScrollProps) {
  const followScroll = useScrollDirection();
  const [seenTo, setSeenTo] = useState(() => Dimensions.get('window').height);
  return (
    <ScrollView
      contentContainerStyle={style}
      scrollEventThrottle={100}
      showsVerticalScrollIndicator={false}
      {...followScroll}
      onScroll={(event) => {
        followScroll.onScroll(event);
        const { contentOffset, layoutMeasurement } = event.nativeEvent;
        const bottom = Math.ceil((contentOffset.y + layoutMeasurement.height) / step) * step;
        setSeenTo((before) => Math.max(before, bottom));
      }}
    >
      <SeenTo value={seenTo}>{children}</SeenTo>
    </ScrollView>
  );
}
