import type { Breeder } from '#/api/breeders/Breeder';
import { reducerOf } from '#/state/Action';
import { ActionTypes } from '#/state/ActionTypes';
import { pageInto, type StorePage } from '#/state/spare/pageInto';

/** What the breeder screens share while they save. */
type BreederDataState = {
  isSaving: boolean;
  /** A butchering is being recorded or taken back. */
  isProgress: boolean;
  /** The last refusal, or the text of the last failure. */
  error: unknown;
  /** The list, once `breedersFetch` has asked for it. */
  breeders?: Breeder[];
  totalPageCount?: number;
  isLoading?: boolean;
};

const initial: BreederDataState = { isSaving: false, isProgress: false, error: '' };
const settled = () => ({ isProgress: false });

export const breederDataReducer = reducerOf<BreederDataState>(initial, {
  [ActionTypes.FETCH_BREEDERS]: () => ({ isLoading: true }),
  [ActionTypes.FETCH_BREEDERS_SUCCESS]: (state, page: StorePage) => ({
    ...pageInto('breeders')(state, page),
    isLoading: false,
  }),
  [ActionTypes.FETCH_BREEDERS_FAIL]: (_state, error: unknown) => ({ isLoading: false, error }),
  [ActionTypes.CREATE_BREEDER]: () => ({ isSaving: true, error: '' }),
  [ActionTypes.CREATE_BREEDER_SUCCESS]: () => ({ isSaving: false, error: '' }),
  [ActionTypes.CREATE_BREEDER_ERROR]: (_state, error: unknown) => ({ isSaving: false, error }),
  [ActionTypes.BUTCHERED_BREEDER]: (_state, isProgress = true) => ({ isProgress }),
  [ActionTypes.BUTCHERED_BREEDER_SUCCESS]: settled,
  [ActionTypes.CULL_BREEDER_SUCCESS]: settled,
  [ActionTypes.SOLD_BREEDER_SUCCESS]: settled,
  [ActionTypes.BUTCHER_DIED_SUCCESS]: settled,
});
