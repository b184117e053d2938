import { useEffect, useState } from 'react';

import { ProgressIndicator } from '#/ui/buttons/ProgressIndicator';
import { MasterView } from '#/ui/core/MasterView';
import { BackHeader } from '#/ui/headers/BackHeader';

/** Stands there while the code of a screen is on its way: without a network that is until it is back. */
export function WaitingScreen({ onBack }: { onBack?: () => void }) {
  // The first screen of a tab mostly comes at once, and nothing should flash before it.
  const [isLong, setLong] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setLong(true), 500);
    return () => clearTimeout(timer);
  }, []);
  return (
    <MasterView>
      {onBack && <BackHeader title="" onBack={onBack} />}
      {(onBack || isLong) && <ProgressIndicator />}
    </MasterView>
  );
}
