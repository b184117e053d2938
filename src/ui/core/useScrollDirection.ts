import {
  createContext,
  type Dispatch,
  type SetStateAction,
  useContext,
  useLayoutEffect,
  useRef,
} from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

/**
 * What lies under the foot of a screen: nothing, or content, through which the user may just be reading on.
 * Until a list has told its size, rows may come.
 */
export type Foot = 'free' | 'covered' | 'reading';

export const FootContext = createContext<Foot>('covered');
export const TellFoot = createContext<Dispatch<SetStateAction<Foot>>>(() => {});

/** A finger is never quite still. */
const step = 8;

/** For a scrolling part of a screen, which takes all of it: what floats over it then steps aside and returns. */
export function useScrollDirection() {
  const tell = useContext(TellFoot);
  const place = useRef({ offset: 0, view: 0, content: 0 });

  // Whatever comes in its place begins at its top, and tells its own size later.
  useLayoutEffect(() => () => tell('covered'), [tell]);

  function follow(change: Partial<typeof place.current>) {
    const before = place.current.offset;
    const now = Object.assign(place.current, change);
    const end = Math.max(0, now.content - now.view);
    // Bouncing back from an end is no turning back.
    const offset = Math.min(Math.max(0, now.offset), end);
    const moved = offset - before;
    const isStill = Math.abs(moved) < step;
    now.offset = isStill ? before : offset;
    if (offset > end - step) tell('free');
    else if (isStill) tell((foot) => (foot === 'free' ? 'covered' : foot));
    else tell(moved > 0 ? 'reading' : 'covered');
  }

  return {
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => follow({ view: nativeEvent.layout.height }),
    onContentSizeChange: (_: number, content: number) => follow({ content }),
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
      follow({ offset: nativeEvent.contentOffset.y }),
  };
}
