import { analyticsTracker } from '#/core/analytics/facade';
import { asApiError } from '#/core/errors/asApiError';
import { t } from '#/core/i18n/I18n';
import { returnTo } from '#/core/navigation/presence';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { request } from '#/core/requests/request';
import { showToast } from '#/core/sharedComponents/toast/actions';
import type { Action, Failure } from '#/core/state/actions';
import { put, takeLatest } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import * as actions from './actions';

function* tellSuccess(content: string): Saga {
  yield* put(showToast({ content, type: 'SUCCESS' }));
  returnTo('updateProfile', 'updateFrequentFlyer', 'flightEligibilityCriteria');
}

const logFailure = (event: string, { error }: Failure) =>
  analyticsTracker.fbTrackEvent(event, {
    metric: `failure_${asApiError(error).json?.errorCode ?? ''}`,
  });

function* doConsumerFlyerDetailsAdd({
  flyerDetails,
}: Action<typeof actions.ADD_FLYER_DETAILS_REQUEST>): Saga {
  const outcome = yield* request({
    successType: actions.ADD_FLYER_DETAILS_SUCCESS,
    failureType: actions.ADD_FLYER_DETAILS_FAILURE,
    apiFunction: apiEndpoints.doAddFlyerDetails,
    apiArgumentsArray: [{ flyerDetails }],
  });
  if (outcome.type === actions.ADD_FLYER_DETAILS_FAILURE) {
    logFailure('metric_consumer_update_add_flyer', outcome);
  } else yield* tellSuccess(t('linkedAccounts.toast.addFlyerDetailSuccess'));
}

function* doConsumerFlyerDetailsRemove({
  flyerDetails,
}: Action<typeof actions.REMOVE_FLYER_DETAILS_REQUEST>): Saga {
  const outcome = yield* request({
    successType: actions.REMOVE_FLYER_DETAILS_SUCCESS,
    failureType: actions.REMOVE_FLYER_DETAILS_FAILURE,
    apiFunction: apiEndpoints.doRemoveFlyerDetails,
    apiArgumentsArray: [{ flyerDetails }],
  });
  if (outcome.type === actions.REMOVE_FLYER_DETAILS_FAILURE) {
    logFailure('metric_consumer_update_remove_flyer', outcome);
  } else yield* tellSuccess(t('linkedAccounts.toast.removeFlyerDetailSuccess'));
}

export function* linkedAccountsRoot(): Saga {
  yield* takeLatest(actions.ADD_FLYER_DETAILS_REQUEST, doConsumerFlyerDetailsAdd);
  yield* takeLatest(actions.REMOVE_FLYER_DETAILS_REQUEST, doConsumerFlyerDetailsRemove);
}
