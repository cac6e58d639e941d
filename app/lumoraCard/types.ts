/** The phone wallets that can hold the card. */
export enum NFCPaymentMethods {
  None = 'None',
  GooglePay = 'GooglePay',
  SamsungPay = 'SamsungPay',
  ApplePay = 'ApplePay',
}

/** Under what the card sits in a phone wallet. */
export interface WalletToken {
  walletProvider: NFCPaymentMethods;
  referenceId: string | null;
  serviceProvider?: string;
}
