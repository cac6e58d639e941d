/*
 * Serves products by id, by search words, by category and by collection, and also suggests search
 * words. Search takes its offset and limit from the body, whereas category and collection lists
 * share a helper that pages through pageOf. Both ways filter first and page afterwards, and both
 * report which filters are on offer. The checks for staged failures run before the lookups they
 * guard.
 */
import type { FastifyInstance, FastifyRequest } from 'fastify';

import { notFound } from '../../errors';
import { audienceOf, lastOf, listOf, queryOf } from '../../records/audience';
import { collectionResource, includedIn } from '../../records/collections';
import { productResource } from '../../records/directory';
import { pageOf } from '../../records/pages';
import { findCategory, productsOf } from '../../shop/categories';
import { findCollection, recommendedCollections } from '../../shop/collections';
import { failIfAsked, LAST_CHANCE, refuseIfBusy } from '../../shop/failures';
import { filterProducts, filtersOnOffer, type ProductFilters } from '../../shop/productFilters';
import { findProduct, type Product } from '../../shop/products';
import { findProducts, suggest } from '../../shop/search';
import { inLanguage } from '../../shop/wording';

interface Search {
  query?: string;
  offset?: number;
  limit?: number;
  filters?: ProductFilters;
  locale?: string;
}

interface BySlug {
  Params: { slug: string };
}

/**
 * The locale argument wins over the one in the body. A body is required here, as the destructuring
 * throws without one; the defaults cover only fields that are left out.
 */
export const searchProducts = (request: FastifyRequest, locale?: string) => {
  const { query = '', offset = 0, limit = 24, filters = {}, ...rest } = request.body as Search;
  // The last argument tells whether this call asks for more than the first page.
  failIfAsked('products', query, offset > 0);
  const audience = audienceOf(request, locale ?? rest.locale);
  const matching = findProducts(query, audience.locale);
  const found = filterProducts(matching, filters, audience.locale);
  // The total counts products after filtering, but the filters on offer come from all matches, so
  // choosing one filter does not make the others vanish. With offset 24 and limit 24, the 25th to
  // the 48th product are returned.
  return {
    data: found.slice(offset, offset + limit).map(product => productResource(product, audience)),
    meta: { total: found.length, available_filters: filtersOnOffer(matching, audience.locale) },
  };
};

/**
 * The body may be missing, as it is on a GET, and then no filter applies. The filters on offer are
 * again worked out from the unfiltered list. The overlap is passed to pageOf and is zero unless a
 * caller asks for one.
 */
const listProducts = (request: FastifyRequest, all: Product[], overlap = 0) => {
  const audience = audienceOf(request);
  const filters = (request.body as Search | undefined)?.filters ?? {};
  const { items, links, meta } = pageOf(
    request,
    filterProducts(all, filters, audience.locale),
    overlap,
  );
  return {
    data: items.map(product => productResource(product, audience)),
    links,
    meta: { ...meta, available_filters: filtersOnOffer(all, audience.locale) },
  };
};

/**
 * Both collection routes by slug go through here, so they refuse a busy slug and report an unknown
 * one in the same way.
 */
const collectionOf = (slug: string) => {
  refuseIfBusy(slug);
  const collection = findCollection(slug);
  if (!collection) throw notFound('collection');
  return collection;
};

export const directoryProducts = async (server: FastifyInstance) => {
  server.get('/v1/products', async request => {
    // Repeated ids give one product and unknown ids are skipped without an error, so the answer
    // may be shorter than the question. The rest keep the order in which they were asked for.
    const known = [...new Set(listOf(queryOf(request)['id[]']))].flatMap(
      id => findProduct(id) ?? [],
    );
    return { data: known.map(product => productResource(product, audienceOf(request))) };
  });

  server.post('/v1/products/search', async request => searchProducts(request));

  // One handler serves both methods: a POST can carry filters in its body, a GET lists without
  // them.
  server.route<BySlug>({
    method: ['GET', 'POST'],
    url: '/v1/categories/:slug/products',
    handler: async request => {
      const { slug } = request.params;
      refuseIfBusy(slug);
      const category = findCategory(slug);
      if (!category) throw notFound('category');
      // As when the list moves between two calls: a page repeats the last product of the one before.
      return listProducts(request, productsOf(category), slug === LAST_CHANCE ? 1 : 0);
    },
  });

  // Being a fixed path, this wins over the slug route below, so a collection with the slug
  // "recommended" could not be reached there.
  server.get('/v2/collections/recommended', async request => {
    const audience = audienceOf(request);
    return {
      data: recommendedCollections.map(collection => collectionResource(collection, audience)),
      included: includedIn(recommendedCollections, audience),
      meta: { total: recommendedCollections.length },
    };
  });
  server.get<BySlug>('/v2/collections/:slug', async request => {
    const audience = audienceOf(request);
    const collection = collectionOf(request.params.slug);
    return {
      data: collectionResource(collection, audience),
      included: includedIn([collection], audience),
    };
  });
  server.get<BySlug>('/v2/collections/:slug/products', async request => {
    const { products, wording } = collectionOf(request.params.slug);
    const page = listProducts(request, products);
    const name = inLanguage(wording, audienceOf(request).locale);
    // The paging meta is spread first so that the name is added to it and does not replace it.
    return { ...page, meta: { ...page.meta, collection: { name } } };
  });

  server.get('/v1/search/autocomplete', async request => {
    const query = lastOf(request, 'q') ?? '';
    failIfAsked('suggestions', query);
    // The ids are just positions counted from 1, so the same suggestion can have another id in the
    // next answer. Without a limit, three are returned.
    return {
      data: suggest(query, audienceOf(request).locale)
        .slice(0, Number(lastOf(request, 'limit') ?? 3))
        .map((text, index) => ({ id: String(index + 1), attributes: { query_suggestion: text } })),
    };
  });
};
