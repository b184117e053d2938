/*
 * Joins the update flow to the card and shows it in a window of its own. The flow says whether
 * there is something to show, and `whenNoneIsOpen` says when there is room for it. A departing
 * card keeps its state until `gone`, so the window stays up for the whole exit.
 */
import { useEffect, useState } from 'react';

import { AppWindow } from '#/ui/core/AppWindow';
import { whenNoneIsOpen } from '#/ui/core/windowOrder';

import { UpdateCard, type UpdateCardOptions } from './UpdateCard';
import { canPutOff, UpdateState } from './updateFlow';
import { updateTexts } from './updateTexts';
import { useUpdateFlow, type UpdateFlowOptions } from './useUpdateFlow';

export type UpdateDialogOptions = UpdateFlowOptions & UpdateCardOptions;

/** Offers newer packages of the app, above every screen. */
export function UpdateDialog(options: UpdateDialogOptions) {
  const { flow, updateNow, putOff, gone, restartNow } = useUpdateFlow(options);
  const isWanted = flow.state !== UpdateState.None && !options.isSilentUpdate;
  const [isFree, setFree] = useState(false);

  // The answer may come while a breeder fills in a sheet, which isn't pushed aside.
  useEffect(() => {
    // Waits anew for each offer, since another window may have opened since the last one.
    if (!isWanted) return setFree(false);
    return whenNoneIsOpen(() => setFree(true));
  }, [isWanted]);

  // The default must match the card's own, or buttons and texts would disagree. When this is
  // false, the back action does nothing and the card has no button for later.
  const isPutOff = canPutOff(flow, options.storeMandatoryUpdate ?? true);
  return (
    <AppWindow
      animation="none"
      veil="transparent"
      label={updateTexts(options).title(flow.state)}
      visible={isWanted && isFree}
      onBack={() => isPutOff && putOff()}
    >
      <UpdateCard
        {...options}
        flow={flow}
        onGone={gone}
        onLater={isPutOff ? putOff : undefined}
        onNow={flow.state === UpdateState.Updated ? restartNow : () => void updateNow()}
      />
    </AppWindow>
  );
}
