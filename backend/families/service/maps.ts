/*
 * Imitates address search over the `STREETS` table, in two steps: autocomplete offers matching
 * streets, then details splits the chosen one into address components. Nothing is remembered
 * between the calls. The `place_id` itself carries country, position in the table and house
 * number, so both routes must agree on its form.
 */
import type { FastifyInstance } from 'fastify';

import { type Street, STREETS } from '../../state/account/streets';

const MOST_PREDICTIONS = 5;
/** Typed into the search, these make it fail, or the look-up of its rows. */
const FAILING_SEARCH = 'fail';
const FAILING_NUMBER = '404';

/**
 * Decomposing first parts letters from their accents, which are then dropped: `Café 12` becomes
 * `cafe`. Digits vanish too, so a house number never hinders a match.
 */
const wordsOf = (text: string): string[] =>
  text
    .normalize('NFD')
    .replace(/\p{M}/gu, '')
    .toLowerCase()
    .match(/[a-z]+/g) ?? [];

/** Every typed word begins a word of the street or its town. */
const fits = ({ name, town }: Street, input: string) => {
  // Word order doesn't matter. An input without letters, such as `12`, leaves no words to test and
  // therefore fits every street.
  const known = wordsOf(`${name} ${town}`);
  return wordsOf(input).every(typed => known.some(word => word.startsWith(typed)));
};

const describe = (country: string, number: string, { name, town, area, district }: Street) => {
  const line = ['IT', 'ES'].includes(country) ? `${name}, ${number}` : `${number} ${name}`;
  if (country === 'AU') return `${line}, ${town} ${area[0]}`;
  if (country === 'NZ') return `${line}, ${district}, ${town}`;
  return ['US', 'CA'].includes(country) ? `${line}, ${town}, ${area[0]}` : `${line}, ${town}`;
};

const component = (type: string, long_name: string, short_name = long_name) => ({
  types: [type],
  long_name,
  short_name,
});

/**
 * A street without a district simply lacks that component, and a country missing from the table is
 * named by its code.
 */
const componentsOf = (country: string, number: string, street: Street) => {
  const { name, town, postcode, area, district } = street;
  const districtType = country === 'GB' ? 'administrative_area_level_2' : 'sublocality_level_1';
  return [
    component('street_number', number),
    component('route', name),
    component(country === 'GB' ? 'postal_town' : 'locality', town),
    ...(district ? [component(districtType, district)] : []),
    component('administrative_area_level_1', area[1], area[0]),
    component('country', STREETS[country]?.name ?? country, country),
    component('postal_code', postcode),
  ];
};

/** Address search of the outside maps service. Every street has whatever house number is typed. */
export const maps = async (server: FastifyInstance) => {
  server.get<{ Querystring: { input?: string; components?: string; key?: string } }>(
    '/maps/api/place/autocomplete/json',
    async ({ query: { input = '', components = 'country:au', key } }) => {
      if (!key) return { status: 'REQUEST_DENIED', predictions: [] };
      // Only the whole word counts: `Fail 12` gives the error, `failing` is searched for as usual.
      if (wordsOf(input).includes(FAILING_SEARCH))
        return { status: 'UNKNOWN_ERROR', predictions: [] };
      const country = components.replace('country:', '').toUpperCase();
      const { name, streets = [] } = STREETS[country] ?? {};
      // The index is taken before filtering, so it still points into the full list when details
      // reads it back. With no number typed, the streets get 8, 15, 22 and so on; the third
      // Australian one becomes `AU-2-22`.
      const predictions = streets
        .map((street, index) => ({
          street,
          index,
          number: /\d+/.exec(input)?.[0] ?? `${8 + 7 * index}`,
        }))
        .filter(({ street }) => fits(street, input))
        .slice(0, MOST_PREDICTIONS)
        .map(({ street, index, number }) => ({
          place_id: [country, index, number].join('-'),
          description: `${describe(country, number, street)}, ${name}`,
          types: ['street_address', 'geocode'],
        }));
      return { status: predictions.length > 0 ? 'OK' : 'ZERO_RESULTS', predictions };
    },
  );

  server.get<{ Querystring: { placeid?: string; key?: string } }>(
    '/maps/api/place/details/json',
    async ({ query: { placeid = '', key } }) => {
      if (!key) return { status: 'REQUEST_DENIED' };
      // An incomplete id makes the index `NaN`, which finds no street and ends in `NOT_FOUND`.
      const [country, index, number] = placeid.split('-');
      const street = STREETS[country]?.streets[Number(index)];
      if (!street || number === FAILING_NUMBER) return { status: 'NOT_FOUND' };
      return {
        status: 'OK',
        result: { place_id: placeid, address_components: componentsOf(country, number, street) },
      };
    },
  );
};
