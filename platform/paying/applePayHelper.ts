import { nativeModule, onNativeEvent } from '../nativeModule';
import type { ApplePayHelperModule, OnApplePayEvent } from './applePayHelper.types';

const NO_WALLET = 'This build has no wallet';

const withoutWallet: ApplePayHelperModule = {
  canMakePayments: callback => callback(false),
  canMakePaymentsUsingNetworks: callback => callback(false),
  openAppleWallet: callback => callback(),
  createPaymentRequest: (_methodData, _details, _options, callback) => callback(NO_WALLET),
  show: callback => callback(NO_WALLET),
};

export const ApplePayHelper = nativeModule<ApplePayHelperModule>('ApplePayHelper') ?? withoutWallet;

export const onApplePayEvent: OnApplePayEvent = (name, listener) =>
  onNativeEvent('ApplePayHelper', name, listener);
