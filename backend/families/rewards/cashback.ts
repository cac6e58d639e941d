import type { FastifyInstance } from 'fastify';

import { ApiError, notFound } from '../../errors';
import { hostOf, logoOf, photoOf } from '../../links';
import { distanceText, shopLocations } from '../../shop/locations';
import { findStoreByMerchant, stores } from '../../shop/stores';
import type { Consumer } from '../../state/consumers';
import { dateFromNow } from '../../state/dates';
import { moneyOf } from '../../state/money';
import { perConsumer } from '../../state/perConsumer';
import { consumerOf } from '../../state/sessions';

const CAMPAIGNS = [500, 1000, 2500];
const EARNED = 1850;

const cashbackOf = perConsumer(({ hasHistory }) => ({
  status: hasHistory ? 'ENROLLED' : 'NOT_ENROLLED',
  balance: hasHistory ? EARNED : 0,
  lifetime: hasHistory ? EARNED * 4 : 0,
  activated: new Set<string>(),
}));

/** Every merchant with shops has one offer, and its id is the merchant's. */
const offerOf = (consumer: Consumer, offerId: string, host: string) => {
  const store = findStoreByMerchant(offerId);
  if (!store?.hasLocations) throw notFound('offer');
  return {
    offerId,
    title: `${store.offer || 5}% cashback`,
    merchantName: store.name,
    logoUrl: logoOf(store, host),
    backgroundUrl: photoOf(store.id, host),
    expiryDate: dateFromNow(30),
    channels: ['IN-STORE'],
    minimumSpend: moneyOf(consumer, 2000),
    maximumSpend: moneyOf(consumer, 0),
    maximumReward: moneyOf(consumer, 1500),
    redeemableOnce: false,
    visitType: 'SINGLE',
    minimumVisits: 1,
    isLocationSpecific: false,
    isMembershipExclusive: false,
    termsAndConditions: 'Pay with your card in the shop. Cashback comes within five days.',
    status: cashbackOf(consumer).activated.has(offerId) ? 'ACTIVATED' : 'AVAILABLE',
  };
};

const answer = (consumer: Consumer) => ({ status: cashbackOf(consumer).status, hold_out: false });

/** Cashback on card-linked offers. */
export const cashback = async (server: FastifyInstance) => {
  const url = '/v1/card-linked-offers';

  server.get<{ Querystring: { latitude: string; longitude: string } }>(
    `${url}/locations`,
    async request => {
      consumerOf(request);
      const { latitude, longitude } = request.query;
      const host = hostOf(request);
      return stores
        .filter(({ hasLocations }) => hasLocations)
        .flatMap(store =>
          shopLocations(store, { latitude: Number(latitude), longitude: Number(longitude) }),
        )
        .map(({ store, id, fullAddress, latitude: north, longitude: east, kilometres }) => ({
          locationId: id,
          offerId: String(store.merchantId),
          merchantId: String(store.merchantId),
          merchantName: store.name,
          offerTitle: `${store.offer || 5}% cashback`,
          logoUrl: logoOf(store, host),
          backgroundUrl: photoOf(store.id, host),
          isMembershipExclusive: false,
          fullAddress,
          latitude: String(north),
          longitude: String(east),
          distanceToUser: distanceText(kilometres),
        }));
    },
  );
  server.get<{ Params: { offerId: string } }>(
    `${url}/merchants/:merchantId/offers/:offerId`,
    async request => offerOf(consumerOf(request), request.params.offerId, hostOf(request)),
  );
  server.post<{ Body: { offerId: string | number } }>(`${url}/offers/activate`, async request => {
    const consumer = consumerOf(request);
    const offerId = String(request.body.offerId);
    cashbackOf(consumer).activated.add(offerId);
    return offerOf(consumer, offerId, hostOf(request));
  });

  server.get(`${url}/opt-in`, async request => answer(consumerOf(request)));
  server.post<{ Body: { enrolled: boolean } }>(`${url}/opt-in`, async request => {
    const consumer = consumerOf(request);
    cashbackOf(consumer).status = request.body.enrolled ? 'ENROLLED' : 'OPTED_OUT';
    return answer(consumer);
  });

  server.get(`${url}/cashback-balance`, async request => {
    const consumer = consumerOf(request);
    const { balance, lifetime } = cashbackOf(consumer);
    return {
      currentBalance: moneyOf(consumer, balance),
      lifetimeBalance: moneyOf(consumer, lifetime),
    };
  });
  server.get(`${url}/campaigns`, async request => {
    const consumer = consumerOf(request);
    return CAMPAIGNS.map(cents => ({ campaignId: String(cents), value: moneyOf(consumer, cents) }));
  });
  server.post<{ Body: { campaignId: string } }>(`${url}/campaigns/redeem`, async request => {
    const held = cashbackOf(consumerOf(request));
    const price = CAMPAIGNS.find(cents => String(cents) === request.body.campaignId);
    if (!price) throw notFound('campaign');
    if (price > held.balance) throw new ApiError(412, 'precondition_failed');
    held.balance -= price;
    return {};
  });
};
