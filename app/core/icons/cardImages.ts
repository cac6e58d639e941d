import type { ImageSourcePropType } from 'react-native';

import paymentAmexSquared from '#/core/images/payment/paymentAmexSquared.png';
import paymentCash from '#/core/images/payment/paymentCash.png';
import paymentCirrus from '#/core/images/payment/paymentCirrus.png';
import paymentDinersClub from '#/core/images/payment/paymentDinersClub.png';
import paymentDiscover from '#/core/images/payment/paymentDiscover.png';
import paymentJCB from '#/core/images/payment/paymentJCB.png';
import paymentMaestro from '#/core/images/payment/paymentMaestro.png';
import paymentMasterCard from '#/core/images/payment/paymentMasterCard.png';
import paymentUnionPay from '#/core/images/payment/paymentUnionPay.png';
import paymentVisa from '#/core/images/payment/paymentVisa.png';

// A map, because brands come from outside: "constructor" is no key of it.
const IMAGES = new Map<string, ImageSourcePropType>([
  ['AMEX', paymentAmexSquared],
  ['CIRRUS', paymentCirrus],
  ['DINERS_CLUB', paymentDinersClub],
  ['DISCOVER', paymentDiscover],
  ['JCB', paymentJCB],
  ['MAESTRO', paymentMaestro],
  ['MASTERCARD', paymentMasterCard],
  ['UNION_PAY', paymentUnionPay],
  ['VISA', paymentVisa],
  ['CASH', paymentCash],
]);

/** The picture of a saved card's brand. */
export function cardImages(brand?: string | null): ImageSourcePropType {
  return IMAGES.get(brand ?? '') ?? paymentVisa;
}
