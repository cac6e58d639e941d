import { pictureOf } from '../links';
import { categories, categoryNameOf, childrenOf, type Category } from '../shop/categories';
import { describeCategory } from '../shop/descriptions';
import type { Store } from '../shop/stores';
import { timeFromNow } from '../state/dates';
import type { Audience } from './directory';

/** Lists in answers are links to follow: they carry a query of their own, because the app adds to it. */
const listLink = (path: string, { host, locale }: Audience) => ({
  links: {
    related: `${host}/directory/v1/categories/${path}${path.includes('?') ? '&' : '?'}locale=${locale}`,
  },
});

const references = (type: string, ids: (string | number)[]) => ({
  data: ids.map(id => ({ type, id: String(id) })),
  meta: { included: true },
});

const joinId = (category: Category, store: Store) => `${category.id}${store.id}`;

const childIdsOf = (category: Category) => childrenOf(category).map(({ id }) => id);

const positionOf = (category: Category) => categories.indexOf(category) + 1;

const relationshipsOf = (category: Category, audience: Audience, topStores: Store[]) => ({
  stores: listLink(`${category.slug}/stores`, audience),
  featured_stores: listLink(`${category.slug}/stores?featured=true`, audience),
  top_products: listLink(`${category.slug}/products`, audience),
  top_stores: references(
    'stores',
    topStores.map(({ id }) => id),
  ),
  top_store_categories: references(
    'store_category',
    topStores.map(store => joinId(category, store)),
  ),
});

/** `topStores` are those that the answer includes. */
export const categoryResource = (
  category: Category,
  audience: Audience,
  topStores: Store[] = [],
) => {
  const { host, locale } = audience;
  const name = categoryNameOf(category, locale);
  return {
    id: String(category.id),
    type: 'categories',
    attributes: {
      name,
      slug: category.slug,
      parent_id: category.parentId,
      meta_title: null,
      meta_description: null,
      page_title: null,
      page_description: `<p>${describeCategory(name, locale)}</p>`,
      highlighted: Boolean(category.isHighlighted),
      position: positionOf(category),
      pinned: ['app-only', 'women'].includes(category.slug),
      banner_image_url: pictureOf(category.slug, 'wide', host),
      main_image_url: pictureOf(category.slug, 'square', host),
      is_collection: false,
      sponsored: false,
    },
    relationships: {
      ...relationshipsOf(category, audience, topStores),
      children: references('categories', childIdsOf(category)),
    },
    links: { self: `${host}/shop/categories/${category.slug}` },
  };
};

/** The pictures that a store shows inside one category. */
export const joinResource = (category: Category, store: Store, { host }: Audience) => ({
  id: joinId(category, store),
  type: 'store_category',
  attributes: {
    store_id: store.id,
    category_id: category.id,
    main_image_url: pictureOf(store.id, 'square', host),
    featured_image_url: pictureOf(store.id, 'wide', host),
  },
});

/** The same categories as entries of the app's menu. */
export const navigationResource = (category: Category, audience: Audience) => ({
  id: String(category.id),
  type: 'navigation_items',
  attributes: {
    title: categoryNameOf(category, audience.locale),
    category_id: category.id,
    link: null,
    slug: category.slug,
    parent_id: category.parentId,
    bold: Boolean(category.isHighlighted),
    color:
      category.slug === 'last-chance'
        ? { name: 'red', hex_code: '#c5303f' }
        : { name: null, hex_code: null },
    row: positionOf(category),
    updated_at: timeFromNow(-30),
  },
  relationships: {
    ...relationshipsOf(category, audience, []),
    sub_navigation_items: references('navigation_items', childIdsOf(category)),
  },
});

/** An entry of the menu without a category, after all that have one. */
export const navigationLinkResource = (id: number, title: string, link: string) => ({
  id: String(id),
  type: 'navigation_items',
  attributes: { title, category_id: null, link, parent_id: null, row: categories.length + 1 },
});
