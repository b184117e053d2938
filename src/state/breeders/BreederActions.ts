/*
 * Supplies the screens with the actions that load, save, delete and change the status of breeders.
 * Most of them only describe a request and its success action, and leave dispatching, alerts and
 * callbacks to `saveCreator`, `deleteCreator` or `statusCreator`. Saves report through alerts and
 * the returned answer, while deletions and status changes report through the caller's callbacks.
 * After an accepted save, the cache and usage counts are brought up to date here.
 */
import type { Breeder, BreederList } from '#/api/breeders/Breeder';
import { breederRecord, BreederService } from '#/api/breeders/BreederService';
import { saveBreeder } from '#/api/breeders/saveBreeder';
import type { BreederSale, ButcheringUndo } from '#/api/breeders/statusBodies';
import { setBreeder, setBreederLitters, updateBreedersList } from '#/api/LocalCache';
import type { Id } from '#/api/records';
import { mixpanelEvent } from '#/core/analytics';
import { MixPanelType } from '#/core/enums/usageEvents';
import { setReview } from '#/core/rating/setReview';
import { readModifyWrite } from '#/core/records/readModifyWrite';
import { isRefused } from '#/core/requests/refusal';
import type { Query } from '#/core/requests/queryStringBuilder';
import type { Action, Dispatch } from '#/state/Action';
import { ActionTypes } from '#/state/ActionTypes';
import { deleteCreator, type DeleteCallbacks } from './deleteCreator';
import { loadBreeder } from './loadBreeder';
import { saveCreator } from './saveCreator';
import { statusCreator, type StatusCallbacks } from './statusCreator';

/**
 * Taken from the signature of `saveBreeder`, so the two can't drift apart.
 */
type BreederChange = { id: Id; change: Parameters<typeof saveBreeder>[1] };
type Several = { breeders: Id[] };

/**
 * Builds the success action of a status change; `type` must be a key of `ActionTypes`, so a
 * misspelt one doesn't compile.
 */
const changed = (type: keyof typeof ActionTypes, payload: object): Action => ({
  type: ActionTypes[type],
  payload,
});

/**
 * Adds a new breeder to the device's list. On a slow network, the next breeder's ID is suggested from that list, and
 * would otherwise be the same again.
 */
function keepInList(breeder: Breeder | undefined) {
  // Without a sex there is no telling which group the breeder belongs to. Anything other than
  // 'buck' goes to the does.
  if (!breeder?.sex) return;
  const group = breeder.sex === 'buck' ? 'bucks' : 'does';
  // After a lost answer the list may have it already.
  const others = (list: BreederList) => list[group].filter(({ id }) => id !== breeder.id);
  // If no list is cached, the empty value is passed back as it is, rather than starting a list
  // that would hold this breeder alone. Otherwise the entry moves to the end of its group: does
  // with ids 5, 8 and a new 5 become 8, 5.
  void updateBreedersList((list) => list && { ...list, [group]: [...others(list), breeder] });
}

