import { isIOS } from '#/core/helpers/platform';
import { NFCPaymentMethods, type WalletToken } from './types';

export const WalletProviderNames: Record<NFCPaymentMethods, string> = {
  [NFCPaymentMethods.None]: 'None',
  [NFCPaymentMethods.ApplePay]: 'Apple',
  [NFCPaymentMethods.GooglePay]: 'Google',
  [NFCPaymentMethods.SamsungPay]: 'Samsung',
};

export const IN_NO_WALLET: WalletToken = {
  walletProvider: NFCPaymentMethods.None,
  referenceId: null,
};

/** Of a card that development and tests count as added, without any wallet. */
export const PRETENDED_WALLET_TOKEN: WalletToken = {
  walletProvider: isIOS ? NFCPaymentMethods.ApplePay : NFCPaymentMethods.GooglePay,
  referenceId: null,
};
