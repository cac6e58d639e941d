import { createHash, randomUUID } from 'node:crypto';

import { ApiError, notFound } from '../../errors';
import { findProduct, products } from '../../shop/products';
import { stores } from '../../shop/stores';
import { inLanguage, type Wording } from '../../shop/wording';
import type { Consumer } from '../consumers';
import { timeFromNow } from '../dates';
import { perConsumer } from '../perConsumer';

/** Stores and products together. Small, so that somebody reaches it. */
const MAX_FAVOURITES = 30;

const seededShops = stores.slice(0, 4);

/** The oldest of the seeded stores can't be removed. */
export const STUCK_SHOP_ID = String(seededShops[3].id);

const BIRTHDAY: Wording = ['Birthday', 'Anniversaire', 'Compleanno', 'Cumpleaños'];

export interface FavouriteProduct {
  id: string;
  createdAt: string;
  /** A page met in the in-app browser; products of the directory are looked up by their id. */
  url?: string;
  shopId?: string;
}

export interface Wishlist {
  id: string;
  name: string | null;
  createdAt: string;
  updatedAt: string;
  products: FavouriteProduct[];
}

export const newWishlist = (name: string | null): Wishlist => ({
  id: randomUUID(),
  name,
  createdAt: timeFromNow(0),
  updatedAt: timeFromNow(0),
  products: [],
});

const seededWishlist = (name: string | null, from: number, count: number): Wishlist => ({
  ...newWishlist(name),
  createdAt: timeFromNow(-40),
  products: products
    .slice(from, from + count)
    .map(({ id }, index) => ({ id, createdAt: timeFromNow(-2 - index) })),
});

export const favouritesOf = perConsumer(({ hasHistory, behaviour, preferredLocale }) => {
  if (!hasHistory) return { shops: [], wishlists: [newWishlist(null)] };
  const birthday = seededWishlist(inLanguage(BIRTHDAY, preferredLocale), 30, 3);
  const room = MAX_FAVOURITES - seededShops.length - birthday.products.length;
  return {
    shops: seededShops.map(({ id }, index) => ({
      id: String(id),
      createdAt: timeFromNow(-3 - 5 * index),
    })),
    wishlists: [seededWishlist(null, 4, behaviour === 'long-history' ? room : 5), birthday],
  };
});

/** Without an id, the default list. */
export const findWishlist = (consumer: Consumer, id?: string) => {
  const { wishlists } = favouritesOf(consumer);
  const wishlist = id ? wishlists.find(held => held.id === id) : wishlists[0];
  if (!wishlist) throw notFound('wishlist');
  return wishlist;
};

/** What is a favourite already takes no more room in a second list. */
const checkRoomFor = (consumer: Consumer, id: string) => {
  const { shops, wishlists } = favouritesOf(consumer);
  const held = [...shops, ...wishlists.flatMap(list => list.products)].map(each => each.id);
  if (new Set([...held, id]).size <= MAX_FAVOURITES) return;
  throw new ApiError(409, 'conflict', 'Maximum number of favorites reached.', {
    id: 'MAX_NUM_FAVORITES',
    metadata: { limit: MAX_FAVOURITES },
  });
};

const keep = (
  consumer: Consumer,
  list: FavouriteProduct[],
  added: Omit<FavouriteProduct, 'createdAt'>,
) => {
  checkRoomFor(consumer, added.id);
  const held = list.find(({ id }) => id === added.id);
  if (held) return held;
  const favourite = { ...added, createdAt: timeFromNow(0) };
  list.unshift(favourite);
  return favourite;
};

export const addShop = (consumer: Consumer, id: string) =>
  keep(consumer, favouritesOf(consumer).shops, { id });

/** One page is one product, in whichever list it is kept. */
const idOfPage = (url = '') => {
  const [page] = url.split(/[?#]/);
  const known = findProduct(page.slice(page.lastIndexOf('/') + 1));
  return known?.id ?? createHash('sha256').update(page).digest('hex').slice(0, 32);
};

/** A page that is taken back into its list is named by its id alone. */
const pagesOf = perConsumer(() => new Map<string, Omit<FavouriteProduct, 'createdAt'>>());

export const addProduct = (
  consumer: Consumer,
  wishlist: Wishlist,
  { id, url, shopId }: Partial<FavouriteProduct>,
) => {
  const pages = pagesOf(consumer);
  const added = { id: id ?? idOfPage(url), url, shopId };
  if (url) pages.set(added.id, added);
  const favourite = keep(consumer, wishlist.products, pages.get(added.id) ?? added);
  wishlist.updatedAt = timeFromNow(0);
  return favourite;
};
