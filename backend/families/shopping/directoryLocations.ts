import type { FastifyInstance, FastifyRequest } from 'fastify';

import { notFound } from '../../errors';
import { audienceOf, placeOf, queryOf } from '../../records/audience';
import { locationResource, storeResource } from '../../records/directory';
import { findCategory, storesOf } from '../../shop/categories';
import { cities, cityOf, locationsNear, type ShopLocation } from '../../shop/locations';
import { stores } from '../../shop/stores';
import { inLanguage, type Wording } from '../../shop/wording';

const CAROUSELS: { slug: string; title: Wording; offers_only: boolean }[] = [
  {
    slug: 'food',
    title: [
      'Food near you',
      'À manger près de chez vous',
      'Cibo vicino a te',
      'Comida cerca de ti',
    ],
    offers_only: false,
  },
  {
    slug: 'women',
    title: ['Offers in store', 'Offres en magasin', 'Offerte in negozio', 'Ofertas en tienda'],
    offers_only: true,
  },
  {
    slug: 'tech',
    title: [
      'Tech near you',
      'High-tech près de chez vous',
      'Tecnologia vicino a te',
      'Tecnología cerca de ti',
    ],
    offers_only: false,
  },
];

const chosen = (request: FastifyRequest, locations: ShopLocation[]) => {
  const query = queryOf(request);
  const radius = Number(query['by_user_location[search_radius]'] || Infinity);
  const storeId = query['by_store[store_id]'];
  return locations
    .filter(({ kilometres }) => kilometres <= radius)
    .filter(({ store }) => !storeId || String(store.id) === storeId)
    .filter(({ store }) => query.has_in_store_offer !== 'true' || store.offer);
};

const answer = (request: FastifyRequest, locations: ShopLocation[]) => {
  const audience = audienceOf(request);
  const found = chosen(request, locations);
  return {
    data: found.map(location => locationResource(location, audience)),
    included: [...new Set(found.map(({ store }) => store))].map(store =>
      storeResource(store, audience),
    ),
    meta: { total: found.length },
  };
};

const hours = (open: string, close: string) =>
  [1, 2, 3, 4, 5, 6].map(day => ({ open: { day, time: open }, close: { day, time: close } }));

const placeId = ({ countryCode }: { countryCode: string }) => `city-${countryCode}`;

export const directoryLocations = async (server: FastifyInstance) => {
  server.get('/v1/locations', async request => answer(request, locationsNear(placeOf(request))));
  server.get('/v1/locations/search', async request => {
    const wanted = String(queryOf(request).q ?? '').toLowerCase();
    return answer(
      request,
      locationsNear(placeOf(request)).filter(({ store }) =>
        store.name.toLowerCase().includes(wanted),
      ),
    );
  });
  server.get<{ Params: { slug: string } }>('/v1/categories/:slug/locations', async request =>
    answer(request, locationsNear(placeOf(request), storesOf({ slug: request.params.slug }))),
  );
  server.get<{ Params: { storeId: string; id: string } }>(
    '/v1/stores/:storeId/locations/:id/place_details',
    async ({ params }) => {
      if (!stores.some(({ id }) => String(id) === params.storeId)) throw notFound('store');
      return {
        data: {
          id: params.id,
          type: 'place_details',
          attributes: {
            formatted_phone_number: '5550 1234',
            business_status: 'OPERATIONAL',
            open_now: true,
            open_periods: hours('0900', '1730'),
            google_maps_url: null,
            rating: 4.4,
            user_ratings_total: 128,
            price_level: 2,
          },
        },
      };
    },
  );

  server.get('/v1/carousels', async request => {
    const audience = audienceOf(request);
    const rows = CAROUSELS.map(carousel => ({
      carousel,
      locations: locationsNear(placeOf(request), storesOf({ slug: carousel.slug })).filter(
        ({ store }) => !carousel.offers_only || store.offer,
      ),
    }));
    const shown = rows.flatMap(({ locations }) => locations);
    return {
      data: rows.map(({ carousel, locations }, index) => ({
        id: String(index + 1),
        type: 'carousels',
        attributes: {
          ...carousel,
          title: inLanguage(carousel.title, audience.locale),
          carousel_type: 'curated_categories',
          category_id: findCategory(carousel.slug)?.id,
        },
        relationships: {
          near_locations: { data: locations.map(({ id }) => ({ type: 'locations', id })) },
        },
      })),
      included: [
        ...shown.map(location => locationResource(location, audience)),
        ...[...new Set(shown.map(({ store }) => store))].map(store =>
          storeResource(store, audience),
        ),
      ],
    };
  });

  server.get('/v1/geocode/autocomplete', async request => {
    const wanted = String(queryOf(request).input ?? '').toLowerCase();
    return cities
      .filter(({ name }) => name.toLowerCase().startsWith(wanted))
      .map(city => ({
        place_id: placeId(city),
        main_text: city.name,
        description: `${city.name}, ${city.countryCode}`,
      }));
  });
  server.get('/v1/geocode_place_id', async request => {
    const city = cities.find(held => placeId(held) === queryOf(request).place_id);
    if (!city) throw notFound('place');
    return { latitude: city.latitude, longitude: city.longitude };
  });
  server.get('/v1/geocode', async request => {
    const { latitude, longitude } = cityOf(String(queryOf(request).country));
    return {
      status: 'OK',
      results: [{ geometry: { location: { lat: latitude, lng: longitude } } }],
    };
  });
};
