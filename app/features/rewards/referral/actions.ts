import { action, type Failure, type NoFields, type Success } from '#/core/state/actions';
import type { ReferralCodeAnswer } from './types';

export const GET_REFERRAL_CODE = 'GET_REFERRAL_CODE';
export const GET_REFERRAL_CODE_SUCCESS = 'GET_REFERRAL_LINK_SUCCESS';
export const GET_REFERRAL_CODE_FAILURE = 'GET_REFERRAL_LINK_FAILURE';
export const RESET_REFERRAL_LINK = 'RESET_REFERRAL_LINK';

declare module '#/core/state/actions' {
  interface ActionFields {
    [GET_REFERRAL_CODE]: NoFields;
    [GET_REFERRAL_CODE_SUCCESS]: Success<ReferralCodeAnswer>;
    [GET_REFERRAL_CODE_FAILURE]: Failure;
    [RESET_REFERRAL_LINK]: NoFields;
  }
}

export const getReferralCode = () => action(GET_REFERRAL_CODE);

export const resetReferralCode = () => action(RESET_REFERRAL_LINK);
