/*
 * Finds stores by id, words, category or merchant and returns them with their nearest shops. The
 * lists follow one path: a route picks the candidates, usually leaving out those the app can't
 * pay, then listStores filters by the query, sorts, cuts a page and attaches locations. The
 * personalized routes skip the paging and take a fixed number from the top. The audience is passed
 * along so that the distances and the texts rest on the same one.
 */
import type { FastifyInstance, FastifyRequest } from 'fastify';

import { notFound } from '../../errors';
import { audienceOf, lastOf, listOf, placeOf, queryOf } from '../../records/audience';
import { locationResource, storeResource, type Audience } from '../../records/directory';
import { pageNumberOf, pageOf } from '../../records/pages';
import { categoryNameOf, findCategory, storesOf, type Category } from '../../shop/categories';
import { failIfAsked, LAST_CHANCE, outage, refuseIfBusy } from '../../shop/failures';
import { kilometresTo, nearestShop, type Place } from '../../shop/locations';
import { findStores, highlight } from '../../shop/search';
import { findStore, findStoreByMerchant, stores, type Store } from '../../shop/stores';
import { consumerOf } from '../../state/sessions';

/** The lower, the earlier. */
type Rank = (store: Store, near: Place) => number;

/**
 * Negated because ranks sort upwards: a popularity of 90 becomes -90 and comes before 40, which
 * becomes -40.
 */
const byPopularity: Rank = ({ popularity }) => -popularity;
const byDistance: Rank = kilometresTo;

/**
 * The rank is worked out once for each store, before the sort, and not again at every comparison.
 * Stores of equal rank keep the order in which they came, and the input array is left as it was,
 * which matters because the shared list of stores is passed in.
 */
const sorted = (request: FastifyRequest, among: Store[], rankOf: Rank, audience?: Audience) =>
  among
    .map(store => ({ store, rank: rankOf(store, placeOf(request, audience)) }))
    .toSorted((one, other) => one.rank - other.rank)
    .map(({ store }) => store);

/** Relevance is the order in which they come. */
const SORTS = new Map<string | undefined, Rank>([
  ['newest', ({ id }) => -id],
  ['most_popular', byPopularity],
  ['distance', byDistance],
]);

/**
 * Only the exact text "true" switches a flag on; "1" or a missing parameter leaves it off.
 */
const isOn = (request: FastifyRequest, name: string) => lastOf(request, name) === 'true';

/** Single-use-card stores are for apps that say they can pay them. */
const payable = (among: Store[], request: FastifyRequest) =>
  among.filter(store => !store.isSingleUse || isOn(request, 'single_use_payment_capable'));

/** A category of nothing but single-use-card stores is listed whole. */
export const payableIn = (category: Category, request: FastifyRequest) => {
  // With two single-use stores and one ordinary store, an app that can't pay single-use gets just
  // the ordinary one. With nothing but single-use stores it gets them all, where filtering would
  // leave an empty category.
  const all = storesOf(category);
  return all.every(({ isSingleUse }) => isSingleUse) ? all : payable(all, request);
};

const withLocations = (request: FastifyRequest, among: Store[], audience = audienceOf(request)) => {
  // This array runs parallel to among, so it must keep a gap for a store without a nearby shop.
  // The gap is skipped in included but still holds the index in data.
  const nearest = among.map(store => nearestShop(store, placeOf(request, audience)));
  return {
    data: among.map((store, index) => storeResource(store, audience, nearest[index])),
    included: nearest.flatMap(location => (location ? [locationResource(location, audience)] : [])),
  };
};

/** With a radius, those that have a shop within it. */
const inReach = (request: FastifyRequest, among: Store[], audience?: Audience) => {
  // A missing radius becomes NaN, which is falsy like 0, and either one turns the distance filter
  // off.
  const radius = Number(lastOf(request, 'by_user_location[search_radius]'));
  const near = placeOf(request, audience);
  return among.filter(store => !radius || kilometresTo(store, near) <= radius);
};

