/*
 * Answers for a single shop of a store: its details as JSON, and the page that the details link
 * to. Both routes go through findShop, so they accept the same pairs of store and shop ids.
 * Contacts, opening hours and figures are worked out on each request from the shop data.
 */
import type { FastifyInstance } from 'fastify';

import { notFound } from '../../errors';
import { hostOf } from '../../links';
import { sendPage } from '../../pages';
import { lastOf } from '../../records/audience';
import { outage } from '../../shop/failures';
import { shopLocations, townOfShop } from '../../shop/locations';
import { isOpenNow, openPeriodsOf } from '../../shop/openingHours';
import { phoneNumberOf, timeZoneOf } from '../../shop/shopContacts';
import { findStore } from '../../shop/stores';

interface ShopPath {
  Params: { storeId: string; id: string };
}

/** The places service is down for this store's shops. */
const WITHOUT_DETAILS = 'Blue Door Books';

const findShop = ({ storeId, id }: ShopPath['Params']) => {
  // The shop has to be among this store's shops in the town that its id points to. An unknown
  // store, an unknown town or a mismatch between them ends in the same 404.
  const [store, town] = [findStore(storeId), townOfShop(id)];
  const shop = store && town && shopLocations(store, town).find(held => held.id === id);
  if (!shop) throw notFound('location');
  return shop;
};

/** Costs extra, so it has to be asked for. */
const atmosphereOf = (storeId: number, shopId: number) => ({
  rating: (39 + (shopId % 11)) / 10,
  user_ratings_total: 40 + (shopId % 1789),
  price_level: 1 + (storeId % 3),
});

export const placeDetails = async (server: FastifyInstance) => {
  server.get<ShopPath>('/v1/stores/:storeId/locations/:id/place_details', async request => {
    const { id, store, town } = findShop(request.params);
    if (store.name === WITHOUT_DETAILS) throw outage();
    // The same list feeds open_periods and open_now, so the two can't disagree.
    const periods = openPeriodsOf(store, town.countryCode);
    // Spreading false adds nothing, so the extra figures need the exact text 'true'. Shop 25 of
    // store 4 then gets a rating of (39 + 3) / 10 = 4.2, 65 ratings and price level 2.
    return {
      data: {
        id,
        type: 'place_details',
        attributes: {
          formatted_phone_number: phoneNumberOf(town, id),
          business_status: 'OPERATIONAL',
          open_now: isOpenNow(periods, timeZoneOf(town)),
          open_periods: periods,
          google_maps_url: `${hostOf(request)}/places/${store.id}/${id}`,
          ...(lastOf(request, 'atmosphere') === 'true' && atmosphereOf(store.id, Number(id))),
        },
      },
    };
  });
};

/** Stands in for a shop's entry on the places service's own site. */
export const placePages = async (server: FastifyInstance) => {
  server.get<ShopPath>('/places/:storeId/:id', async (request, reply) => {
    const { id, store, town, fullAddress } = findShop(request.params);
    return sendPage(reply, store.name, `${fullAddress} · ${phoneNumberOf(town, id)}`);
  });
};
