import { action, type Failure, type NoFields, type Success } from '#/core/state/actions';
import type { PreferredChange } from '#/features/paying/applePay/types';
import type { TindlePayAnswer } from './types';

/** The loading tracker never sees this request end: don't wait for it there. */
export const GET_CONSUMER_TINDLE_PAYMENT_REQUEST = 'GET_CONSUMER_TINDLE_PAYMENT_REQUEST';
export const GET_CONSUMER_TINDLE_PAYMENT_REQUEST_SUCCESS =
  'GET_CONSUMER_TINDLE_PAYMENT_REQUEST_SUCCESS';
export const GET_CONSUMER_TINDLE_PAYMENT_REQUEST_FAILED =
  'GET_CONSUMER_TINDLE_PAYMENT_REQUEST_FAILED';

export const CHANGE_PREFERRED_PAYMENT_METHOD_TO_TINDLE_PAY_REQUEST =
  'CHANGE_PREFERRED_PAYMENT_METHOD_TO_TINDLE_PAY_REQUEST';
export const CHANGE_PREFERRED_PAYMENT_METHOD_TO_TINDLE_PAY_SUCCESS =
  'CHANGE_PREFERRED_PAYMENT_METHOD_TO_TINDLE_PAY_SUCCESS';
export const CHANGE_PREFERRED_PAYMENT_METHOD_TO_TINDLE_PAY_FAILURE =
  'CHANGE_PREFERRED_PAYMENT_METHOD_TO_TINDLE_PAY_FAILURE';

export const DELETE_TINDLE_PAY_REQUEST = 'DELETE_TINDLE_PAY_REQUEST';
export const DELETE_TINDLE_PAY_SUCCESS = 'DELETE_TINDLE_PAY_SUCCESS';
export const DELETE_TINDLE_PAY_FAILURE = 'DELETE_TINDLE_PAY_FAILURE';

declare module '#/core/state/actions' {
  interface ActionFields {
    [GET_CONSUMER_TINDLE_PAYMENT_REQUEST]: NoFields;
    [GET_CONSUMER_TINDLE_PAYMENT_REQUEST_SUCCESS]: Success<Partial<TindlePayAnswer> | null>;
    [GET_CONSUMER_TINDLE_PAYMENT_REQUEST_FAILED]: Failure;
    [CHANGE_PREFERRED_PAYMENT_METHOD_TO_TINDLE_PAY_REQUEST]: PreferredChange;
    [CHANGE_PREFERRED_PAYMENT_METHOD_TO_TINDLE_PAY_SUCCESS]: Success;
    [CHANGE_PREFERRED_PAYMENT_METHOD_TO_TINDLE_PAY_FAILURE]: Failure;
    [DELETE_TINDLE_PAY_REQUEST]: NoFields;
    [DELETE_TINDLE_PAY_SUCCESS]: Success;
    [DELETE_TINDLE_PAY_FAILURE]: Failure;
  }
}

export const getConsumerTindlePayment = () => action(GET_CONSUMER_TINDLE_PAYMENT_REQUEST);

export const changePreferredPaymentMethodAsTindlePay = (
  context: PreferredChange['context'],
  shouldGoBack?: boolean,
) => action(CHANGE_PREFERRED_PAYMENT_METHOD_TO_TINDLE_PAY_REQUEST, { context, shouldGoBack });

export const deleteTindlePayRequest = () => action(DELETE_TINDLE_PAY_REQUEST);
