/*
 * Gives wallets their display names and provides the token for a card that is in none; the
 * `Record` type demands a name for each payment method.
 */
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
