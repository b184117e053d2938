import { useEffect, useState } from 'react';

import { jsonEntry } from '#/core/storage/entries';

const lastHeight = jsonEntry<number>('message_height');

/**
 * The height of the last message, undefined until the device has told it. The next message finds as much room, so that
 * its arrival moves no card away from under a finger.
 */
export function useMessagePlace() {
  const [height, setHeight] = useState<number>();
  useEffect(() => {
    lastHeight.read().then(
      (known) => setHeight(known ?? 0),
      () => setHeight(0),
    );
  }, []);
  return { height, keep: (newHeight: number) => void lastHeight.write(newHeight) };
}
