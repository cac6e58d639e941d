/*
 * Builds rows of shops near the user, one for each curated category, as a JSON:API document. For
 * each row the stores are chosen first, then their locations near the place in the request, then
 * one location for each store. The rows name locations only by id; the full locations and stores
 * follow once in `included`, where the app looks them up.
 */
import type { FastifyInstance } from 'fastify';

import { audienceOf, lastOf, placeOf } from '../../records/audience';
import { locationResource, storeResource } from '../../records/directory';
import { findCategory, storesOf } from '../../shop/categories';
import { locationsNear, type ShopLocation } from '../../shop/locations';
import { inLanguage, type Wording } from '../../shop/wording';

/**
 * The title takes the remaining arguments, one for each language, in the order English, French,
 * Italian, Spanish.
 */
const carousel = (slug: string, offersOnly: boolean, ...title: Wording) => ({
  slug,
  offersOnly,
  title,
});

const CAROUSELS = [
  carousel(
    'all-stores',
    true,
    'Offers in store',
    'Offres en magasin',
    'Offerte in negozio',
    'Ofertas en tienda',
  ),
  carousel('women', false, 'Fashion nearby', 'Mode à deux pas', 'Moda in zona', 'Moda cerca de ti'),
  carousel('home', false, 'For the home', 'Pour la maison', 'Per la casa', 'Para tu casa'),
  carousel('food', false, 'Food and coffee', 'Épicerie et café', 'Cibo e caffè', 'Comida y café'),
];

const STORES_OF_A_CAROUSEL = 10;

/**
 * Keeps the first location of each store, so it gives the nearest only if the list comes nearest
 * first. With locations of stores A, B, A the second A is dropped.
 */
const nearestOfEachStore = (shops: ShopLocation[]) =>
  shops.filter((shop, index) => shops.findIndex(({ store }) => store === shop.store) === index);

export const carousels = async (server: FastifyInstance) => {
  server.get('/v1/carousels', async request => {
    const audience = audienceOf(request);
    // A radius that is missing, zero or no number becomes undefined, so NaN never reaches the
    // search.
    const radius = Number(lastOf(request, 'by_user_location[search_radius]')) || undefined;
    const rows = CAROUSELS.map(row => {
      // A row with `offersOnly` keeps just the stores that have an offer; the other rows keep all
      // of theirs.
      const among = storesOf(row).filter(({ offer }) => offer || !row.offersOnly);
      const shops = nearestOfEachStore(locationsNear(placeOf(request), among, radius));
      // Cut to ten only after the repeats are gone; otherwise a store with many branches could
      // fill the row by itself.
      return { ...row, shops: shops.slice(0, STORES_OF_A_CAROUSEL) };
    });
    // A store can appear in several rows, but its resources should be in `included` only once.
    const shown = nearestOfEachStore(rows.flatMap(({ shops }) => shops));
    return {
      data: rows.map(({ slug, offersOnly, title, shops }, index) => ({
        id: String(index + 1),
        type: 'carousels',
        attributes: {
          slug,
          offers_only: offersOnly,
          title: inLanguage(title, audience.locale),
          carousel_type: 'curated_categories',
          category_id: findCategory(slug)?.id,
        },
        relationships: {
          near_locations: { data: shops.map(({ id }) => ({ type: 'locations', id })) },
        },
      })),
      included: shown.flatMap(shop => [
        locationResource(shop, audience),
        storeResource(shop.store, audience),
      ]),
    };
  });
};
