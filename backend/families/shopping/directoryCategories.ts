/*
 * Serves the category tree in several shapes: resources, navigation items, rows of stores and a
 * carousel. The handlers turn the request into an audience, choose categories from the tree or
 * from the fixed slug lists, and hand them to the resource builders. Lists are split into the main
 * records under data and related ones, such as children or stores, under included. Slugs, whether
 * fixed or from the path, go through one lookup that throws when it finds nothing.
 */
import type { FastifyInstance } from 'fastify';

import { editorFor } from '../../content/blocks';
import { notFound } from '../../errors';
import { audienceOf, lastOf } from '../../records/audience';
import {
  categoryResource,
  joinResource,
  navigationLinkResource,
  navigationResource,
} from '../../records/categories';
import { type Audience, storeResource } from '../../records/directory';
import { categories, childrenOf, findCategory } from '../../shop/categories';
import { refuseIfBusy } from '../../shop/failures';
import { inLanguage } from '../../shop/wording';
import { payableIn } from './directoryStores';

/**
 * Worked out once when the module loads, so later changes to the category list would not show
 * here.
 */
const topLevel = categories.filter(({ parentId }) => !parentId);

const TOP_STORES = 10;

/** Those that the shop shows as rows of stores. */
const ROWS = {
  featured: ['women', 'home', 'beauty', 'tech', 'men', 'sport', 'kids'],
  recommended: ['gifts', 'shoes', 'home', 'travel', 'women', 'tech'],
};
const CHIPS = ['women', 'men', 'home', 'beauty', 'shoes', 'tech', 'sport', 'kids', 'gifts'];
const IN_STORE = ['women', 'home', 'food', 'hair-and-beauty-services', 'tech'];

/**
 * The busy check comes before the lookup, so it also applies to slugs that match no category.
 * Since this throws, one bad slug in a fixed list below fails the whole response that uses the
 * list.
 */
const find = (slug: string) => {
  refuseIfBusy(slug);
  const category = findCategory(slug);
  if (!category) throw notFound('category');
  return category;
};

const campaignLink = (audience: Audience) => {
  const { say, toPage } = editorFor(audience);
  const title = say('Summer week', 'La semaine d’été', 'Settimana d’estate', 'Semana de verano');
  return navigationLinkResource(900, title, toPage('summer-week').linkUrl);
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
    if (lastOf(request, 'app_chips') === 'true') {
      // These slugs may name categories at different depths, so they go through find and not
      // through topLevel.
      const chips = CHIPS.map(slug => navigationResource(find(slug), audience));
      // The row is the position in CHIPS, counted from zero: women gets 0, men 1, home 2.
      // Reordering the list therefore renumbers the chips.
      return {
        data: chips.map((chip, row) => ({ ...chip, attributes: { ...chip.attributes, row } })),
        included: [],
      };
    }
    return {
      data: [
        ...topLevel.map(category => navigationResource(category, audience)),
        campaignLink(audience),
      ],
      included: topLevel.flatMap(childrenOf).map(child => navigationResource(child, audience)),
    };
  });

  // Adding a key to ROWS adds a route. Fastify prefers a fixed path to one with a parameter, so
  // "featured" and "recommended" are answered here and not by the slug route below.
  for (const [kind, slugs] of Object.entries(ROWS)) {
    server.get(`/v1/categories/${kind}`, async request => {
      const audience = audienceOf(request);
      // The stores in a row depend on the query, because payableIn may leave some out. The cut to
      // ten comes after that, so stores left out do not use up places.
      const rows = slugs
        .map(find)
        .map(category => ({ category, top: payableIn(category, request).slice(0, TOP_STORES) }));
      // A store that stands in two rows is included once, since the set compares the store objects
      // themselves, but it gets two join records, one for its place in each category.
      return {
        data: rows.map(({ category, top }) => categoryResource(category, audience, top)),
        included: [
          ...[...new Set(rows.flatMap(({ top }) => top))].map(store =>
            storeResource(store, audience),
          ),
          ...rows.flatMap(({ category, top }) =>
            top.map(store => joinResource(category, store, audience)),
          ),
        ],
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

  server.get('/v1/category_carousels', async request => {
    const audience = audienceOf(request);
    return {
      data: IN_STORE.map(find).map(category => {
        // The carousel reuses the category resource but passes on only a few attributes, with name
        // renamed to title. A new attribute on the resource does not reach the carousel unless it
        // is listed here.
        const { id, type, attributes } = categoryResource(category, audience);
        const { name: title, slug, main_image_url } = attributes;
        return { id, type, attributes: { title, category_id: category.id, slug, main_image_url } };
      }),
      meta: {
        carousel_title: inLanguage(
          ['Shop in store', 'En magasin', 'In negozio', 'En tienda'],
          audience.locale,
        ),
      },
    };
  });
};
