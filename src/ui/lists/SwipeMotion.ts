import { Animated } from 'react-native';

import { isBrowser } from '#/platform/device';
import { swallowClick } from '#/ui/core/swallowClick';

let openRow: SwipeMotion | null = null;

/** Of all swiped rows one is open at a time. Lists close it when they scroll. */
export const closeSwipedRow = () => openRow?.settle(0);

/** How far a row may go to the left, as a negative number, and to the right. */
export type SwipeRoom = readonly [left: number, right: number];

/** Where a row stands between its actions, while a finger moves it and after. */
export class SwipeMotion {
  offset = new Animated.Value(0);
  private rest = 0;

  /** `onMoved` runs when the row leaves its place, and when it is back. */
  constructor(private onMoved: (isMoved: boolean) => void) {}

  start = () => {
    if (openRow !== this) closeSwipedRow();
    openRow = this;
    this.onMoved(true);
  };

  drag(distance: number, [left, right]: SwipeRoom) {
    const give = 5;
    const place = Math.min(this.rest + distance, right && right + give);
    this.offset.setValue(Math.max(place, left && left - give));
  }

  /** Lets go: the row comes to rest at the nearest stop in the direction of the finger. */
  release(distance: number, velocity: number, [left, right]: SwipeRoom) {
    if (isBrowser) swallowClick();
    const place = this.rest + distance + velocity * 0.1;
    this.settle(right && place > right / 2 ? right : left && place < left / 2 ? left : 0);
  }

  settle(place: number) {
    this.rest = place;
    if (!place && openRow === this) openRow = null;
    Animated.timing(this.offset, { toValue: place, duration: 180, useNativeDriver: !isBrowser }).start(
      ({ finished }) => finished && !place && this.onMoved(false),
    );
  }
}
