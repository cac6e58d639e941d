import { amplitudeClient } from '#/core/analytics/facade';
import { asApiError } from '#/core/errors/asApiError';
import { t } from '#/core/i18n/I18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import { closeScreens, watchLeaving } from '#/core/navigation/presence';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { request } from '#/core/requests/request';
import { showToast } from '#/core/sharedComponents/toast/actions';
import type { Action, Failure } from '#/core/state/actions';
import { ask, put } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { reloadAmountsToSpend } from '#/features/paying/orders/loading/afterPurchase';
import * as actions from '../actions';
import { getIsAccountSelfDeactivated } from '../selectors';

export function* doDeactivateConsumerEligibilityRequest(): Saga {
  yield* request({
    successType: actions.DEACTIVATE_CONSUMER_ELIGIBILITY_SUCCESS,
    failureType: actions.DEACTIVATE_CONSUMER_ELIGIBILITY_FAILURE,
    apiFunction: apiEndpoints.doGetDeactivateConsumerEligibilityRequest,
  });
}

const logStatusChange = (accountActive: boolean) =>
  amplitudeClient.logEventWithProps('Account Status Change Successful', { accountActive });

const logFailedStatusChange = ({ error }: Failure) =>
  amplitudeClient.logEventWithProps('Account Status Change Failed', {
    error: asApiError(error).json?.message,
  });

const loadStatus = () => ask(actions.fetchConsumer(), actions.FETCH_CONSUMER_SUCCESS);

export function* doDeactivateConsumerRequest({
  deactivationReason,
}: Action<typeof actions.DEACTIVATE_CONSUMER_REQUEST>): Saga {
  const hasLeft = watchLeaving();
  const outcome = yield* request({
    successType: actions.DEACTIVATE_CONSUMER_SUCCESS,
    failureType: actions.DEACTIVATE_CONSUMER_FAILURE,
    apiFunction: apiEndpoints.doDeactivateConsumerRequest,
    apiArgumentsArray: [deactivationReason],
    changes: 'account',
    readBack: { load: loadStatus, find: getIsAccountSelfDeactivated },
  });
  if (outcome.type === actions.DEACTIVATE_CONSUMER_FAILURE) {
    logFailedStatusChange(outcome);
    return;
  }
  yield* put(actions.fetchConsumer());
  logStatusChange(false);
  if (hasLeft()) {
    closeScreens('deactivationFormContainer', 'deactivationFormVerify');
    return;
  }
  NavigationService.popToTop();
  NavigationService.navigate('ordersManagement');
}

export function* doReactivateConsumerRequest(): Saga {
  const hasLeft = watchLeaving();
  const outcome = yield* request({
    successType: actions.REACTIVATE_CONSUMER_SUCCESS,
    failureType: actions.REACTIVATE_CONSUMER_FAILURE,
    apiFunction: apiEndpoints.doReactivateConsumerRequest,
    changes: 'account',
    readBack: { load: loadStatus, find: state => !getIsAccountSelfDeactivated(state) },
  });
  if (outcome.type === actions.REACTIVATE_CONSUMER_FAILURE) {
    logFailedStatusChange(outcome);
    return;
  }
  yield* put(actions.fetchConsumer());
  // A closed account has nothing to spend.
  yield* reloadAmountsToSpend();
  logStatusChange(true);
  if (hasLeft()) {
    const content = t('consumer.reactivateAccount.successPage.body-1');
    yield* put(showToast({ content, type: 'SUCCESS' }));
  } else NavigationService.navigate('reactivationSuccessContainer');
  closeScreens('reactivationFormVerify');
}
