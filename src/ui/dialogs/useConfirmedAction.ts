import { useState } from 'react';

import { invalidateAfterFailure } from '#/core/invalidateAfterFailure';
import type { Answer } from '#/core/requests/Answer';
import { alertRefusal, isRefused } from '#/core/requests/refusal';

/** Which of a dialog's two actions was performed, and for what. */
type Performed<Target> = { target: Target; isOther: boolean };

type ConfirmedAction<Target, Data> = {
  run: (target: Target) => Promise<Answer<Data>>;
  /** What the dialog's extra button does, such as archiving instead of deleting. */
  runOther?: (target: Target) => Promise<Answer<Data>>;
  /** A further condition for success, such as a true `status` in the answer. */
  isAccepted?: (data: Data | null, performed: Performed<Target>) => boolean;
  onDone?: (target: Target, done: { data: Data | null; isOther: boolean }) => void;
  /** Replaces the message about a refusal. Without an `answer` the user has seen a message already. */
  onFailed?: (answer: Answer<Data> | undefined, performed: Performed<Target>) => void;
};

/**
 * An action that asks first. `ask` opens the dialog for a record; `question` holds the matching properties of
 * `ActionConfirmationModal`, `deletion` those of `DeleteConfirmationModal`. The dialog shows its progress
 * until the server has answered, and closes whatever the answer is.
 */
export function useConfirmedAction<Target, Data = unknown>({
  run,
  runOther,
  isAccepted,
  onDone,
  onFailed,
}: ConfirmedAction<Target, Data>) {
  const [target, setTarget] = useState<Target | null>(null);
  const visible = target !== null;
  const cancel = () => setTarget(null);

  async function perform(isOther: boolean) {
    const request = isOther ? runOther : run;
    if (target === null || !request) return;
    // The dialog may be open for another record by now, and then stays open.
    const close = () => setTarget((asked) => (asked === target ? null : asked));
    const performed = { target, isOther };
    let answer: Answer<Data>;
    try {
      answer = await request(target);
    } catch {
      close();
      void invalidateAfterFailure();
      onFailed?.(undefined, performed);
      return;
    }
    close();
    const isDone = !isRefused(answer) && isAccepted?.(answer.data, performed) !== false;
    if (isDone) onDone?.(target, { data: answer.data, isOther });
    else if (onFailed) onFailed(answer, performed);
    else alertRefusal(answer);
  }

  const confirm = () => void perform(false);
  const confirmOther = () => void perform(true);
  return {
    /** The record that the dialog asks about. */
    target,
    ask: (about: Target) => setTarget(about),
    question: {
      visible,
      onYesPress: confirm,
      onOtherActionPress: confirmOther,
      onRequestClose: cancel,
    },
    deletion: { visible, onDelete: confirm, onOtherPress: confirmOther, onCancel: cancel },
  };
}
