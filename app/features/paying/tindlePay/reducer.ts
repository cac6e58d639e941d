import type { AppAction } from '#/core/state/actions';
import {
  DELETE_TINDLE_PAY_SUCCESS,
  GET_CONSUMER_TINDLE_PAYMENT_REQUEST,
  GET_CONSUMER_TINDLE_PAYMENT_REQUEST_FAILED,
  GET_CONSUMER_TINDLE_PAYMENT_REQUEST_SUCCESS,
} from './actions';
import type { TindlePayState } from './types';

const initialState: TindlePayState = {
  isFetching: false,
  tindlePaymentMethodId: -1,
  tindlePayAvailability: false,
  paymentSourceId: '',
  tindlePayTag: '',
  data: {
    tindlePaymentMethods: [
      { paymentMethodId: '', paymentSourceId: '', tindletag: '', supportedOrderTypes: ['PBI'] },
    ],
  },
};

export const tindlePay = (
  state: TindlePayState | undefined = initialState,
  action: AppAction,
): TindlePayState => {
  switch (action.type) {
    case GET_CONSUMER_TINDLE_PAYMENT_REQUEST:
      return { ...state, isFetching: true };
    case GET_CONSUMER_TINDLE_PAYMENT_REQUEST_SUCCESS: {
      const methods = action.data?.tindlePaymentMethods;
      if (!methods?.length) return initialState;
      const [{ paymentMethodId, paymentSourceId, tindletag }] = methods;
      return {
        isFetching: false,
        tindlePaymentMethodId: paymentMethodId,
        tindlePayAvailability: tindletag !== '',
        paymentSourceId,
        tindlePayTag: tindletag,
        data: { ...action.data, tindlePaymentMethods: methods },
      };
    }
    case GET_CONSUMER_TINDLE_PAYMENT_REQUEST_FAILED:
      return { ...state, isFetching: false };
    case DELETE_TINDLE_PAY_SUCCESS:
      return initialState;
    default:
      return state;
  }
};
