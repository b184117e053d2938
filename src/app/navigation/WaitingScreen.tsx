import { ProgressIndicator } from '#/ui/buttons/ProgressIndicator';
import { MasterView } from '#/ui/core/MasterView';
import { BackHeader } from '#/ui/headers/BackHeader';

/** Stands there while the code of a screen is on its way: without a network that is until it is back. */
export function WaitingScreen({ onBack }: { onBack?: () => void }) {
  return (
    <MasterView>
      {onBack && (
        <>
          <BackHeader title="" onBack={onBack} />
          <ProgressIndicator />
        </>
      )}
    </MasterView>
  );
}
