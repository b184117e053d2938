/*
 * Joins the reducers of all areas into one for a store. Each action reaches every one of them, and
 * each sees just the slice under its own key.
 */
import { combineReducers } from 'redux';

import { authReducer } from '#/state/auth/authReducer';
import { signupReducer } from '#/state/auth/signupReducer';
import { breederDataReducer } from '#/state/breeders/breederDataReducer';
import { breederLittersDataReducer } from '#/state/breeders/breederLittersDataReducer';
import { breederProfileDataReducer } from '#/state/breeders/breederProfileDataReducer';
import { hideViewReducer } from '#/state/permissions/hideViewReducer';
import { taskDataReducer } from '#/state/tasks/taskDataReducer';
import { spareSlices } from '#/state/spare/spareSlices';

/**
 * The keys are the names under which the slices are read from the state. spareSlices comes last,
 * so a key it shared with one above would win.
 */
export const AppReducer = combineReducers({
  auth: authReducer,
  signup: signupReducer,
  breederData: breederDataReducer,
  breederProfileData: breederProfileDataReducer,
  breederLittersData: breederLittersDataReducer,
  taskData: taskDataReducer,
  hideView: hideViewReducer,
  ...spareSlices,
});
