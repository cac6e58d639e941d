import { action, type Success } from '#/core/state/actions';
import type { VerificationAnswer } from '#/features/comingIn/idCheck/types';
import type { IDVFailureCode } from './types';

export const CHECK_IDV_REQUEST = 'idv/CHECK_IDV_REQUEST';
export const CHECK_IDV_SUCCESS = 'idv/CHECK_IDV_SUCCESS';
export const CHECK_IDV_FAILURE = 'idv/CHECK_IDV_FAILURE';

declare module '#/core/state/actions' {
  interface ActionFields {
    [CHECK_IDV_REQUEST]: { data: { last4Ssn: string } };
    [CHECK_IDV_SUCCESS]: Success<VerificationAnswer>;
    /** A call that failed has the error, and no code. */
    [CHECK_IDV_FAILURE]: { error?: unknown; errorCode?: IDVFailureCode };
  }
}

export const checkIDVRequest = (data: { last4Ssn: string }) => action(CHECK_IDV_REQUEST, { data });

export const checkIDVFailure = (errorCode: IDVFailureCode) =>
  ({ type: CHECK_IDV_FAILURE, errorCode }) as const;
