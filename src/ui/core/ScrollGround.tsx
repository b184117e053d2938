import { type ReactNode, useState } from 'react';

import { type Foot, FootContext, TellFoot } from './useScrollDirection';

/** A screen, or the window over it: what floats there steps aside for the scrolling of its own ground alone. */
export function ScrollGround({ children }: { children: ReactNode }) {
  const [foot, setFoot] = useState<Foot>('covered');
  return (
    <TellFoot value={setFoot}>
      <FootContext value={foot}>{children}</FootContext>
    </TellFoot>
  );
}
