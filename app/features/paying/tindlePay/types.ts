interface TindlePaymentMethod {
  paymentMethodId: string;
  paymentSourceId: string;
  /** The consumer's handle in Tindle; empty when none is linked. */
  tindletag: string;
  /** The payment types of the orders that it may pay: "PBI", "PCL". */
  supportedOrderTypes: string[];
}

export interface TindlePayAnswer {
  /** Only the first counts. */
  tindlePaymentMethods: TindlePaymentMethod[];
}

export interface TindlePayState {
  isFetching: boolean;
  /** -1 as long as there is none. */
  tindlePaymentMethodId: string | number;
  tindlePayAvailability: boolean;
  paymentSourceId: string;
  tindlePayTag: string;
  data: TindlePayAnswer;
}
