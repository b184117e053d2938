import { type ReactNode, useState } from 'react';

import { ScrollListeners } from './useScrollWay';

/** A screen, or the window over it: what floats there steps aside for the scrolling of its own ground alone. */
export function ScrollGround({ children }: { children: ReactNode }) {
  const [listeners] = useState(() => new Set<(isReadingOn: boolean) => void>());
  return <ScrollListeners value={listeners}>{children}</ScrollListeners>;
}