/** As the query filters, sorts and pages. */
const listStores = (request: FastifyRequest, among: Store[], audience = audienceOf(request)) => {
  // The featured flag overrides sort_by. An unknown or missing sort finds no rank, and the stores
  // then keep their incoming order, which for a search is its relevance.
  const order = isOn(request, 'featured') ? byPopularity : SORTS.get(lastOf(request, 'sort_by'));
  // Filters run before the paging, so a page is cut from the stores that match and is not thinned
  // out afterwards.
  const chosen = inReach(request, among, audience)
    .filter(store => !isOn(request, 'has_in_store') || store.hasLocations)
    .filter(store => !isOn(request, 'has_offer') || store.offer);
  const { items, links, meta } = pageOf(
    request,
    order ? sorted(request, chosen, order, audience) : chosen,
  );
  // Nearest shops are looked up only for the stores on this page, not for the whole list.
  return { ...withLocations(request, items, audience), links, meta };
};

const one = (store: Store | undefined, audience: Audience) => {
  if (!store) throw notFound('store');
  return { data: storeResource(store, audience) };
};

export const searchStores = (request: FastifyRequest, locale?: string) => {
  const query = lastOf(request, 'q') ?? '';
  failIfAsked('stores', query, pageNumberOf(request) > 1);
  const audience = audienceOf(request, locale);
  // Single-use stores are taken out before listStores runs, so they count neither for the order
  // nor for the pages.
  const found = listStores(request, payable(findStores(query, audience.locale), request), audience);
  if (!isOn(request, 'autocomplete')) return found;
  // Just the data is rebuilt, with a highlight added to the attributes; included, links and meta
  // stay as they were.
  const data = found.data.map(({ attributes, ...store }) => ({
    ...store,
    attributes: { ...attributes, highlight: highlight(attributes.name, query) },
  }));
  return { ...found, data };
};

export const directoryStores = async (server: FastifyInstance) => {
  server.get('/v1/stores', async request => {
    // Stores asked for by id are not held back for single-use payment, unlike the full list.
    // Repeated ids count once and unknown ones are skipped, but the filters and paging of
    // listStores still apply.
    const ids = listOf(queryOf(request)['id[]']);
    return listStores(
      request,
      ids.length > 0
        ? [...new Set(ids)].flatMap(id => findStore(id) ?? [])
        : payable(stores, request),
    );
  });
  server.get('/v1/stores/search', async request => searchStores(request));
  server.get('/v1/stores/personalized', async request => {
    consumerOf(request);
    // Stores that sell only in their shops are dropped before the cut, so up to twelve online
    // stores remain.
    const online = payable(stores, request).filter(({ inStoreOnly }) => !inStoreOnly);
    return withLocations(request, sorted(request, online, byPopularity).slice(0, 12));
  });
  // This list works on all stores without the payment filter, and takes the eight nearest after
  // the radius has been applied.
  server.get('/v1/personalized_in_store_stores', async request => {
    consumerOf(request);
    return withLocations(
      request,
      sorted(request, inReach(request, stores), byDistance).slice(0, 8),
    );
  });
  server.get<{ Params: { id: string } }>('/v1/stores/:id', async request =>
    one(findStore(request.params.id), audienceOf(request)),
  );
  server.get<{ Params: { id: string } }>('/v2/stores/merchant/:id', async request =>
    one(findStoreByMerchant(request.params.id), audienceOf(request)),
  );

  // Both paths get the same handler and give the same answer.
  for (const list of ['stores', 'stores_personalized']) {
    server.get<{ Params: { slug: string } }>(`/v1/categories/:slug/${list}`, async request => {
      const { slug } = request.params;
      refuseIfBusy(slug);
      // For this slug the first page works and later ones fail, which lets an app meet an error in
      // the middle of a list.
      if (slug === LAST_CHANCE && pageNumberOf(request) > 1) throw outage();
      const category = findCategory(slug);
      if (!category) throw notFound('category');
      const page = listStores(request, payableIn(category, request));
      const name = categoryNameOf(category, audienceOf(request).locale);
      return { ...page, meta: { ...page.meta, category: { slug, name } } };
    });
  }
};
