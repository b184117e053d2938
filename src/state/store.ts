import { configureStore } from '@reduxjs/toolkit';
import { useDispatch, useSelector } from 'react-redux';

import { AppReducer } from '#/state/AppReducer';

export const store = configureStore({ reducer: AppReducer });

export type AppState = ReturnType<typeof AppReducer>;
export const useAppDispatch = useDispatch.withTypes<typeof store.dispatch>();
export const useAppSelector = useSelector.withTypes<AppState>();
