import type { FastifyInstance, FastifyRequest } from 'fastify';

import { notFound } from '../../errors';
import { audienceOf, listOf, placeOf, queryOf } from '../../records/audience';
import { locationResource, storeResource, type Audience } from '../../records/directory';
import { pageOf } from '../../records/pages';
import { categories, findCategory, storesOf } from '../../state/categories';
import { shopLocations } from '../../state/locations';
import { consumerOf } from '../../state/sessions';
import { findStore, findStoreByMerchant, stores, type Store } from '../../state/stores';

interface BySlug {
  Params: { slug: string };
}

const SORTS: Record<string, (one: Store, other: Store) => number> = {
  newest: (one, other) => other.id - one.id,
  most_popular: (one, other) => one.name.length - other.name.length,
};

/** As the query filters and sorts. */
const choose = (request: FastifyRequest, among: Store[]) => {
  const query = queryOf(request);
  return among
    .filter(store => !query.has_in_store || store.hasLocations)
    .filter(store => !query.has_offer || store.offer)
    .filter(store => !query.featured || store.offer)
    .toSorted(SORTS[String(query.sort_by)]);
};

const withLocations = (request: FastifyRequest, among: Store[]) => {
  const audience = audienceOf(request);
  const nearest = among.map(store =>
    store.hasLocations ? shopLocations(store, placeOf(request))[0] : undefined,
  );
  return {
    data: among.map((store, index) => storeResource(store, audience, nearest[index])),
    included: nearest.flatMap(location => (location ? [locationResource(location, audience)] : [])),
  };
};

const listStores = (request: FastifyRequest, among: Store[], meta?: object) => {
  const { items, links, meta: counted } = pageOf(request, choose(request, among));
  return { ...withLocations(request, items), links, meta: { ...counted, ...meta } };
};

const matches = (query: string) => {
  const wanted = query.trim().toLowerCase();
  const slugs = categories.filter(({ name }) => name.toLowerCase().includes(wanted));
  const inCategory = new Set(slugs.flatMap(storesOf));
  return stores.filter(store => store.name.toLowerCase().includes(wanted) || inCategory.has(store));
};

const one = (store: Store | undefined, audience: Audience) => {
  if (!store) throw notFound('store');
  return { data: storeResource(store, audience) };
};

export const searchStores = (request: FastifyRequest, locale?: string) => {
  const found = matches(String(queryOf(request).q ?? ''));
  const { items, links, meta } = pageOf(request, choose(request, found));
  const audience = audienceOf(request, locale);
  return { data: items.map(store => storeResource(store, audience)), included: [], links, meta };
};

export const directoryStores = async (server: FastifyInstance) => {
  server.get('/v1/stores', async request => {
    const ids = listOf(queryOf(request)['id[]']);
    return listStores(
      request,
      stores.filter(({ id }) => ids.length === 0 || ids.includes(String(id))),
    );
  });
  server.get('/v1/stores/search', async request => searchStores(request));
  server.get('/v1/stores/personalized', async request => {
    consumerOf(request);
    return withLocations(request, stores.slice(0, 12));
  });
  server.get('/v1/personalized_in_store_stores', async request => {
    consumerOf(request);
    return withLocations(request, stores.filter(({ hasLocations }) => hasLocations).slice(0, 8));
  });
  server.get<{ Params: { id: string } }>('/v1/stores/:id', async request =>
    one(findStore(request.params.id), audienceOf(request)),
  );
  server.get<{ Params: { id: string } }>('/v2/stores/merchant/:id', async request =>
    one(findStoreByMerchant(request.params.id), audienceOf(request)),
  );

  for (const list of ['stores', 'stores_personalized']) {
    server.get<BySlug>(`/v1/categories/:slug/${list}`, async request => {
      const { slug } = request.params;
      const name = findCategory(slug)?.name ?? slug;
      return listStores(request, storesOf({ slug }), { category: { slug, name } });
    });
  }
};
