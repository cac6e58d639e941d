import { MOBILE_API_PROXY_REQUEST } from '../../requests/actionTypes';
import { apiEndpoints } from '../../requests/apiEndpoints';
import { request } from '../../requests/request';
import { select } from '../../state/effects';
import type { Saga } from '../../state/types';
import {
  GET_MEMBERSHIP_STATUS_FAILURE,
  GET_MEMBERSHIP_STATUS_SUCCESS,
  GET_MEMBERSHIP_WAITLIST_STATUS_FAILURE,
  GET_MEMBERSHIP_WAITLIST_STATUS_SUCCESS,
} from '../actions';
import type { MEMBERSHIP_STATUS } from '../constants';
import { getMembershipStatus } from '../selectors';

export function* doGetMembershipWaitlistStatus(): Saga {
  yield* request({
    type: MOBILE_API_PROXY_REQUEST,
    apiFunction: apiEndpoints.doGetMembershipWaitlistStatus,
    apiArgumentsArray: [],
    successType: GET_MEMBERSHIP_WAITLIST_STATUS_SUCCESS,
    failureType: GET_MEMBERSHIP_WAITLIST_STATUS_FAILURE,
  });
}

export function* doGetMembershipStatus(): Saga {
  yield* request({
    type: MOBILE_API_PROXY_REQUEST,
    apiFunction: apiEndpoints.doGetMembershipStatus,
    apiArgumentsArray: [],
    successType: GET_MEMBERSHIP_STATUS_SUCCESS,
    failureType: GET_MEMBERSHIP_STATUS_FAILURE,
  });
}

/** After a failure: a change whose answer was lost may have been made all the same. */
export function* hasBecome(
  status: (typeof MEMBERSHIP_STATUS)[keyof typeof MEMBERSHIP_STATUS],
): Saga<boolean> {
  yield* doGetMembershipStatus();
  return (yield* select(getMembershipStatus)) === status;
}
