/*
 * Suggests street addresses for typed text and then gives the parts of the one chosen. It knows
 * one town for each country and the same five streets in all of them. Nothing is stored between
 * the two calls: the place id carries country, house number and street, and the details call reads
 * them back from it. Failure is told by the status in the body, not by an HTTP error.
 */
import type { FastifyInstance } from 'fastify';

const STREETS = ['Harbour Street', 'High Street', 'Hill Road', 'Station Road', 'Park Avenue'];

/**
 * The state has a short form and a full name, because the details reply gives both.
 */
interface Town {
  suburb: string;
  state: string;
  stateName: string;
  postcode: string;
  country: string;
}

/**
 * Keyed by the country code in small letters, as it comes in the components filter and goes into
 * place ids.
 */
const TOWNS: Record<string, Town> = {
  au: {
    suburb: 'Sydney',
    state: 'NSW',
    stateName: 'New South Wales',
    postcode: '2000',
    country: 'AU',
  },
  nz: { suburb: 'Auckland', state: 'AUK', stateName: 'Auckland', postcode: '1010', country: 'NZ' },
  us: {
    suburb: 'San Francisco',
    state: 'CA',
    stateName: 'California',
    postcode: '94104',
    country: 'US',
  },
  ca: { suburb: 'Toronto', state: 'ON', stateName: 'Ontario', postcode: 'M5H 2N2', country: 'CA' },
  gb: {
    suburb: 'London',
    state: 'London',
    stateName: 'Greater London',
    postcode: 'N1 9GU',
    country: 'GB',
  },
  fr: {
    suburb: 'Paris',
    state: 'IDF',
    stateName: 'Île-de-France',
    postcode: '75011',
    country: 'FR',
  },
  it: { suburb: 'Milano', state: 'MI', stateName: 'Milano', postcode: '20121', country: 'IT' },
  es: { suburb: 'Madrid', state: 'M', stateName: 'Madrid', postcode: '28012', country: 'ES' },
};

/** A typed house number stays; the street is the one that fits best. */
const streetsFor = (input: string) => {
  // Splits leading digits from the rest: '7 hi' gives number 7 and name 'hi', which fits High
  // Street and Hill Road. Without digits the number is 12. An empty name is part of every street,
  // so it brings up all five. The empty list stands in when the pattern doesn't match, and the
  // defaults then apply.
  const [, number = '12', name = ''] = /^\s*(\d+)?\s*(.*)$/.exec(input) ?? [];
  return STREETS.filter(street => street.toLowerCase().includes(name.trim().toLowerCase())).map(
    street => ({ number, street }),
  );
};

/**
 * The short name repeats the long one unless it is given, as it is for a state: 'California' with
 * 'CA'.
 */
const component = (types: string[], long_name: string, short_name = long_name) => ({
  types,
  long_name,
  short_name,
});

/** Address search of the outside maps service. */
export const maps = async (server: FastifyInstance) => {
  server.get<{ Querystring: { input: string; components?: string } }>(
    '/maps/api/place/autocomplete/json',
    async ({ query }) => {
      // The filter looks like 'country:nz', so the part after the colon is the code. Without a
      // filter the search is in Australia.
      const country = query.components?.split(':')[1] ?? 'au';
      const town = TOWNS[country] ?? TOWNS.au;
      // Number 7 in High Street with the filter 'country:nz' gets the id 'nz|7|High Street'. The
      // order of the parts has to match the split in the details route.
      const predictions = streetsFor(query.input).map(({ number, street }) => ({
        place_id: [country, number, street].join('|'),
        description: `${number} ${street}, ${town.suburb} ${town.state}`,
        types: ['street_address', 'geocode'],
      }));
      return { status: predictions.length > 0 ? 'OK' : 'ZERO_RESULTS', predictions };
    },
  );

  server.get<{ Querystring: { placeid: string } }>(
    '/maps/api/place/details/json',
    async ({ query }) => {
      const [country, number, street] = query.placeid.split('|');
      const town = TOWNS[country];
      // Catches an id with an unknown country and one with fewer than three parts.
      if (!town || !street) return { status: 'NOT_FOUND' };
      return {
        status: 'OK',
        result: {
          place_id: query.placeid,
          address_components: [
            component(['street_number'], number),
            component(['route'], street),
            component(['locality', 'political'], town.suburb),
            component(['administrative_area_level_1', 'political'], town.stateName, town.state),
            component(['country', 'political'], town.country),
            component(['postal_code'], town.postcode),
          ],
        },
      };
    },
  );
};