export const BreederActions = {
  // Empties the shared profile first, so the previous breeder doesn't show while this one loads.
  breederFetch: (id: Id) => loadBreeder(id, { blank: true }),

  /** Shows a breeder that the screen already holds. */
  dbFetchBreeder: (breeder: Breeder): Action => ({
    type: ActionTypes.FETCH_BREEDER_ITEM_SUCCESS,
    payload: breeder,
  }),

  // Resolves after a failure as well, so callers learn the outcome from the store and not from a
  // rejection.
  breederLittersFetch: (id: Id, query: Query) => async (dispatch: Dispatch) => {
    dispatch({ type: ActionTypes.FETCH_BREEDER_LITTERS });
    try {
      const answer = await BreederService.getLittersByBreeder(id, query);
      // A refusal is thrown to join network failures in the catch below. An empty array is truthy
      // and passes, so a breeder whose last litter is gone still updates cache and store.
      if (isRefused(answer) || !answer.data) throw new Error('The server gave no litters');
      // Not awaited: the screen gets its litters without waiting for the cache.
      void setBreederLitters(answer.data, id);
      dispatch({ type: ActionTypes.FETCH_BREEDER_LITTERS_SUCCESS, payload: answer.data });
    } catch (error) {
      // The text keeps the error's name, for example "Error: The server gave no litters".
      dispatch({ type: ActionTypes.FETCH_BREEDER_LITTERS_FAIL, payload: String(error) });
    }
  },

  createBreeder: saveCreator({
    request: BreederService.createBreeder,
    formField: 'tattoo',
    // Runs only after an accepted answer. The data may still be null, hence the optional chaining;
    // `keepInList` then does nothing.
    onSaved(data) {
      mixpanelEvent(MixPanelType.CreateBreeder, { 'Breeder ID': data?.breeder?.id });
      keepInList(data?.breeder);
      // Adds one to the `breederCount` of the review record.
      setReview('breeder');
    },
    message: 'New Breeder Added Successfully',
  }),

  /** Gets the newest breeder from the server, and saves what `change` makes of it. */
  updateBreeder: saveCreator({
    // `saveCreator` passes on a single body, so id and change travel together and are taken apart
    // here.
    request: ({ id, change }: BreederChange) => saveBreeder(id, change),
    formField: 'tattoo',
    // The answer is cached under the id that was asked for, so that the next read from the cache
    // gives the saved state.
    onSaved(breeder, { id }) {
      mixpanelEvent(MixPanelType.UpdateBreeder, { 'Breeder ID': breeder?.id });
      void setBreeder(breeder, id);
    },
    message: 'Breeder Updated Successfully',
    closesFirst: true,
  }),

  updateMultipleBreeder: saveCreator({
    request: BreederService.updateMultiple,
    message: 'Breeder Updated Successfully',
  }),

  // Only the single deletion names its breeder in the action's payload; the deletion of several
  // sends an empty one.
  deleteBreeder: (id: Id, callbacks?: DeleteCallbacks) =>
    deleteCreator(() => BreederService.deleteBreeder(id), { breederId: id }, callbacks),

  deleteBreederMultiple: (body: Several, callbacks?: DeleteCallbacks) =>
    deleteCreator(() => BreederService.deleteBreederMultiple(body), {}, callbacks),

  // `culled` works both ways, true to set the status and false to take it back. The success action
  // is the same for both, and `breederDataReducer` only clears `isProgress` on it.
  markAsCulledStatus: (id: Id, culled: boolean, callbacks?: StatusCallbacks) =>
    statusCreator(
      {
        request: () => BreederService.markAsCulled(id, { culled }),
        success: changed('CULL_BREEDER_SUCCESS', { breederId: id }),
      },
      callbacks,
    ),

  markAsArchivedStatus: (id: Id, archived: boolean, callbacks?: StatusCallbacks) =>
    statusCreator(
      {
        request: () => BreederService.markAsArchived(id, { archived }),
        success: changed('ARCHIVE_BREEDER_SUCCESS', { breederId: id }),
      },
      callbacks,
    ),

  // Taking a sale back needs no sale details, so `{ sold: false }` is enough. With `tellsReason`
  // the server's own sentence reaches `onError`, such as "Bella is sold already."
  markAsSoldStatus: (id: Id, body: BreederSale | { sold: false }, callbacks?: StatusCallbacks) =>
    statusCreator(
      {
        request: () => BreederService.markAsSold(id, body),
        success: changed('SOLD_BREEDER_SUCCESS', { breederId: id }),
        tellsReason: true,
      },
      callbacks,
    ),

  markAsDiedStatus: (id: Id, body: { died: boolean }, callbacks?: StatusCallbacks) =>
    statusCreator(
      {
        request: () => BreederService.markAsDied(id, body),
        success: changed('BUTCHER_DIED_SUCCESS', { breederId: id }),
      },
      callbacks,
    ),

  /** Gets the newest breeder from the server, and sends what `change` makes of it. */
  markAsButcheredStatus:
    (id: Id, change: (newest: Breeder) => ButcheringUndo, callbacks?: StatusCallbacks) =>
    (dispatch: Dispatch) => {
      // Sent without a payload, which the reducer reads as true. The `failure` action below has
      // the same type with payload false, so a failed attempt ends the progress that this line
      // began.
      dispatch({ type: ActionTypes.BUTCHERED_BREEDER });
      const steps = {
        request: () =>
          readModifyWrite(
            {
              record: breederRecord(id),
              // `change` works on the breeder fetched here, not on the copy a screen holds, which
              // may be out of date.
              ask: () => BreederService.getBreeder(id),
              send: (body: ButcheringUndo) => BreederService.markAsButchered(id, body),
            },
            change,
          ),
        needsData: true,
        success: changed('BUTCHERED_BREEDER_SUCCESS', { breederId: id }),
        failure: { type: ActionTypes.BUTCHERED_BREEDER, payload: false },
      };
      // The creator's result is called with `dispatch` directly, so its promise goes back to the
      // caller.
      return statusCreator(steps, callbacks)(dispatch);
    },

  markAsCulledMultipleStatus: (body: Several, callbacks?: StatusCallbacks) =>
    statusCreator(
      {
        request: () => BreederService.markAsCulledMultiple(body),
        success: changed('CULL_BREEDER_SUCCESS', {}),
      },
      callbacks,
    ),

  markAsArchivedMultiple: (body: Several, callbacks?: StatusCallbacks) =>
    statusCreator(
      {
        request: () => BreederService.markAsArchivedMultiple(body),
        success: changed('ARCHIVE_BREEDER_SUCCESS', { breederId: body }),
      },
      callbacks,
    ),

  // Takes no `onProgress`, so a caller has to show by itself that the request has begun.
  markAsSoldStatusMultiple: (
    body: Several & { email?: string; value: number | string },
    callbacks?: Omit<StatusCallbacks, 'onProgress'>,
  ) =>
    statusCreator(
      {
        request: () => BreederService.markAsSoldMultiple(body),
        success: changed('SOLD_BREEDER_SUCCESS', {}),
        tellsReason: true,
      },
      callbacks,
    ),

  /** Offers a sold breeder to the account of this address. */
  transferBreeder: (id: Id, body: { email: string }, callbacks?: StatusCallbacks) =>
    statusCreator({ request: () => BreederService.transferBreeder(id, body), tellsReason: true }, callbacks),
};
