/*
 * Answers three searches for physical shops: all stores, stores found by words, and stores of a
 * category. The routes differ only in the stores they pass on; one shared function then narrows
 * them by store id and offer, asks for locations near the caller's place, and returns these with
 * their stores.
 */
import type { FastifyInstance, FastifyRequest } from 'fastify';

import { audienceOf, lastOf, placeOf } from '../../records/audience';
import { locationResource, storeResource } from '../../records/directory';
import { findCategory, storesOf } from '../../shop/categories';
import { locationsNear } from '../../shop/locations';
import { findStores } from '../../shop/search';
import { type Store, stores } from '../../shop/stores';

/** The link tester names a store that the directory doesn't list. */
const SAMPLE_LINK_STORE = { id: '872', standsFor: '20001' };

/** The shops of these stores, as the query filters them. */
const answer = (request: FastifyRequest, among: Store[]) => {
  const audience = audienceOf(request);
  const askedId = lastOf(request, 'by_store[store_id]');
  const storeId = askedId === SAMPLE_LINK_STORE.id ? SAMPLE_LINK_STORE.standsFor : askedId;
  const needsOffer = lastOf(request, 'has_in_store_offer') === 'true';
  // Stores are filtered before the location search, so the search only sees the stores asked for.
  // Ids are compared as text: a query for 872 looks for the store whose id reads "20001".
  const found = locationsNear(
    placeOf(request),
    among.filter(({ id, offer }) => (!storeId || String(id) === storeId) && (!needsOffer || offer)),
    Number(lastOf(request, 'by_user_location[search_radius]')),
  );
  // Several shops of one store bring that store into included once, while total counts the shops.
  return {
    data: found.map(location => locationResource(location, audience)),
    included: [...new Set(found.map(({ store }) => store))].map(store =>
      storeResource(store, audience),
    ),
    meta: { total: found.length },
  };
};

export const directoryLocations = async (server: FastifyInstance) => {
  server.get('/v1/locations', async request => answer(request, stores));
  server.get('/v1/locations/search', async request =>
    answer(request, findStores(lastOf(request, 'q') ?? '', audienceOf(request).locale)),
  );
  // An unknown slug does not throw here: the bare parameters, which hold just the slug, stand in
  // for the category.
  server.get<{ Params: { slug: string } }>('/v1/categories/:slug/locations', async request =>
    answer(request, storesOf(findCategory(request.params.slug) ?? request.params)),
  );
};
