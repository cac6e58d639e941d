/** Labels that say from which screen a payment-method event came. */
export const APPLE_PAY_EVENTS: Partial<Record<string, string>> = {
  preApprovalPaymentList: 'BarcodePaymentMethods',
  preApproval: 'BarcodeGeneration',
  paymentList: 'ProfilePaymentMethods',
  orderPayment: 'OrderPayInstalment',
  orderChangePreferredCard: 'OrderChangePayment',
  lumoraCardPaymentList: 'lumoraCardPaymentMethods',
};

/** Activity codes of the ad platform's conversion tags; other countries have none. */
export const floodlightAppSignUpCountryCode: Partial<Record<string, string>> = {
  AU: 'auuyk0',
  NZ: 'nzcl00',
};

export const floodlightPurchaseCountryCode: Partial<Record<string, string>> = {
  AU: 'au-sa0',
  NZ: 'nz-sa0',
};
