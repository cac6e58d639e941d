/*
 * Serves cashback offers tied to stores, and the consumer's enrolment, balance and redemptions.
 * The offer routes turn an offer id back into a store through findOffer and describe it with
 * offerRecord. The other routes read or change the record from cashbackOf, which also holds the
 * activated offers, so an activation shows up in later offer answers.
 */
import type { FastifyInstance } from 'fastify';

import { notFound } from '../../errors';
import { hostOf, logoOf, pictureOf } from '../../links';
import { wordCashbackOffer } from '../../records/cashbackOffers';
import { distanceText, locationsNear } from '../../shop/locations';
import { stores, type Store } from '../../shop/stores';
import type { Consumer } from '../../state/consumers';
import { timeFromNow } from '../../state/dates';
import { moneyOf } from '../../state/money';
import {
  CAMPAIGNS,
  cashbackOf,
  findCashbackOffer,
  joinCashback,
  leaveCashback,
  redeemCashback,
} from '../../state/rewards/cashback';
import { consumerOf } from '../../state/sessions';

/** The card network's own ids. */
const merchantIdOf = ({ merchantId }: Store) => `merchant-${merchantId}`;
/**
 * The id is derived from the store and not kept anywhere; findOffer rebuilds it for each store to
 * compare. A store with id "abc" has the offer "offer-abc".
 */
const offerIdOf = ({ id }: Store) => `offer-${id}`;

/**
 * An unknown id and a store that has no offer for this consumer end in the same 404. The result
 * joins the store with the offer's own fields, as offerRecord expects.
 */
const findOffer = (consumer: Consumer, offerId: unknown) => {
  const store = stores.find(one => offerIdOf(one) === offerId);
  const offer = store && findCashbackOffer(consumer, store);
  if (!offer) throw notFound('offer');
  return { store, ...offer };
};

const offerRecord = (
  consumer: Consumer,
  { store, visits, ...offer }: ReturnType<typeof findOffer>,
  host: string,
) => {
  const { title, terms } = wordCashbackOffer(store, consumer.preferredLocale);
  // The visits decide three fields together. With 1 the offer is SINGLE and redeemable once; with
  // 3 it is MULTI and needs 3 visits; with none set it is CUMULATIVE and the minimum is 1.
  return {
    offerId: offerIdOf(store),
    title,
    merchantName: store.name,
    logoUrl: logoOf(store, host),
    backgroundUrl: pictureOf(store.id, 'wide', host),
    // Half a day more, so that it is never a moment short of its days.
    expiryDate: timeFromNow(offer.daysLeft + 0.5),
    channels: ['IN-STORE'],
    minimumSpend: moneyOf(consumer, offer.minimumSpend),
    maximumSpend: moneyOf(consumer, offer.maximumSpend),
    maximumReward: moneyOf(consumer, offer.maximumReward),
    redeemableOnce: visits === 1,
    visitType: visits === 1 ? 'SINGLE' : visits ? 'MULTI' : 'CUMULATIVE',
    minimumVisits: visits ?? 1,
    isLocationSpecific: Boolean(store.selectLocationsOnly),
    isMembershipExclusive: offer.isMembershipExclusive,
    termsAndConditions: terms,
    status: cashbackOf(consumer).activated.has(store.id) ? 'ACTIVATED' : 'AVAILABLE',
  };
};

/**
 * Reads the status at the time of the call, so the routes call it after their change.
 */
const standing = (consumer: Consumer) => ({
  status: cashbackOf(consumer).status,
  hold_out: consumer.cashback === 'held-out',
});

/** Cashback on card-linked offers. */
export const cashback = async (server: FastifyInstance) => {
  const url = '/v1/card-linked-offers';

  server.get<{ Querystring: { latitude: string; longitude: string; radius: string } }>(
    `${url}/locations`,
    async request => {
      const consumer = consumerOf(request);
      const { preferredLocale } = consumer;
      const { latitude, longitude, radius } = request.query;
      const host = hostOf(request);
      // A query arrives as text, so the coordinates are parsed for the search; the answer turns
      // them back into text.
      const near = { latitude: Number(latitude), longitude: Number(longitude) };
      // Stores without an offer for this consumer are dropped before the search, so each location
      // returned has an offer to show.
      const merchants = stores.filter(store => findCashbackOffer(consumer, store));
      return locationsNear(near, merchants, Number(radius)).map(
        ({ store, id, fullAddress, kilometres, ...place }) => ({
          locationId: id,
          offerId: offerIdOf(store),
          merchantId: merchantIdOf(store),
          merchantName: store.name,
          offerTitle: wordCashbackOffer(store, preferredLocale).offerTitle,
          logoUrl: logoOf(store, host),
          backgroundUrl: pictureOf(store.id, 'wide', host),
          isMembershipExclusive: findCashbackOffer(consumer, store)?.isMembershipExclusive,
          fullAddress,
          latitude: String(place.latitude),
          longitude: String(place.longitude),
          distanceToUser: distanceText(kilometres, preferredLocale),
        }),
      );
    },
  );
  server.get<{ Params: { offerId: string } }>(
    `${url}/merchants/:merchantId/offers/:offerId`,
    async request => {
      const consumer = consumerOf(request);
      // The offer id alone finds the offer; the merchant id in the path is not looked at.
      return offerRecord(consumer, findOffer(consumer, request.params.offerId), hostOf(request));
    },
  );
  server.post<{ Body: { offerId: string } }>(`${url}/offers/activate`, async request => {
    const consumer = consumerOf(request);
    const offer = findOffer(consumer, request.body.offerId);
    // Added before the record is built, so the answer already says ACTIVATED. Activating twice
    // changes nothing, as this is a set.
    cashbackOf(consumer).activated.add(offer.store.id);
    return offerRecord(consumer, offer, hostOf(request));
  });

  server.get(`${url}/opt-in`, async request => {
    const consumer = consumerOf(request);
    const held = cashbackOf(consumer);
    // This GET changes state: a pending enrolment is completed by the first read that finds it,
    // and that read already answers ENROLLED.
    if (held.status === 'ENROLLED_PENDING') held.status = 'ENROLLED';
    return standing(consumer);
  });
  server.post<{ Body: { enrolled: boolean } }>(`${url}/opt-in`, async request => {
    const consumer = consumerOf(request);
    if (request.body.enrolled) joinCashback(consumer);
    else leaveCashback(consumer);
    return standing(consumer);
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
    // A campaign has no id besides its price in cents: one of 500 has the id "500".
    return CAMPAIGNS.map(cents => ({ campaignId: String(cents), value: moneyOf(consumer, cents) }));
  });
  server.post<{ Body: { campaignId: string } }>(`${url}/campaigns/redeem`, async request => {
    const consumer = consumerOf(request);
    // Compares in the same text form that the list gives out, so the id must match exactly: "500"
    // is found, "0500" is not.
    const price = CAMPAIGNS.find(cents => String(cents) === request.body.campaignId);
    if (!price) throw notFound('campaign');
    redeemCashback(consumer, price);
    // The answer carries no balance, so a client has to ask for it again after redeeming.
    return {};
  });
};
