/*
 * Shows consumers their coupons and lets them give and enter promo codes. One plugin lists the
 * wallet and the coupon assigned last, and the other hands out a referral code, redeems codes and
 * adds up what was saved. They meet only in the state: a redeemed code may bring a coupon that the
 * first plugin lists on the next request.
 */
import type { FastifyInstance } from 'fastify';

import { ApiError } from '../../errors';
import { hostOf, logoOf } from '../../links';
import type { Consumer } from '../../state/consumers';
import { moneyOf } from '../../state/money';
import { ordersOf } from '../../state/orders/orders';
import { perConsumer } from '../../state/perConsumer';
import { redeemCode, referralCodeOf } from '../../state/rewards/promoCodes';
import { assignedCouponOf, type Coupon, couponsOf } from '../../state/rewards/promoWallet';
import { consumerOf } from '../../state/sessions';

/**
 * A coupon tied to a store names it as the allowed merchant and links to terms; without a store
 * the allowedMerchant key is left out altogether. values repeats the discount and the minimum in
 * that order, so 20 off from 100 gives [20, 100].
 */
export const couponRecord = ({ countryCode }: Consumer, coupon: Coupon, host: string) => {
  const { discount, isPercentage, minimumOrder, channels, store, startTime, endTime } = coupon;
  return {
    country: countryCode,
    discount: { type: isPercentage ? 'PERCENTAGE' : 'AMOUNT', discount },
    conditions: {
      minimumOrderAmount: minimumOrder,
      allowedChannels: channels,
      ...(store && {
        allowedMerchant: { id: store.merchantId, name: store.name, logoUrl: logoOf(store, host) },
      }),
    },
    startTime,
    endTime,
    termsAndConditions: '',
    termsAndConditionsLink: store ? `${host}/sites/lumora/promotion-terms` : '',
    campaignGroups: coupon.isCashback ? ['CASHBACK'] : [],
    nuvra: Boolean(coupon.isLoyalty),
    values: [discount, minimumOrder],
  };
};

/** All its values are texts. */
const assignedPromotion = ({ discount, minimumOrder }: Coupon) => ({
  title: `$${discount} off in store`,
  description: `It comes off your next purchase of $${minimumOrder} or more with your card.`,
  promoType: 'in-store',
  promoDiscount: String(discount),
});

export const promotions = async (server: FastifyInstance) => {
  server.get('/v1/promotion/coupons', async request => {
    const consumer = consumerOf(request);
    const host = hostOf(request);
    return { coupons: couponsOf(consumer).map(coupon => couponRecord(consumer, coupon, host)) };
  });

  server.get('/v1/promotion/latest-assigned', async request => {
    const coupon = assignedCouponOf(consumerOf(request));
    // Having no assigned coupon is a normal answer with null, not an error.
    return { latestAssignedPromotion: coupon ? assignedPromotion(coupon) : null };
  });
};

/** The first time that this consumer asks for a code, there is none. */
const troubleOf = perConsumer(({ behaviour }) => ({
  isDue: behaviour === 'consent-unavailable',
}));

/** The mobile API proxy's part: codes to give and to enter. */
export const promoCodes = async (server: FastifyInstance) => {
  const url = '/v2/promo/referral/code';

  server.get(url, async request => {
    const consumer = consumerOf(request);
    const trouble = troubleOf(consumer);
    if (trouble.isDue) {
      // Cleared before the throw, so the next request gets the code; otherwise this consumer would
      // get the error forever.
      trouble.isDue = false;
      throw new ApiError(500, 'internal_error');
    }
    return { response: { referralCode: referralCodeOf(consumer) } };
  });
  server.post<{ Body: { referralCode: string } }>(url, async request => {
    // A refused code leaves by an exception from redeemCode, so the empty answer itself means
    // success.
    redeemCode(consumerOf(request), request.body.referralCode);
    return {};
  });
  server.get('/v2/promo/redemptions/summary', async request => {
    const consumer = consumerOf(request);
    // Orders without a discount may have no promo at all, and the default of 0 keeps them from
    // turning the sum into NaN.
    const cents = ordersOf(consumer).reduce((sum, { promo = 0 }) => sum + promo, 0);
    return { totalDiscount: moneyOf(consumer, cents) };
  });
};
