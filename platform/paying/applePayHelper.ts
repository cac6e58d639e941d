import { NativeEventEmitter, NativeModules } from 'react-native';

import { nativeModule } from '../nativeModule';
import type { ApplePayHelperModule, OnApplePayEvent } from './applePayHelper.types';

const MODULE = 'ApplePayHelper';
const NO_WALLET = 'This build has no wallet';

const withoutWallet: ApplePayHelperModule = {
  canMakePayments: callback => callback(false),
  canMakePaymentsUsingNetworks: callback => callback(false),
  openAppleWallet: callback => callback(),
  createPaymentRequest: (_methodData, _details, _options, callback) => callback(NO_WALLET),
  show: callback => callback(NO_WALLET),
};

export const ApplePayHelper = nativeModule<ApplePayHelperModule>(MODULE) ?? withoutWallet;

export const onApplePayEvent: OnApplePayEvent = (name, listener) => {
  const subscription = new NativeEventEmitter(NativeModules[MODULE]).addListener(name, listener);
  return () => subscription.remove();
};
