import { combineReducers } from 'redux';

import type { Litter } from '#/api/litters/Litter';
import { authReducer } from '#/state/auth/authReducer';
import { signupReducer } from '#/state/auth/signupReducer';
import { breederDataReducer } from '#/state/breeders/breederDataReducer';
import { breederProfileDataReducer } from '#/state/breeders/breederProfileDataReducer';
import { fetchSlice } from '#/state/fetchSlice';
import { hideViewReducer } from '#/state/permissions/hideViewReducer';
import { taskDataReducer } from '#/state/tasks/taskDataReducer';
import { unusedSlices } from '#/state/unusedSlices';

export const AppReducer = combineReducers({
  auth: authReducer,
  signup: signupReducer,
  breederData: breederDataReducer,
  breederProfileData: breederProfileDataReducer,
  breederLittersData: fetchSlice<'litters', Litter>('litters', 'FETCH_BREEDER_LITTERS'),
  taskData: taskDataReducer,
  hideView: hideViewReducer,
  ...unusedSlices,
});
