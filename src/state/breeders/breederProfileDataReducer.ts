import type { Breeder } from '#/api/breeders/Breeder';
import { defaultPicture } from '#/api/images/defaultPicture';
import { reducerOf } from '#/state/Action';
import { ActionTypes } from '#/state/ActionTypes';

/** The breeder whose profile or pedigree is open: one for all screens that show it. */
type BreederProfileState = {
  /** Has no id until a breeder is loaded. */
  breederProfile: Breeder;
  isLoading: boolean;
  error: unknown;
  title?: string;
};

const placeholder = {
  id: '',
  name: '',
  tattoo: '',
  cage: '',
  weight: '',
  breed: '',
  father: { name: '' },
  mother: { name: '' },
  category: { name: '' },
  image: {
    // A getter, because the address needs the build's settings, which a start needn't read for this.
    get path() {
      return defaultPicture;
    },
  },
} as unknown as Breeder;

const initial: BreederProfileState = { breederProfile: placeholder, isLoading: false, error: '' };

const begun = { breederProfile: placeholder, error: '' };
const answered = (_state: unknown, breeder: Breeder) => ({
  breederProfile: breeder,
  title: breeder.name,
  isLoading: false,
});
const failed = (_state: unknown, error: unknown) => ({ isLoading: false, error });

export const breederProfileDataReducer = reducerOf<BreederProfileState>(initial, {
  [ActionTypes.FETCH_BREEDER_ITEM]: () => ({ ...begun, isLoading: true }),
  [ActionTypes.FETCH_BREEDER_ITEM_SUCCESS]: answered,
  [ActionTypes.FETCH_BREEDER_ITEM_FAIL]: failed,
  [ActionTypes.FETCH_BREEDER_ITEM_WITHOUTLOAD]: () => ({ ...begun, isLoading: false }),
  [ActionTypes.FETCH_BREEDER_ITEM_SUCCESS_WITHOUTLOAD]: answered,
  [ActionTypes.FETCH_BREEDER_ITEM_FAIL_WITHOUTLOAD]: failed,
});
