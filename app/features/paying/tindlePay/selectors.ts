import type { RootState } from '#/core/state/types';

export const getTindleState = (state: RootState) => state.tindlePay;
export const isTindlePayAvailable = (state: RootState) => state.tindlePay.tindlePayAvailability;
export const getTindlePaymentMethod = (state: RootState) =>
  state.tindlePay.data.tindlePaymentMethods[0];
export const getTindlePayTag = (state: RootState) => state.tindlePay.tindlePayTag;
export const getTindlePaymentMethodId = (state: RootState) => state.tindlePay.tindlePaymentMethodId;
export const getTindlePaymentSourceId = (state: RootState) => state.tindlePay.paymentSourceId;

/** Also while it isn't linked any more. */
export const getIsTindlePayPreferredPaymentMethod = (state: RootState) =>
  state.cards.preferredPaymentMethod === 'TINDLE_PAY';
