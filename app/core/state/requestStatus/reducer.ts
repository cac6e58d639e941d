import type { AnyAction } from '../types';

export const REQUEST_STATUS_NAMESPACE = 'requestStatus';

export interface RequestStatus {
  isLoading: boolean;
  hasFailed: boolean;
  hasSucceeded: boolean;
  error?: unknown;
  lastUpdate: Date;
}

/** Base name of an action family to the status of its last action. */
type RequestStatusState = Partial<Record<string, RequestStatus>>;

const STAGE = /^(.*)_(REQUEST|SUCCESS|FAILURE)/;

const initialState: RequestStatusState = {};

export const requestStatusReducer = (
  state: RequestStatusState | undefined = initialState,
  { type, payload }: AnyAction,
): RequestStatusState => {
  const match = STAGE.exec(type);
  if (!match) return state;
  const [, baseName, stage] = match;
  return {
    ...state,
    [baseName]: {
      isLoading: stage === 'REQUEST',
      hasFailed: stage === 'FAILURE',
      hasSucceeded: stage === 'SUCCESS',
      error: payload?.error,
      lastUpdate: new Date(),
    },
  };
};
