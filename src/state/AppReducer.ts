import { combineReducers } from '@reduxjs/toolkit';

import type { Litter } from '#/api/litters/Litter';
import { authReducer } from '#/state/auth/authReducer';
import { signupReducer } from '#/state/auth/signupReducer';
import { breederDataReducer } from '#/state/breeders/breederDataReducer';
import { breederProfileDataReducer } from '#/state/breeders/breederProfileDataReducer';
import {
  breederCategoriesDataReducer,
  breederLedgerDataReducer,
  breederNotesDataReducer,
} from '#/state/breeders/unusedSlices';
import { fetchSlice } from '#/state/fetchSlice';
import { hideViewReducer } from '#/state/permissions/hideViewReducer';

export const AppReducer = combineReducers({
  auth: authReducer,
  signup: signupReducer,
  breederData: breederDataReducer,
  breederLedgerData: breederLedgerDataReducer,
  breederCategoriesData: breederCategoriesDataReducer,
  breederProfileData: breederProfileDataReducer,
  breederLittersData: fetchSlice<'litters', Litter>('litters', 'FETCH_BREEDER_LITTERS'),
  breederNotesData: breederNotesDataReducer,
  hideView: hideViewReducer,
});
