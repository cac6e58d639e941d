import paymentCash from '#/core/images/payment/paymentCash.png';
import paymentJCB from '#/core/images/payment/paymentJCB.png';
import paymentVisa from '#/core/images/payment/paymentVisa.png';
import { cardImages } from './cardImages';
import { cardSVGIcons } from './cardSVGIcons';
import { JCBIcon } from './JCBIcon';
import { VisaIcon } from './VisaIcon';

test.each([
  ['JCB', paymentJCB, JCBIcon],
  ['CASH', paymentCash, VisaIcon],
  ['jcb', paymentVisa, VisaIcon],
  ['constructor', paymentVisa, VisaIcon],
  ['', paymentVisa, VisaIcon],
  [undefined, paymentVisa, VisaIcon],
])('brand %p has its picture and its icon', (brand, picture, icon) => {
  expect(cardImages(brand)).toBe(picture);
  expect(cardSVGIcons(brand)).toBe(icon);
});
