import type { MenuHost } from '#/breeders/menu/breederMenu';
import { AppAlert } from '#/core/alerts';
import { alertRefusal, isErrorShown } from '#/core/requests/refusal';
import type { StatusAction } from './BreederAction';
import { refusalText } from '#/core/requests/refusalText';
import type { Failure } from './useStatusChange';

/** What differs between the screens that change a breeder's status. */
export type StatusHost = {
  /** "Yes", "No" and the other way are offered for archiving, culling and deleting. */
  asksYesNo: boolean;
  /** Questions have no title, question mark or other way, and a success is not told. */
  isPlain: boolean;
  asksDeathReason: boolean;
  undoesButcheringAtOnce: boolean;
  /** The offer to transfer a breeder follows its sale, and isn't part of it. */
  transfersLater: boolean;
  /** What a sale sends. */
  sold: 1 | true;
  /** What the user reads after the breeder's name, where it isn't the usual; null for nothing. */
  done: Partial<Record<StatusAction, string | null>>;
  /** What the user reads when the server refuses. */
  tell: (failure: Failure) => void;
};

function tellAgain({ refusal }: Failure) {
  if (!refusal || isErrorShown(refusal)) return;
  AppAlert.show('Breeder Profile', `${refusalText(refusal) ?? 'Something wrong'} - Please try again.`);
}

export const statusHosts: Record<MenuHost, StatusHost> = {
  list: {
    asksYesNo: false,
    isPlain: false,
    asksDeathReason: true,
    undoesButcheringAtOnce: false,
    transfersLater: false,
    sold: 1,
    done: {},
    tell({ reason, refusal }) {
      if (refusal) alertRefusal(refusal, reason);
    },
  },
  profile: {
    asksYesNo: true,
    isPlain: false,
    asksDeathReason: true,
    undoesButcheringAtOnce: true,
    transfersLater: false,
    sold: true,
    done: {
      Archive: ' has been marked as archive.',
      Delete: ' has been marked as delete.',
      'Undo Butcher': null,
    },
    tell: tellAgain,
  },
  pedigree: {
    asksYesNo: false,
    isPlain: true,
    asksDeathReason: false,
    undoesButcheringAtOnce: true,
    transfersLater: true,
    sold: true,
    done: {},
    tell: tellAgain,
  },
};
