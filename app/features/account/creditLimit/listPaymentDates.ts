/** The dates come as a list, or keyed by their position. */
export interface DatedContract {
  paymentDates?: string[] | Record<string, unknown> | null;
}

export const listPaymentDates = (contract?: DatedContract) =>
  Object.values(contract?.paymentDates ?? []).filter(date => typeof date === 'string');
