import { randomUUID } from 'node:crypto';

import { ApiError, notFound } from '../errors';
import type { Consumer } from './consumers';
import { timeFromNow } from './dates';
import { perConsumer } from './perConsumer';
import { products } from './products';
import { stores } from './stores';

/** Small, so that somebody reaches it. */
const MAX_FAVOURITES = 30;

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

export const newWishlist = (name: string | null, held: string[] = []): Wishlist => ({
  id: randomUUID(),
  name,
  createdAt: timeFromNow(-20),
  updatedAt: timeFromNow(-1),
  products: held.map(id => ({ id, createdAt: timeFromNow(-3) })),
});

export const favouritesOf = perConsumer(({ hasHistory }) => ({
  shops: (hasHistory ? stores.slice(0, 3) : []).map(({ id }) => ({
    id: String(id),
    createdAt: timeFromNow(-9),
  })),
  wishlists: hasHistory
    ? [
        newWishlist(null, [products[0].id, products[9].id]),
        newWishlist('Birthday', [products[20].id]),
      ]
    : [newWishlist(null)],
}));

export const findWishlist = (consumer: Consumer, id?: string) => {
  const { wishlists } = favouritesOf(consumer);
  const wishlist = id ? wishlists.find(held => held.id === id) : wishlists[0];
  if (!wishlist) throw notFound('wishlist');
  return wishlist;
};

export const addProduct = (
  consumer: Consumer,
  wishlist: Wishlist,
  { id = randomUUID(), url, shopId }: Partial<FavouriteProduct>,
) => {
  const count = favouritesOf(consumer).wishlists.flatMap(held => held.products).length;
  if (count >= MAX_FAVOURITES) {
    throw new ApiError(409, 'conflict', 'Maximum number of favorites reached.', {
      id: 'MAX_NUM_FAVORITES',
      metadata: { limit: MAX_FAVOURITES },
    });
  }
  const held = wishlist.products.find(product => product.id === id);
  const favourite = held ?? { id, createdAt: timeFromNow(0), url, shopId };
  if (!held) wishlist.products.push(favourite);
  wishlist.updatedAt = timeFromNow(0);
  return favourite;
};
