import type { RootState } from '../types';
import { getActionNameFromRequestAction, PENDING_STATE } from './reducer';

/** Whether the request or flow that this action type starts is running. */
export const IsLoading = (state: RootState, type: string): boolean =>
  state.loading[getActionNameFromRequestAction(type)] === PENDING_STATE;

/** Whether it failed the last time. */
export const HasFailed = (state: RootState, type: string): boolean =>
  state.loading[getActionNameFromRequestAction(type)] === 'FAILURE';
