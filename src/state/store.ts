import { configureStore } from '@reduxjs/toolkit';
import { useDispatch, useSelector } from 'react-redux';

import { AppReducer } from '#/state/AppReducer';
import { keepTasks } from '#/state/tasks/keepTasks';

export const store = configureStore({ reducer: AppReducer });
store.subscribe(() => keepTasks(store.getState().taskData));

export type AppState = ReturnType<typeof AppReducer>;
export const useAppDispatch = useDispatch.withTypes<typeof store.dispatch>();
export const useAppSelector = useSelector.withTypes<AppState>();
