import type { Breeder } from '#/api/breeders/Breeder';
import type { Id } from '#/api/records';
import type { MenuHost } from '#/breeders/menu/breederMenu';
import type { Dispatch } from '#/state/Action';
import { BreederActions } from '#/state/breeders/BreederActions';
import type { StatusCallbacks } from '#/state/breeders/statusCreator';
import type { StatusAction } from './BreederAction';

type Change = (dispatch: Dispatch) => Promise<void>;

type Rule = {
  change: (breeder: Breeder, callbacks: StatusCallbacks, host: MenuHost) => Change;
  title?: (name: string) => string;
  /** What follows "Do you want to "; the action and the name when left out. */
  question?: (name: string) => string;
  /** What the user reads after the name. */
  done: string;
  /** The other way that the question offers. */
  other?: 'Archive' | 'Delete';
};

const deletion = ({ onProgressCompleted, onError }: StatusCallbacks) => ({
  onSuccess: () => onProgressCompleted?.(),
  onError,
});

/** What can become of a breeder, and the way back from it. */
export const breederActions: Record<StatusAction, Rule> = {
  Delete: {
    change: ({ id }, callbacks) => BreederActions.deleteBreeder(id, deletion(callbacks)),
    title: (name) => `Delete ${name}`,
    done: ' has been deleted.',
    other: 'Archive',
  },
  Archive: {
    change: ({ id }, callbacks) => BreederActions.markAsArchivedStatus(id, true, callbacks),
    title: (name) => `Archived ${name}`,
    done: ' has been marked as archived.',
    other: 'Delete',
  },
  Unarchive: {
    change: ({ id }, callbacks) => BreederActions.markAsArchivedStatus(id, false, callbacks),
    done: ' has been marked as unarchive.',
  },
  Cull: {
    change: ({ id }, callbacks) => BreederActions.markAsCulledStatus(id, true, callbacks),
    done: ' has been marked as culled.',
    other: 'Delete',
  },
  Uncull: {
    change: ({ id }, callbacks) => BreederActions.markAsCulledStatus(id, false, callbacks),
    done: ' has been marked as unculled.',
  },
  Died: {
    change: ({ id }, callbacks) => BreederActions.markAsDiedStatus(id, { died: true }, callbacks),
    title: () => 'Mark as dead',
    question: (name) => `mark ${name} as dead`,
    done: ' has been marked as dead.',
  },
  'Undo Died': {
    change: ({ id }, callbacks) => BreederActions.markAsDiedStatus(id, { died: false }, callbacks),
    question: (name) => `mark ${name} as alive`,
    done: ' has been marked as revived.',
  },
  'Undo Butcher': {
    change: ({ id }, callbacks, host) =>
      BreederActions.markAsButcheredStatus(
        id,
        (newest) => ({ breeders: host === 'list' ? newest : [newest], butchered: 0 }),
        callbacks,
      ),
    done: ' has been marked as revived.',
  },
  Unsold: {
    change: ({ id }, callbacks) => BreederActions.markAsSoldStatus(id, { sold: false }, callbacks),
    question: (name) => `unmark ${name} sold`,
    done: ' has been marked as unsold.',
  },
};

export type HerdAction = 'Archive' | 'Cull' | 'Delete';

type HerdRule = {
  change: (breeders: Id[], callbacks: StatusCallbacks) => Change;
  question: string;
  done: string;
};

/** What can become of several breeders at once. There is no common way back. */
export const herdActions: Record<HerdAction, HerdRule> = {
  Archive: {
    change: (breeders, callbacks) => BreederActions.markAsArchivedMultiple({ breeders }, callbacks),
    question: 'Archived the following Breeders?',
    done: 'These breeders marked as archived.',
  },
  Cull: {
    change: (breeders, callbacks) => BreederActions.markAsCulledMultipleStatus({ breeders }, callbacks),
    question: 'Cull the following Breeders?',
    done: 'These Breeders has been marked as culled',
  },
  Delete: {
    change: (breeders, callbacks) => BreederActions.deleteBreederMultiple({ breeders }, deletion(callbacks)),
    question: 'that you want to delete following Breeders ',
    done: 'These Breeders are deleted successfully.',
  },
};
