import { t } from '#/core/i18n/I18n';
import { isOnShow } from '#/core/navigation/presence';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { request } from '#/core/requests/request';
import { showToast } from '#/core/sharedComponents/toast/actions';
import type { Action } from '#/core/state/actions';
import { put } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import * as actions from './actions';
import { showingAgreement } from './agreementScreens';
import { readAgreement } from './readAgreement';
import { isActive } from './selectors';

export function* doCancelBillingAgreement({
  agreementId,
}: Action<typeof actions.CANCEL_BILLING_AGREEMENT_REQUEST>): Saga {
  const outcome = yield* request({
    apiFunction: apiEndpoints.doCancelBillingAgreementRequest,
    apiArgumentsArray: [agreementId],
    successType: actions.CANCEL_BILLING_AGREEMENT_SUCCESS,
    failureType: actions.CANCEL_BILLING_AGREEMENT_FAILURE,
    successArgs: { agreementId },
    failureArgs: { agreementId },
    changes: 'agreements',
    readBack: readAgreement(agreementId, ({ status }) => !isActive(status)),
  });
  if (outcome.type === actions.CANCEL_BILLING_AGREEMENT_SUCCESS) {
    const content = t('orders.recurringPaymentsDetails.cancelToast');
    yield* put(showToast({ content, type: 'SUCCESS' }));
    yield* put(actions.getBillingAgreements());
    if (outcome.data?.id === undefined) yield* put(actions.getBillingAgreementById(agreementId));
  } else if (!isOnShow(showingAgreement(agreementId))) {
    // Who has left the agreement would otherwise take it for cancelled.
    yield* put(showToast({ content: t('errors.default'), type: 'FAILURE' }));
  }
}
