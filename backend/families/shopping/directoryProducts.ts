import type { FastifyInstance, FastifyRequest } from 'fastify';

import { notFound } from '../../errors';
import { audienceOf, listOf, queryOf } from '../../records/audience';
import { productsOf } from '../../records/collections';
import { productResource } from '../../records/directory';
import { pageOf } from '../../records/pages';
import { findCategory } from '../../state/categories';
import { products, type Product } from '../../state/products';

interface Filters {
  brands?: string[];
  colors?: string[];
  price?: [number, number];
  on_sale?: boolean;
}

interface Search {
  query: string;
  offset?: number;
  limit?: number;
  filters?: Filters;
  locale?: string;
}

const passes =
  ({ brands, colors, price, on_sale: isOnSale }: Filters) =>
  (product: Product) =>
    (!brands?.length || brands.includes(product.store.name)) &&
    (!colors?.length || colors.includes(product.colour)) &&
    (!price || (product.price >= price[0] * 100 && product.price <= price[1] * 100)) &&
    (!isOnSale || product.originalPrice !== null);

const unique = (texts: string[]) => [...new Set(texts)].toSorted();

const filtersFor = (found: Product[]) => ({
  brands: unique(found.map(({ store }) => store.name)),
  colors: unique(found.map(({ colour }) => colour)),
  sizes: [],
  genders: [],
  materials: [],
  styles: [],
  price:
    found.length > 0
      ? [
          Math.floor(Math.min(...found.map(({ price }) => price)) / 100),
          Math.ceil(Math.max(...found.map(({ price }) => price)) / 100),
        ]
      : [],
});

export const searchProducts = (request: FastifyRequest, locale?: string) => {
  const { query, offset = 0, limit = 24, filters = {}, ...rest } = request.body as Search;
  const wanted = query.trim().toLowerCase();
  const matching = products.filter(({ name, store }) =>
    `${name} ${store.name} ${store.categories.join(' ')}`.toLowerCase().includes(wanted),
  );
  const found = matching.filter(passes(filters));
  const audience = audienceOf(request, locale ?? rest.locale);
  return {
    data: found.slice(offset, offset + limit).map(product => productResource(product, audience)),
    meta: { total: found.length, available_filters: filtersFor(matching) },
  };
};

const listProducts = (request: FastifyRequest, slug: string, filters: Filters = {}) => {
  const category = findCategory(slug);
  if (!category) throw notFound('category');
  const audience = audienceOf(request);
  const all = productsOf(category);
  const { items, links, meta } = pageOf(request, all.filter(passes(filters)));
  return {
    data: items.map(product => productResource(product, audience)),
    links,
    meta: { ...meta, available_filters: filtersFor(all), collection: { name: category.name } },
  };
};

const SUGGESTIONS = unique(products.map(({ name }) => name.toLowerCase()));

export const directoryProducts = async (server: FastifyInstance) => {
  server.get('/v1/products', async request => {
    const ids = listOf(queryOf(request)['id[]']);
    const audience = audienceOf(request);
    return {
      data: products
        .filter(({ id }) => ids.includes(id))
        .map(product => productResource(product, audience)),
    };
  });

  server.post('/v1/products/search', async request => searchProducts(request));

  for (const url of ['/v1/categories/:slug/products', '/v2/collections/:slug/products']) {
    server.route<{ Params: { slug: string }; Body?: { filters?: Filters } }>({
      method: ['GET', 'POST'],
      url,
      handler: async request => listProducts(request, request.params.slug, request.body?.filters),
    });
  }

  server.get('/v1/search/autocomplete', async request => {
    const { q = '', limit = '3' } = queryOf(request);
    const wanted = String(q).trim().toLowerCase();
    return {
      data: SUGGESTIONS.filter(name => name.includes(wanted))
        .slice(0, Number(limit))
        .map((name, index) => ({ id: String(index + 1), attributes: { query_suggestion: name } })),
    };
  });
};
