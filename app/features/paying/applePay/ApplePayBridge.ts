import type { AppAction } from '#/core/state/actions';
import { getStore } from '#/core/state/storeHolder';
import { recordError } from '#/platform/measuring/crashLog';
import { ApplePayHelper, onApplePayEvent } from '#/platform/paying/applePayHelper';
import type {
  ApplePayMethodData,
  ApplePayPaymentDetails,
} from '#/platform/paying/applePayHelper.types';
import {
  getApplePayPendingPaymentTokenFailure,
  getApplePayPendingPaymentTokenSuccess,
} from './actions';

let stops: (() => void)[] = [];

const unsubscribe = () => {
  stops.forEach(stop => stop());
  stops = [];
};

const endSheet = (outcome: AppAction) => {
  // First, so that a sheet which this outcome leads to gets listeners of its own.
  unsubscribe();
  getStore().dispatch(outcome);
};

const subscribe = () => {
  if (stops.length > 0) return;
  stops = [
    onApplePayEvent('applePayOnPaymentSuccess', payment =>
      endSheet(getApplePayPendingPaymentTokenSuccess(payment)),
    ),
    onApplePayEvent('applePayOnPaymentFailure', () =>
      endSheet(getApplePayPendingPaymentTokenFailure('paymentFailure')),
    ),
    onApplePayEvent('applePayOnUserCancel', () =>
      endSheet(getApplePayPendingPaymentTokenFailure('userCancelled')),
    ),
  ];
};

const orReport = (
  operation: (done: (error?: string | null) => void) => void,
  onDone?: () => void,
) =>
  new Promise<void>((resolve, reject) =>
    operation(text => {
      if (text) {
        const error = new Error(text);
        recordError(error);
        reject(error);
      } else {
        onDone?.();
        resolve();
      }
    }),
  );

export const ApplePayBridge = {
  canDeviceMakeApplePayPayments: () =>
    new Promise<boolean>(resolve => ApplePayHelper.canMakePayments(resolve)),
  canDeviceMakeApplePayPaymentsUsingNetworks: () =>
    new Promise<boolean>(resolve => ApplePayHelper.canMakePaymentsUsingNetworks(resolve)),
  openAppleWallet: () => new Promise<unknown>(resolve => ApplePayHelper.openAppleWallet(resolve)),
  createPaymentRequest: (
    methodData: ApplePayMethodData,
    details: ApplePayPaymentDetails,
    options = {},
  ) => orReport(done => ApplePayHelper.createPaymentRequest(methodData, details, options, done)),
  /** Resolves once the sheet is up. How it ends reaches the store as an action. */
  show: () => orReport(done => ApplePayHelper.show(done), subscribe),
  unsubscribe,
};
