import { useDispatch, useSelector } from 'react-redux';
import { applyMiddleware, legacy_createStore as createStore } from 'redux';
import { thunk } from 'redux-thunk';

import { AppEventBus, EventSubscription } from '#/core/events';
import { reloadSchedule } from '#/core/reloadSchedule';
import { ActionTypes } from '#/state/ActionTypes';
import { AppReducer } from '#/state/AppReducer';
import { keepTasks } from '#/state/tasks/keepTasks';

/** In development, the toolkit reports what mustn't be in an action or in the state. Production builds leave it out. */
function developersStore() {
  // eslint-disable-next-line @typescript-eslint/no-require-imports -- an import would load it everywhere
  const { configureStore } = require('@reduxjs/toolkit') as typeof import('@reduxjs/toolkit');
  // On a busy machine the checks are slow, and say so each time.
  const check = { warnAfter: 1000 };
  return configureStore({
    reducer: AppReducer,
    middleware: (getDefault) => getDefault({ immutableCheck: check, serializableCheck: check }),
  });
}

export const store = __DEV__ ? developersStore() : createStore(AppReducer, applyMiddleware(thunk));
store.subscribe(() => keepTasks(store.getState().taskData));

AppEventBus.subscribe(EventSubscription.DateFormatEvent, () => {
  const { question } = store.getState().taskData;
  // The tasks hold their days in the former date format. What the user has searched and chosen stays.
  store.dispatch({ type: ActionTypes.RESET_TASKS });
  store.dispatch({ type: ActionTypes.FETCH_DB_TASK_SUCCESS, payload: question });
  reloadSchedule();
});

type AppState = ReturnType<typeof AppReducer>;
export const useAppDispatch = useDispatch.withTypes<typeof store.dispatch>();
export const useAppSelector = useSelector.withTypes<AppState>();
