import type { ThunkAction, ThunkDispatch } from '@reduxjs/toolkit';
import type { AppAction } from './createSliceReducer';
import type { RootState } from './rootReducer';

export type { AppAction, RootState };

export type GetState = () => RootState;

/** A command: dispatched like an action, runs at once and gives its own result back. */
export type AppThunk<Result = void> = ThunkAction<Result, RootState, undefined, AppAction>;

export type AppDispatch = ThunkDispatch<RootState, undefined, AppAction>;
