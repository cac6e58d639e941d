import { isRefusal } from '#/core/errors/isRefusal';
import { t } from '#/core/i18n/I18n';
import { LUMORA_REQUEST } from '#/core/requests/actionTypes';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { request } from '#/core/requests/request';
import { showToast } from '#/core/sharedComponents/toast/actions';
import type { Action } from '#/core/state/actions';
import { put } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import * as actions from './actions';
import { isShowingAgreement } from './agreementScreens';
import { reloadAgreement } from './reloadAgreement';
import { isActive } from './selectors';

function* tellCancelled(): Saga {
  yield* put(
    showToast({ content: t('orders.recurringPaymentsDetails.cancelToast'), type: 'SUCCESS' }),
  );
  yield* put(actions.getBillingAgreements());
}

export function* doCancelBillingAgreement({
  agreementId,
}: Action<typeof actions.CANCEL_BILLING_AGREEMENT_REQUEST>): Saga {
  const outcome = yield* request({
    type: LUMORA_REQUEST,
    apiFunction: apiEndpoints.doCancelBillingAgreementRequest,
    apiArgumentsArray: [agreementId],
    successType: actions.CANCEL_BILLING_AGREEMENT_SUCCESS,
    failureType: actions.CANCEL_BILLING_AGREEMENT_FAILURE,
    successArgs: { agreementId },
    failureArgs: { agreementId },
  });
  if (outcome.type === actions.CANCEL_BILLING_AGREEMENT_SUCCESS) {
    yield* tellCancelled();
    if (outcome.data?.id === undefined) yield* put(actions.getBillingAgreementById(agreementId));
    return;
  }

  if (!isRefusal(outcome.error)) {
    const agreement = yield* reloadAgreement(agreementId);
    if (agreement && !isActive(agreement.status)) {
      yield* tellCancelled();
      return;
    }
    // Loading took the error away.
    yield* put(outcome);
  }
  // Who has left the agreement would otherwise take it for cancelled.
  if (!isShowingAgreement(agreementId)) {
    yield* put(showToast({ content: t('errors.default'), type: 'FAILURE' }));
  }
}
