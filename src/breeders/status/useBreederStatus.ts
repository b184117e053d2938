import { useRef, useState } from 'react';

import type { MenuHost } from '#/breeders/menu/breederMenu';
import { AppAlert } from '#/core/alerts';
import type { BreederAction, StatusAction } from './BreederAction';
import { breederActions, herdActions, type HerdAction } from './breederActions';
import { statusHosts } from './statusHosts';
import { isHerd, statusQuestion, statusSuccess, type StatusTarget } from './statusTexts';
import { useBreederSale } from './useBreederSale';
import { useStatusChange } from './useStatusChange';

/** An action and the breeders for which it was started, whatever is opened or marked meanwhile. */
type Pending = { action: StatusAction; target: StatusTarget; step: 'asking' | 'reason' | 'working' };

/**
 * The status changes of breeders, from the menu to the server's answer. It hands out what the dialogs and sheets
 * show; `onDone` brings the screen up to date.
 */
export function useBreederStatus(
  hostName: MenuHost,
  onDone: (action: BreederAction, target: StatusTarget, isUnfinished: boolean) => void,
) {
  const host = statusHosts[hostName];
  const change = useStatusChange();
  const sale = useBreederSale(host, (target, isUnfinished) => onDone('Sold', target, isUnfinished));
  const [pending, setPending] = useState<Pending | null>(null);
  // The dialog still shows its question while it fades out.
  const asked = useRef(pending);
  asked.current = pending ?? asked.current;

  async function perform(now: Pending, action = now.action) {
    const { target } = now;
    const failure = await change((callbacks) => {
      if (!isHerd(target)) return breederActions[action].change(target, callbacks, hostName);
      const ids = target.map(({ id }) => id);
      return herdActions[action as HerdAction].change(ids, callbacks);
    });
    // Only if no other action was started while this one was saved.
    setPending((latest) => (latest === now ? null : latest));
    if (failure) return host.tell(failure);
    const text = statusSuccess(action, target, host, action !== now.action);
    if (text) AppAlert.show('Success', text);
    onDone(action, target, false);
  }

  function onSwipeActionPress(action: BreederAction, target: StatusTarget) {
    if (action === 'Sold') return sale.start(target);
    const isAtOnce = action === 'Undo Butcher' && host.undoesButcheringAtOnce;
    const next: Pending = { action, target, step: isAtOnce ? 'working' : 'asking' };
    setPending(next);
    if (isAtOnce) void perform(next);
  }

  async function onConfirmPressed() {
    if (!pending) return;
    const needsReason = pending.action === 'Died' && pending.step === 'asking' && host.asksDeathReason;
    if (needsReason) setPending({ ...pending, step: 'reason' });
    else await perform(pending);
  }

  async function onOtherPress() {
    const other = pending && breederActions[pending.action].other;
    if (other) await perform(pending, other);
  }

  const onReponseError = () => setPending(null);

  const { action, target } = asked.current ?? {};
  const breeder = target && !isHerd(target) ? target : undefined;
  const isAsking = pending?.step === 'asking';
  const isYesNo = host.asksYesNo && Boolean(action && breederActions[action].other);
  return {
    onSwipeActionPress,
    /** Nothing else shows that the server is being asked. */
    isProcessing: pending?.step === 'working',

    /** For `DeleteConfirmationModal`. */
    deletion: {
      ...(action && target && statusQuestion(action, target, host)),
      visible: isAsking && !isYesNo,
      onDelete: onConfirmPressed,
      onOtherPress,
      onCancel: onReponseError,
    },
    /** For `ActionConfirmationModal`. */
    question: {
      visible: isAsking && isYesNo,
      actionType: action,
      itemName: breeder?.name,
      onYesPress: onConfirmPressed,
      onOtherActionPress: onOtherPress,
      onRequestClose: onReponseError,
    },
    /** For the sheet with `DeathReasonPicker`. */
    deathReason: {
      visible: pending?.step === 'reason',
      breederId: breeder?.id,
      subject: breeder?.name,
      isFromKits: false,
      afterSave: onConfirmPressed,
      closeModal: onReponseError,
    },
    /** For the sheet with `KitSell`, or the two steps of the pedigree. */
    sale: sale.form,
  };
}
