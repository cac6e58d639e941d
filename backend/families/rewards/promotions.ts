import type { FastifyInstance } from 'fastify';

import { ApiError } from '../../errors';
import { hostOf, logoOf } from '../../links';
import { stores, type Store } from '../../shop/stores';
import type { Consumer } from '../../state/consumers';
import { moneyOf } from '../../state/money';
import { perConsumer } from '../../state/perConsumer';
import { consumerOf } from '../../state/sessions';

const DAY = 86_400;
const now = () => Math.floor(Date.now() / 1000);

const coupon = (consumer: Consumer, discount: number, merchant?: Store) => ({
  country: consumer.countryCode,
  discount: { type: 'AMOUNT', discount },
  conditions: { minimumOrderAmount: discount * 5, allowedChannels: ['ONLINE', 'IN_STORE'] },
  merchant,
  startTime: now() - 3 * DAY,
  endTime: now() + 27 * DAY,
  termsAndConditions: 'One coupon for each order.',
  termsAndConditionsLink: '',
  campaignGroups: [] as string[],
  nuvra: false,
  values: [discount],
});

const promotionsOf = perConsumer(consumer => ({
  coupons: consumer.hasHistory ? [coupon(consumer, 10), coupon(consumer, 15, stores[0])] : [],
  redeemed: consumer.hasHistory ? 4500 : 0,
}));

const WORKING_CODE = /^(SPRING|WELCOME)\d*$/i;

export const promotions = async (server: FastifyInstance) => {
  server.get('/v1/promotion/coupons', async request => ({
    coupons: promotionsOf(consumerOf(request)).coupons.map(({ merchant, conditions, ...rest }) => ({
      ...rest,
      conditions: {
        ...conditions,
        allowedMerchant: merchant && {
          id: merchant.merchantId,
          name: merchant.name,
          logoUrl: logoOf(merchant, hostOf(request)),
        },
      },
    })),
  }));

  server.get('/v1/promotion/latest-assigned', async request => {
    consumerOf(request);
    return { latestAssignedPromotion: null };
  });
};

/** The mobile API proxy's part: codes to give and to enter. */
export const promoCodes = async (server: FastifyInstance) => {
  server.get('/v2/promo/referral/code', async request => {
    const { givenNames, number } = consumerOf(request);
    return { response: { referralCode: `${givenNames.toUpperCase() || 'FRIEND'}${100 + number}` } };
  });
  server.post<{ Body: { referralCode: string } }>('/v2/promo/referral/code', async request => {
    const consumer = consumerOf(request);
    if (!WORKING_CODE.test(request.body.referralCode)) {
      throw new ApiError(422, 'invalid_promo_code', 'Promo code is not valid');
    }
    promotionsOf(consumer).coupons.push(coupon(consumer, 20));
    return {};
  });
  server.get('/v2/promo/redemptions/summary', async request => {
    const consumer = consumerOf(request);
    return { totalDiscount: moneyOf(consumer, promotionsOf(consumer).redeemed) };
  });
};
