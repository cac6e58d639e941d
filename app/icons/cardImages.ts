/*
 * Finds the bundled picture for a card's brand in a map built once when the module loads. A brand
 * that the map does not hold gets the Visa picture, so callers can count on having something to
 * show.
 */
import type { ImageSourcePropType } from 'react-native';

import paymentAmexSquared from '../images/payment/paymentAmexSquared.png';
import paymentCash from '../images/payment/paymentCash.png';
import paymentCirrus from '../images/payment/paymentCirrus.png';
import paymentDinersClub from '../images/payment/paymentDinersClub.png';
import paymentDiscover from '../images/payment/paymentDiscover.png';
import paymentJCB from '../images/payment/paymentJCB.png';
import paymentMaestro from '../images/payment/paymentMaestro.png';
import paymentMasterCard from '../images/payment/paymentMasterCard.png';
import paymentUnionPay from '../images/payment/paymentUnionPay.png';
import paymentVisa from '../images/payment/paymentVisa.png';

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
  // Null, undefined and unknown brands end in the same fallback. Keys match exactly, capitals and
  // underscores included: UNION_PAY finds its picture, while another spelling of it falls back.
  return IMAGES.get(brand ?? '') ?? paymentVisa;
}
