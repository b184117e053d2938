/*
 * Follows the loading of one breeder's litters, from request to result. The handlers return only
 * the fields that change, so the litters already shown stay in place during a reload and after a
 * failure; an empty answer replaces them.
 */
import type { Litter } from '#/api/litters/Litter';
import { reducerOf } from '#/state/Action';
import { ActionTypes } from '#/state/ActionTypes';

/** The litters of the breeder whose profile is open. */
type BreederLittersState = { litters: Litter[]; isLoading: boolean; error: unknown };

const initial: BreederLittersState = { litters: [], isLoading: false, error: '' };

export const breederLittersDataReducer = reducerOf<BreederLittersState>(initial, {
  [ActionTypes.FETCH_BREEDER_LITTERS]: () => ({ isLoading: true }),
  [ActionTypes.FETCH_BREEDER_LITTERS_SUCCESS]: (_state, litters: Litter[]) => ({ litters, isLoading: false }),
  [ActionTypes.FETCH_BREEDER_LITTERS_FAIL]: (_state, error: unknown) => ({ error, isLoading: false }),
});
