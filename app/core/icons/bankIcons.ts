import type { ImageSourcePropType } from 'react-native';

import paymentBank from '#/core/images/payment/paymentBank.png';

/** The picture of a bank account; one serves for every type. */
export function bankIcons(_type?: string | null): ImageSourcePropType {
  return paymentBank;
}
