import { action, type Failure, type NoFields, type Success } from '../state/actions';
import type { MembershipStatusResponse } from './types';

export const CREATE_MEMBERSHIP_REQUEST = 'membership/CREATE_MEMBERSHIP_REQUEST';

export const REFUND_MEMBERSHIP_REQUEST = 'membership/REFUND_MEMBERSHIP_REQUEST';

export const GET_MEMBERSHIP_STATUS_REQUEST = 'membership/GET_MEMBERSHIP_STATUS_REQUEST';
export const GET_MEMBERSHIP_STATUS_SUCCESS = 'membership/GET_MEMBERSHIP_STATUS_SUCCESS';
export const GET_MEMBERSHIP_STATUS_FAILURE = 'membership/GET_MEMBERSHIP_STATUS_FAILURE';

export const GET_MEMBERSHIP_WAITLIST_STATUS_REQUEST =
  'membership/GET_MEMBERSHIP_WAITLIST_STATUS_REQUEST';
export const GET_MEMBERSHIP_WAITLIST_STATUS_SUCCESS =
  'membership/GET_MEMBERSHIP_WAITLIST_STATUS_SUCCESS';
export const GET_MEMBERSHIP_WAITLIST_STATUS_FAILURE =
  'membership/GET_MEMBERSHIP_WAITLIST_STATUS_FAILURE';

declare module '../state/actions' {
  interface ActionFields {
    [CREATE_MEMBERSHIP_REQUEST]: { data: { last4Ssn?: string } };
    [REFUND_MEMBERSHIP_REQUEST]: NoFields;
    [GET_MEMBERSHIP_STATUS_REQUEST]: NoFields;
    [GET_MEMBERSHIP_STATUS_SUCCESS]: Success<MembershipStatusResponse>;
    [GET_MEMBERSHIP_STATUS_FAILURE]: Failure;
    [GET_MEMBERSHIP_WAITLIST_STATUS_REQUEST]: NoFields;
    [GET_MEMBERSHIP_WAITLIST_STATUS_SUCCESS]: Success;
    [GET_MEMBERSHIP_WAITLIST_STATUS_FAILURE]: Failure;
  }
}

export const createMembershipRequest = (data: { last4Ssn?: string }) =>
  action(CREATE_MEMBERSHIP_REQUEST, { data });

export const getMembershipStatus = () => action(GET_MEMBERSHIP_STATUS_REQUEST);

export const refundMembership = () => action(REFUND_MEMBERSHIP_REQUEST);
