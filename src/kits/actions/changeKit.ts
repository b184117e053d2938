/*
 * Sends one change of a kit to the server and decides whether it was accepted. A table holds a
 * rule for each change: its request, and where needed its own test for a refusal, its own message
 * and a follow-up. changeKit runs the parts in that order and gives a boolean, which the caller
 * uses to close dialogs and reload the kits.
 */
import type { Breeder } from '#/api/breeders/Breeder';
import type { Kit } from '#/api/kits/Kit';
import { kitRecord, KitService } from '#/api/kits/KitService';
import type { Litter } from '#/api/litters/Litter';
import type { Outcome } from '#/api/records';
import { AppAlert } from '#/core/alerts';
import { mixpanelEvent } from '#/core/analytics';
import { MixPanelType } from '#/core/enums/usageEvents';
import { AppEventBus, EventSubscription } from '#/core/events';
import { setReview } from '#/core/rating/setReview';
import { readModifyWrite } from '#/core/records/readModifyWrite';
import type { Answer } from '#/core/requests/Answer';
import { alertRefusal, isErrorShown, isRefused } from '#/core/requests/refusal';
import { refusalText } from '#/core/requests/refusalText';
import { showActiveLitters } from '#/core/showActiveLitters';
import type { KitChange } from './kitMenuEntries';
import { isSaleRefused, tellSaleRefused } from './kitSale';

/**
 * Only the answer to 'Breeder' is expected to carry a breeder; the other rules ignore it.
 */
type ChangeAnswer = Answer<Outcome & { breeder?: Breeder }>;

/**
 * Whatever a rule leaves out falls back to isRefused and alertRefusal, or to no follow-up.
 */
type Rule = {
  request: (kit: Kit, litter: Litter) => Promise<ChangeAnswer>;
  isRefused?: (answer: ChangeAnswer) => boolean;
  /** Replaces the message about a refusal. */
  tell?: (answer: ChangeAnswer) => void;
  /**
   * Runs only after an accepted answer, and isn't awaited.
   */
  after?: (kit: Kit, answer: ChangeAnswer) => void;
};

/**
 * Both directions share one request, told apart by the flag, and one message.
 */
const archiving = (undo: boolean): Rule => ({
  request: ({ id }) => KitService.archive(id, undo),
  tell(answer) {
    if (isErrorShown(answer)) return;
    AppAlert.show('Failed Archive', refusalText(answer) ?? 'Something wrong - Please try again.');
  },
});

/**
 * Being a full Record, the table fails to compile when a new KitChange has no rule.
 */
const rules: Record<KitChange, Rule> = {
  'Undo Sold': {
    // Ending a sale uses the same call as a sale, with null in place of the price and true as the
    // third argument.
    request: ({ id }) => KitService.sold(id, null, true),
    isRefused: isSaleRefused,
    tell: tellSaleRefused,
    after: showActiveLitters,
  },
  Died: { request: ({ id }) => KitService.died(id) },
  Breeder: {
    request: ({ id }) => KitService.makeBreeder(id),
    // Success without a breeder counts as a refusal: an ok answer with empty data makes changeKit
    // return false, and the follow-up below is skipped.
    isRefused: (answer) => isRefused(answer) || !answer.data?.breeder,
    after({ id }, { data }) {
      setReview('breed');
      mixpanelEvent(MixPanelType.KitTransformedToBreeder, { 'Kit ID': id, 'Breeder ID': data?.breeder?.id });
      showActiveLitters();
    },
  },
  Cull: { request: ({ id }) => KitService.cull(id) },
  'Undo Cull': { request: ({ id }) => KitService.cull(id, true) },
  'Undo Butcher': {
    // The kit is asked for again by its id and that record is sent, not the copy from the list,
    // which may be out of date. undoButcher takes a list, hence the list of one.
    request: ({ id }, litter) =>
      readModifyWrite(
        {
          record: kitRecord(id),
          ask: () => KitService.get(id),
          send: (kits: Kit[]) => KitService.undoButcher(litter.id, kits),
        },
        (newest) => [newest],
      ),
  },
  Archive: archiving(false),
  UnArchive: archiving(true),
  Delete: {
    request: ({ id }) => KitService.delete(id),
    after: () => AppEventBus.publish(EventSubscription.RefreshDashboard),
  },
};

/** Asks the server for a change. True when it was accepted; otherwise the user has been told why not. */
export async function changeKit(change: KitChange, kit: Kit, litter: Litter): Promise<boolean> {
  const rule = rules[change];
  // The client tells about a request that failed.
  const answer = await rule.request(kit, litter).catch(() => null);
  // A failed request became null above, so no second message is shown here.
  if (!answer) return false;
  if ((rule.isRefused ?? isRefused)(answer)) {
    (rule.tell ?? alertRefusal)(answer);
    return false;
  }
  // Comes before the return, so events are published before the caller reloads its own list.
  rule.after?.(kit, answer);
  return true;
}
