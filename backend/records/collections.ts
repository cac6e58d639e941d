import { categories, childrenOf, storesOf, type Category } from '../state/categories';
import { timeFromNow } from '../state/dates';
import { products } from '../state/products';
import { formatPrice, productResource, type Audience } from './directory';

const TOP_PRODUCTS = 12;

export const productsOf = (category: Category) => {
  const stores = storesOf(category);
  return products.filter(({ store }) => stores.includes(store));
};

/** A collection is the best of a category's products. */
export const collectionResource = (category: Category, audience: Audience) => {
  const held = productsOf(category);
  const prices = held.map(({ price }) => price);
  return {
    id: `collection-${category.id}`,
    type: 'collection_v2',
    attributes: {
      name: category.name,
      slug: category.slug,
      parent_id: category.parentId && `collection-${category.parentId}`,
      position: category.id,
      price_range:
        held.length > 0
          ? `${formatPrice(Math.min(...prices), audience)} - ${formatPrice(Math.max(...prices), audience)}`
          : null,
      total_product_count: held.length,
      source: 'curated',
      last_updated: timeFromNow(-2),
    },
    relationships: {
      children: {
        data: childrenOf(category).map(({ id }) => ({
          type: 'collection_v2',
          id: `collection-${id}`,
        })),
        meta: { included: true },
      },
      top_products: {
        data: held.slice(0, TOP_PRODUCTS).map(({ id }) => ({ type: 'products', id })),
      },
    },
  };
};

/** What the references of some collections point to. */
export const includedIn = (parents: Category[], audience: Audience) => {
  const children = parents.flatMap(childrenOf);
  const ids = new Set(
    [...parents, ...children].flatMap(category =>
      productsOf(category)
        .slice(0, TOP_PRODUCTS)
        .map(({ id }) => id),
    ),
  );
  return [
    ...children.map(category => collectionResource(category, audience)),
    ...products.filter(({ id }) => ids.has(id)).map(held => productResource(held, audience)),
  ];
};

export const recommended = () =>
  categories.filter(category => !category.parentId && productsOf(category).length > 0);
