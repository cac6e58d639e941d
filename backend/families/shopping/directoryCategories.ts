import type { FastifyInstance } from 'fastify';

import { notFound } from '../../errors';
import { audienceOf, queryOf } from '../../records/audience';
import { collectionResource, includedIn, recommended } from '../../records/collections';
import { categoryResource, navigationResource, storeResource } from '../../records/directory';
import { categories, childrenOf, findCategory, storesOf } from '../../state/categories';

const topLevel = categories.filter(({ parentId }) => !parentId);

/** Those that the shop shows as rows of stores. */
const FEATURED = ['app-only', 'women', 'home', 'tech', 'sport'];

const find = (slug: string) => {
  const category = findCategory(slug);
  if (!category) throw notFound('category');
  return category;
};

export const directoryCategories = async (server: FastifyInstance) => {
  server.get('/v1/categories', async request => {
    const audience = audienceOf(request);
    return {
      data: topLevel.map(category => categoryResource(category, audience)),
      included: topLevel.flatMap(childrenOf).map(category => categoryResource(category, audience)),
    };
  });

  server.get('/v1/navigation_items', async request => {
    const audience = audienceOf(request);
    const isChips = queryOf(request).app_chips === 'true';
    return {
      data: (isChips ? topLevel.slice(0, 8) : topLevel).map(category =>
        navigationResource(category, audience),
      ),
      included: isChips
        ? []
        : topLevel.flatMap(childrenOf).map(category => navigationResource(category, audience)),
    };
  });

  for (const kind of ['featured', 'recommended']) {
    server.get(`/v1/categories/${kind}`, async request => {
      const audience = audienceOf(request);
      const featured = FEATURED.map(find);
      const stores = new Set(featured.flatMap(storesOf));
      return {
        data: featured.map(category => categoryResource(category, audience)),
        included: [...stores].map(store => storeResource(store, audience)),
      };
    });
  }

  server.get<{ Params: { slug: string } }>('/v1/categories/:slug', async request => {
    const audience = audienceOf(request);
    const category = find(request.params.slug);
    return {
      data: categoryResource(category, audience),
      included: childrenOf(category).map(child => categoryResource(child, audience)),
    };
  });

  server.get('/v1/category_carousels', async request => ({
    data: FEATURED.map(slug => categoryResource(find(slug), audienceOf(request))),
    meta: { carousel_title: 'Shop in store' },
  }));

  server.get('/v2/collections/recommended', async request => {
    const audience = audienceOf(request);
    const data = recommended().map(category => collectionResource(category, audience));
    return { data, included: includedIn(recommended(), audience), meta: { total: data.length } };
  });
  server.get<{ Params: { slug: string } }>('/v2/collections/:slug', async request => {
    const audience = audienceOf(request);
    const category = find(request.params.slug);
    return {
      data: collectionResource(category, audience),
      included: includedIn([category], audience),
    };
  });
};
