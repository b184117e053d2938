import type { Litter } from '#/api/litters/Litter';
import { litterName } from '#/api/litters/litterName';
import { LitterService } from '#/api/litters/LitterService';
import type { Id, Outcome } from '#/api/records';
import { AppAlert } from '#/core/alerts';
import { ActionType } from '#/core/enums/recordActions';
import type { Answer } from '#/core/requests/Answer';
import { alertRefusal } from '#/core/requests/refusal';
import { useConfirmedAction } from '#/ui/dialogs/useConfirmedAction';
import type { LitterErrand, LitterHost } from './litterMenuEntries';

/** The changes of a litter that are asked about first. */
export type LitterAction = Extract<LitterErrand, 'Archive' | 'Unarchive' | 'Delete' | 'Undo Butcher'>;

type Rule = {
  change: (litterId: Id) => Promise<Answer<Outcome>>;
  /** What the question offers beside it. */
  other?: LitterAction;
};

const rules: Record<LitterAction, Rule> = {
  Archive: { change: (id) => LitterService.archive(id), other: 'Delete' },
  Unarchive: { change: (id) => LitterService.archive(id, true) },
  Delete: { change: LitterService.delete, other: 'Archive' },
  'Undo Butcher': { change: LitterService.undoButcher },
};

export const isLitterAction = (errand: LitterErrand): errand is LitterAction => errand in rules;

type Change = { action: LitterAction; litter: Litter };

/** The dialog offers a second way, and the user may have taken that. */
const chosen = ({ action }: Change, isOther: boolean) => (isOther && rules[action].other) || action;

/** Archives, deletes and brings back litters, once the user has agreed. `onDone` brings the screen up to date. */
export function useLitterStatus(host: LitterHost, onDone: (action: LitterAction, litter: Litter) => void) {
  const { ask, target, question, deletion } = useConfirmedAction<Change, Outcome>({
    run: ({ action, litter }) => rules[action].change(litter.id),
    runOther: (change) => rules[chosen(change, true)].change(change.litter.id),
    isAccepted: (data, { target: change, isOther }) =>
      chosen(change, isOther) !== 'Delete' || Boolean(data?.status),
    onDone(change, { isOther }) {
      const action = chosen(change, isOther);
      if (action === 'Delete' && host === 'list') AppAlert.show('Success', 'Litter deleted successfully');
      onDone(action, change.litter);
    },
    onFailed(answer, { target: change, isOther }) {
      const isDeleting = chosen(change, isOther) === 'Delete';
      alertRefusal(answer, isDeleting ? 'Failed to delete recored.' : undefined);
    },
  });

  const isUnarchiving = target?.action === 'Unarchive';
  return {
    ask: (action: LitterAction, litter: Litter) => ask({ action, litter }),
    /** For `ActionConfirmationModal`. */
    question: {
      ...question,
      visible: question.visible && !isUnarchiving,
      actionType: target?.action ?? ActionType.None,
      itemName: host === 'profile' ? target?.litter.given_id : 'this litter',
      subject: target && litterName(target.litter),
    },
    /** For `DeleteConfirmationModal`. */
    unarchiving: {
      ...deletion,
      visible: isUnarchiving,
      message: 'unarchive this litter',
      subject: target && litterName(target.litter),
      deleteTitle: 'Unarchive',
      deletingTitle: 'Unarchiving...',
    },
  };
}
