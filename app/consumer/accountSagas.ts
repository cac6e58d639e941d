/*
 * Requests about the consumer's account: its sessions, its tags, and switching the account off and
 * on again. No request here names a type, so they go out as the default LUMORA_REQUEST. Plain
 * reads put the request and end, and their outcome travels on as the success or failure action.
 * Flows with a next step wait for the outcome first, then refetch what has changed, log an event
 * or move to another screen.
 */
import { StackActions } from '@react-navigation/native';
import { call, put, take } from 'redux-saga/effects';

import { amplitudeClient } from '../analytics/facade';
import { NavigationService } from '../navigation/NavigationService';
import { apiEndpoints } from '../requests/apiEndpoints';
import type { AnyAction, Saga } from '../state/types';
import * as actions from './actions';
import { request, requestAndWait } from './request';

export function* doConsumerSessionsFetch(): Saga {
  yield request({
    successType: actions.FETCH_CONSUMER_SESSIONS_SUCCESS,
    failureType: actions.FETCH_CONSUMER_SESSIONS_FAILURE,
    apiFunction: apiEndpoints.doFetchConsumerSessionsRequest,
  });
}

/**
 * Both arguments come straight from the action and reach the API function in this order: session
 * type, then id.
 */
export function* doLogoutSessionRequest({ sessionType, id }: AnyAction): Saga {
  yield request({
    successType: actions.LOG_OUT_CONSUMER_SESSIONS_SUCCESS,
    failureType: actions.LOG_OUT_CONSUMER_SESSIONS_FAILURE,
    apiFunction: apiEndpoints.doDeleteConsumerSessionRequest,
    apiArgumentsArray: [sessionType, id],
  });
  // The list is fetched again only after the log-out has succeeded, since an earlier fetch could
  // still contain the session that is being ended.
  yield take(actions.LOG_OUT_CONSUMER_SESSIONS_SUCCESS);
  yield put(actions.fetchConsumerSession());
}

export function* doGetConsumerTags(): Saga {
  yield request({
    successType: actions.GET_CONSUMER_TAGS_SUCCESS,
    failureType: actions.GET_CONSUMER_TAGS_FAILURE,
    apiFunction: apiEndpoints.doGetConsumerTagsWithData,
  });
}

export function* doCreateConsumerTag({ payload }: AnyAction): Saga {
  const { type }: AnyAction = yield call(requestAndWait, {
    successType: actions.CREATE_CONSUMER_TAG_SUCCESS,
    failureType: actions.CREATE_CONSUMER_TAG_FAILURE,
    apiFunction: apiEndpoints.doCreateConsumerTag,
    apiArgumentsArray: [payload],
  });
  // A failed creation leaves the tags as they are, so only a success asks for them again.
  if (type === actions.CREATE_CONSUMER_TAG_SUCCESS) yield put(actions.getConsumerTags());
}

export function* doUpdateConsumerTag({ payload }: AnyAction): Saga {
  const { type }: AnyAction = yield call(requestAndWait, {
    successType: actions.UPDATE_CONSUMER_TAG_SUCCESS,
    failureType: actions.UPDATE_CONSUMER_TAG_FAILURE,
    apiFunction: apiEndpoints.doUpdateConsumerTag,
    apiArgumentsArray: [payload],
  });
  // The same rule as for creation: the tags are read back from the server rather than patched here
  // with the payload.
  if (type === actions.UPDATE_CONSUMER_TAG_SUCCESS) yield put(actions.getConsumerTags());
}

export function* doDeactivateConsumerEligibilityRequest(): Saga {
  yield request({
    successType: actions.DEACTIVATE_CONSUMER_ELIGIBILITY_SUCCESS,
    failureType: actions.DEACTIVATE_CONSUMER_ELIGIBILITY_FAILURE,
    apiFunction: apiEndpoints.doGetDeactivateConsumerEligibilityRequest,
  });
}

const logStatusChange = (accountActive: boolean) =>
  amplitudeClient.logEventWithProps('Account Status Change Successful', { accountActive });

/**
 * The message is optional at each step, so a failure without a JSON body is still logged, with
 * error undefined.
 */
const logFailedStatusChange = ({ error }: AnyAction) =>
  amplitudeClient.logEventWithProps('Account Status Change Failed', {
    error: error?.json?.message,
  });

export function* doDeactivateConsumerRequest({ deactivationReason }: AnyAction): Saga {
  const outcome: AnyAction = yield call(requestAndWait, {
    successType: actions.DEACTIVATE_CONSUMER_SUCCESS,
    failureType: actions.DEACTIVATE_CONSUMER_FAILURE,
    apiFunction: apiEndpoints.doDeactivateConsumerRequest,
    apiArgumentsArray: [deactivationReason],
  });
  // The wait ends on either type, so the failure has to be sorted out before the steps that assume
  // a deactivated account.
  if (outcome.type === actions.DEACTIVATE_CONSUMER_FAILURE) {
    logFailedStatusChange(outcome);
    return;
  }
  // The refetch is only put, not awaited: the event and the navigation below don't wait for the
  // new consumer record.
  yield put(actions.fetchConsumer());
  logStatusChange(false);
  // The stack is emptied before the tab changes, so the deactivation forms are no longer on it
  // when the consumer comes back.
  NavigationService.dispatch(StackActions.popToTop());
  NavigationService.navigate('ordersManagement');
}

export function* doReactivateConsumerRequest(): Saga {
  const outcome: AnyAction = yield call(requestAndWait, {
    successType: actions.REACTIVATE_CONSUMER_SUCCESS,
    failureType: actions.REACTIVATE_CONSUMER_FAILURE,
    apiFunction: apiEndpoints.doReactivateConsumerRequest,
  });
  // A failure logs its message and stays on the current screen, without a refetch.
  if (outcome.type === actions.REACTIVATE_CONSUMER_FAILURE) {
    logFailedStatusChange(outcome);
    return;
  }
  yield put(actions.fetchConsumer());
  logStatusChange(true);
  NavigationService.navigate('reactivationSuccessContainer');
}
