import { action, type Failure, type NoFields, type Success } from '#/core/state/actions';
import type {
  AgreementOrder,
  BillingAgreementId,
  BillingAgreementRecord,
  MethodChange,
} from './types';

export const GET_BILLING_AGREEMENTS_REQUEST = 'GET_BILLING_AGREEMENTS_REQUEST';
export const GET_BILLING_AGREEMENTS_SUCCESS = 'GET_BILLING_AGREEMENTS_SUCCESS';
export const GET_BILLING_AGREEMENTS_FAILURE = 'GET_BILLING_AGREEMENTS_FAILURE';
export const GET_BILLING_AGREEMENT_BY_ID_REQUEST = 'GET_BILLING_AGREEMENT_BY_ID_REQUEST';
export const GET_BILLING_AGREEMENT_BY_ID_SUCCESS = 'GET_BILLING_AGREEMENT_BY_ID_SUCCESS';
export const GET_BILLING_AGREEMENT_BY_ID_FAILURE = 'GET_BILLING_AGREEMENT_BY_ID_FAILURE';
export const GET_ORDERS_FOR_BILLING_AGREEMENT_REQUEST = 'GET_ORDERS_FOR_BILLING_AGREEMENT_REQUEST';
export const GET_ORDERS_FOR_BILLING_AGREEMENT_SUCCESS = 'GET_ORDERS_FOR_BILLING_AGREEMENT_SUCCESS';
export const GET_ORDERS_FOR_BILLING_AGREEMENT_FAILURE = 'GET_ORDERS_FOR_BILLING_AGREEMENT_FAILURE';
export const UPDATE_PAYMENT_METHOD_FOR_BILLING_AGREEMENT_REQUEST =
  'UPDATE_PAYMENT_METHOD_FOR_BILLING_AGREEMENT_REQUEST';
export const UPDATE_PAYMENT_METHOD_FOR_BILLING_AGREEMENT_SUCCESS =
  'UPDATE_PAYMENT_METHOD_FOR_BILLING_AGREEMENT_SUCCESS';
export const UPDATE_PAYMENT_METHOD_FOR_BILLING_AGREEMENT_FAILURE =
  'UPDATE_PAYMENT_METHOD_FOR_BILLING_AGREEMENT_FAILURE';
export const CANCEL_BILLING_AGREEMENT_REQUEST = 'CANCEL_BILLING_AGREEMENT_REQUEST';
export const CANCEL_BILLING_AGREEMENT_SUCCESS = 'CANCEL_BILLING_AGREEMENT_SUCCESS';
export const CANCEL_BILLING_AGREEMENT_FAILURE = 'CANCEL_BILLING_AGREEMENT_FAILURE';
export const CLOSE_AGREEMENT_ERROR_MODAL = 'CLOSE_AGREEMENT_ERROR_MODAL';

type Asked = { billingAgreementId: BillingAgreementId };
type Posted = { agreementId: BillingAgreementId };

declare module '#/core/state/actions' {
  interface ActionFields {
    [GET_BILLING_AGREEMENTS_REQUEST]: NoFields;
    [GET_BILLING_AGREEMENTS_SUCCESS]: Success<BillingAgreementRecord[] | null>;
    [GET_BILLING_AGREEMENTS_FAILURE]: Failure;
    [GET_BILLING_AGREEMENT_BY_ID_REQUEST]: Asked;
    [GET_BILLING_AGREEMENT_BY_ID_SUCCESS]: Success<BillingAgreementRecord | null> & Asked;
    [GET_BILLING_AGREEMENT_BY_ID_FAILURE]: Failure & Asked;
    [GET_ORDERS_FOR_BILLING_AGREEMENT_REQUEST]: Asked;
    [GET_ORDERS_FOR_BILLING_AGREEMENT_SUCCESS]: Success<AgreementOrder[] | null> & Asked;
    [GET_ORDERS_FOR_BILLING_AGREEMENT_FAILURE]: Failure & Asked;
    [UPDATE_PAYMENT_METHOD_FOR_BILLING_AGREEMENT_REQUEST]: MethodChange;
    [UPDATE_PAYMENT_METHOD_FOR_BILLING_AGREEMENT_SUCCESS]: Success & Posted;
    [UPDATE_PAYMENT_METHOD_FOR_BILLING_AGREEMENT_FAILURE]: Failure &
      Posted & { hideError?: boolean };
    [CANCEL_BILLING_AGREEMENT_REQUEST]: Posted;
    [CANCEL_BILLING_AGREEMENT_SUCCESS]: Success<BillingAgreementRecord | null> & Posted;
    [CANCEL_BILLING_AGREEMENT_FAILURE]: Failure & Posted;
    [CLOSE_AGREEMENT_ERROR_MODAL]: Posted;
  }
}

export const getBillingAgreements = () => action(GET_BILLING_AGREEMENTS_REQUEST);

export const getBillingAgreementById = (billingAgreementId: BillingAgreementId) =>
  action(GET_BILLING_AGREEMENT_BY_ID_REQUEST, { billingAgreementId });

export const getOrdersForBillingAgreement = (billingAgreementId: BillingAgreementId) =>
  action(GET_ORDERS_FOR_BILLING_AGREEMENT_REQUEST, { billingAgreementId });

export const updatePaymentMethodForBillingAgreement = (
  agreementId: BillingAgreementId,
  cardParams: MethodChange['cardParams'],
  isNewCard?: boolean,
  isPayingWithApplePay?: boolean,
  isPayingWithTindlePay?: boolean,
) =>
  action(UPDATE_PAYMENT_METHOD_FOR_BILLING_AGREEMENT_REQUEST, {
    agreementId,
    cardParams,
    isNewCard,
    isPayingWithApplePay,
    isPayingWithTindlePay,
  });

export const agreementPaymentFlowFailure = (
  agreementId: BillingAgreementId,
  error: unknown,
  hideError: boolean,
) => action(UPDATE_PAYMENT_METHOD_FOR_BILLING_AGREEMENT_FAILURE, { agreementId, error, hideError });

export const cancelBillingAgreement = (agreementId: BillingAgreementId) =>
  action(CANCEL_BILLING_AGREEMENT_REQUEST, { agreementId });

export const closeAgreementErrorModal = (agreementId: BillingAgreementId) =>
  action(CLOSE_AGREEMENT_ERROR_MODAL, { agreementId });
