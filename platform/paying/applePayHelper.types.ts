export interface ApplePayMethodData {
  merchantIdentifier: string;
  /** "visa" and "mastercard", as web pages name them. Apple's own names differ. */
  supportedNetworks: string[];
  countryCode: string;
  currencyCode: string;
}

export interface ApplePayPaymentItem {
  label: string;
  /** The value is a decimal text. */
  amount: { currency: string; value: string };
}

/** Shaped as the payment details of the W3C Payment Request API. */
export interface ApplePayPaymentDetails {
  id: string;
  displayItems: ApplePayPaymentItem[];
  total: ApplePayPaymentItem;
}

export interface ApplePayPayment {
  /** The wallet's payment token, as JSON. */
  apple_pay_token?: string;
  billing_address?: { country?: string; [field: string]: unknown };
  payment_network?: string;
  /** "debit", "credit" or "prepaid". */
  payment_method_type?: string;
  payment_method_display_name?: string;
  transaction_identifier?: string;
}

/**
 * A sheet that was shown ends with exactly one of these, and closes itself. Where a view controller of the app presents
 * it, the event comes once it has closed: iOS would refuse the notice that the app opens after a failure.
 */
export interface ApplePayEvents {
  applePayOnPaymentSuccess: ApplePayPayment;
  applePayOnPaymentFailure: unknown;
  applePayOnUserCancel: unknown;
}

type Done = (error?: string | null) => void;

export interface ApplePayHelperModule {
  canMakePayments(callback: (can: boolean) => void): void;
  /** Whether the wallet holds a card of a supported network. */
  canMakePaymentsUsingNetworks(callback: (can: boolean) => void): void;
  openAppleWallet(callback: (result?: unknown) => void): void;
  /** The next `show` presents this request. */
  createPaymentRequest(
    methodData: ApplePayMethodData,
    details: ApplePayPaymentDetails,
    options: object,
    callback: Done,
  ): void;
  show(callback: Done): void;
}

/** Gives the function that ends the listening. */
export type OnApplePayEvent = <Name extends keyof ApplePayEvents>(
  name: Name,
  listener: (payload: ApplePayEvents[Name]) => void,
) => () => void;
