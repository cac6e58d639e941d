import type { Collection } from '../shop/collections';
import { inLanguage } from '../shop/wording';
import { dateFromNow } from '../state/dates';
import { formatPrice, productResource, type Audience } from './directory';

const TOP_PRODUCTS = 8;

const topOf = ({ products }: Collection) => products.slice(0, TOP_PRODUCTS);

const priceRangeOf = ({ products }: Collection, audience: Audience) => {
  const prices = products.map(({ price }) => price);
  if (prices.length === 0) return null;
  return [Math.min(...prices), Math.max(...prices)]
    .map(cents => formatPrice(cents, audience))
    .join(' - ');
};

export const collectionResource = (
  collection: Collection,
  audience: Audience,
  parent?: Collection,
) => ({
  id: String(collection.id),
  type: 'collection_v2',
  attributes: {
    name: inLanguage(collection.wording, audience.locale),
    slug: collection.slug,
    parent_id: parent?.id ?? null,
    position: parent ? parent.children.indexOf(collection) + 1 : 1,
    price_range: priceRangeOf(collection, audience),
    total_product_count: collection.products.length,
    source: collection.source,
    // The same all day: the app marks a collection as updated whenever this moves.
    last_updated: `${dateFromNow(-2)}T00:00:00.000Z`,
  },
  relationships: {
    children: {
      data: collection.children.map(({ id }) => ({ type: 'collection_v2', id: String(id) })),
      meta: { included: true },
    },
    top_products: { data: topOf(collection).map(({ id }) => ({ type: 'products', id })) },
  },
});

/** What the references of some collections point to. */
export const includedIn = (parents: Collection[], audience: Audience) => [
  ...parents.flatMap(parent =>
    parent.children.map(child => collectionResource(child, audience, parent)),
  ),
  ...[...new Set(parents.flatMap(parent => [...parent.children, parent]).flatMap(topOf))].map(
    product => productResource(product, audience),
  ),
];
