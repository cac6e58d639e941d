import { MOBILE_API_PROXY_REQUEST } from '../requests/actionTypes';
import { apiEndpoints } from '../requests/apiEndpoints';
import { request } from '../requests/request';
import { takeLeading } from '../state/effects';
import type { Saga } from '../state/types';
import {
  GET_MEMBERSHIP_STATUS_FAILURE,
  GET_MEMBERSHIP_STATUS_REQUEST,
  GET_MEMBERSHIP_STATUS_SUCCESS,
} from './actions';

function* doGetMembershipStatus(): Saga {
  yield* request({
    type: MOBILE_API_PROXY_REQUEST,
    apiFunction: apiEndpoints.doGetMembershipStatus,
    apiArgumentsArray: [],
    successType: GET_MEMBERSHIP_STATUS_SUCCESS,
    failureType: GET_MEMBERSHIP_STATUS_FAILURE,
  });
}

export function* membershipRoot(): Saga {
  yield* takeLeading(GET_MEMBERSHIP_STATUS_REQUEST, doGetMembershipStatus);
}
