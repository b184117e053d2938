import { useEffect, useState } from 'react';

import { firstFrame } from '#/core/afterPaint';
import { jsonEntry } from '#/core/storage/entries';

const lastHeight = jsonEntry<number>('message_height');

/**
 * The height of the last message. The next one finds as much room, so that its arrival moves no card away from under a
 * finger. It is undefined until the device has told it, after the first frame: headers and tabs don't wait for the cards.
 */
export function useMessagePlace() {
  const [height, setHeight] = useState<number>();
  useEffect(() => {
    firstFrame()
      .then(lastHeight.read)
      .then(
        (known) => setHeight(known ?? 0),
        () => setHeight(0),
      );
  }, []);
  return { height, keep: (newHeight: number) => void lastHeight.write(newHeight) };
}
