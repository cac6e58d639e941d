import { ApiError } from '../../errors';
import { findStore } from '../../shop/stores';
import { type Consumer, findByNumber } from '../consumers';
import { perConsumer } from '../perConsumer';
import { addCoupon, addReferralCoupon } from './promoWallet';

/** What a code of the service's own brings. */
const CODES: Partial<Record<string, Parameters<typeof addCoupon>[1]>> = {
  WELCOME20: { discount: 20, minimumOrder: 100, days: 60 },
  SPRING15: { discount: 15, isPercentage: true, minimumOrder: 60, channels: ['ONLINE'], days: 14 },
  GLOW5: { discount: 5, minimumOrder: 30, store: findStore(20_007), days: 45 },
};

const CLOSED = ['WINTER10'];

const usedBy = perConsumer(() => ({ codes: new Set<string>(), hasBeenInvited: false }));

const FIRST_NUMBER = 100;

/** A name and a number, which is unique. */
export const referralCodeOf = ({ givenNames, number }: Consumer) => {
  const name = givenNames.normalize('NFD').replace(/[^a-z]/gi, '');
  return `${name.toUpperCase() || 'FRIEND'}${FIRST_NUMBER + number}`;
};

const findAdvocate = (code: string) => {
  const number = Number(/\d+$/.exec(code)?.[0]) - FIRST_NUMBER;
  const advocate = findByNumber(number);
  return advocate && referralCodeOf(advocate) === code ? advocate : undefined;
};

/** Adds what the code brings to the promotions. Each works once. */
export const redeemCode = (consumer: Consumer, typed: string) => {
  const code = typed.trim().toUpperCase();
  const used = usedBy(consumer);
  const coupon = CODES[code];
  const advocate = findAdvocate(code);

  if (CLOSED.includes(code))
    throw new ApiError(410, 'promo_code_expired', 'This promotion has ended');
  if (!coupon && !advocate)
    throw new ApiError(404, 'invalid_promo_code', 'There is no such promo code');
  if (advocate === consumer)
    throw new ApiError(422, 'own_referral_code', 'Your own code is for your friends');
  if (used.codes.has(code) || (advocate && used.hasBeenInvited))
    throw new ApiError(409, 'promo_code_already_used', 'You have used this promo code');

  used.codes.add(code);
  if (coupon) addCoupon(consumer, coupon);
  if (advocate) {
    used.hasBeenInvited = true;
    addReferralCoupon(consumer, advocate);
  }
};
