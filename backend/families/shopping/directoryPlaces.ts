/*
 * Suggests places for typed text and turns a chosen place or a postcode into coordinates. Towns
 * and their districts are flattened once at load into one list of places; autocomplete searches it
 * and hands out ids, and the place lookup finds the coordinates by such an id. Postcodes skip that
 * list and are matched against the towns directly.
 */
import type { FastifyInstance } from 'fastify';

import { notFound } from '../../errors';
import { audienceOf, lastOf } from '../../records/audience';
import { countryOf } from '../../records/directory';
import { outage } from '../../shop/failures';
import { cityOf } from '../../shop/locations';
import { type Place, type Town, towns } from '../../shop/towns';

const MOST_SUGGESTIONS = 5;
const FAILING_SEARCH = 'fail';
/** Is suggested in every country, and can't be looked up. */
const LOST_PLACE = 'Atlantis';

/** Where an address names the state; elsewhere the country follows the town. */
const NAMING_THE_AREA = ['US', 'CA', 'AU'];

/**
 * NFD splits an accented letter into its base and a mark, and the marks are then removed, so "
 * Évian" becomes "evian". Both sides of a comparison must pass through here.
 */
const plain = (text: string) => text.normalize('NFD').replace(/\p{M}/gu, '').toLowerCase().trim();

const placesOf = (town: Town) => {
  const name = NAMING_THE_AREA.includes(town.countryCode)
    ? `${town.name}, ${town.area}`
    : town.name;
  // The id is built from the country and the plain name: "St. Ives" in GB becomes "GB-st-ives".
  // The lookup compares the whole id, so its form must stay the same between the two calls.
  const place = ({ name: main, latitude, longitude }: Place & { name: string }, full: string) => ({
    id: `${town.countryCode}-${plain(main).replace(/\W+/g, '-')}`,
    countryCode: town.countryCode,
    main,
    full,
    point: { latitude, longitude },
  });
  // The full name of a district contains that of its town, so typing the town's name finds its
  // districts too.
  return [place(town, name), ...town.districts.map(part => place(part, `${part.name}, ${name}`))];
};

const places = towns.flatMap(placesOf);

/**
 * The space put before both texts ties the match to the start of a word: "yo" is found in "New
 * York", "ork" is not. Empty input leaves a single space, which matches every name.
 */
const beginsAWord = (typed: string, name: string) =>
  ` ${plain(name).replace(/\W+/g, ' ')}`.includes(` ${typed.replace(/\W+/g, ' ')}`);

/** The place search and the geocoding of the store directory. */
export const directoryPlaces = async (server: FastifyInstance) => {
  server.get('/v1/geocode/autocomplete', async request => {
    const typed = plain(lastOf(request, 'input') ?? '');
    // The text is already normalised, so "Fail " triggers the outage as well.
    if (typed === FAILING_SEARCH) throw outage();
    const audience = audienceOf(request);
    const countryCode = countryOf(audience);
    const country = new Intl.DisplayNames(audience.locale, { type: 'region' }).of(countryCode);
    const lost = { id: 'lost', main: LOST_PLACE, full: LOST_PLACE };
    // Places whose own name matches come before those that match only through their town or area.
    // The sort is stable, so the order of the list holds within both groups. The lost place is
    // added last and then counts towards the five, so it drops out if five real places match.
    return [
      ...places
        .filter(place => place.countryCode === countryCode && beginsAWord(typed, place.full))
        .toSorted(
          (one, other) =>
            Number(beginsAWord(typed, other.main)) - Number(beginsAWord(typed, one.main)),
        ),
      ...(typed === plain(LOST_PLACE) ? [lost] : []),
    ]
      .slice(0, MOST_SUGGESTIONS)
      .map(({ id, main, full }) => ({
        place_id: id,
        main_text: main,
        description: `${full}, ${country}`,
      }));
  });

  server.get('/v1/geocode_place_id', async request => {
    const place = places.find(({ id }) => id === lastOf(request, 'place_id'));
    if (!place) throw notFound('place');
    return place.point;
  });

  // A postcode lies in the town whose own begins alike, else in the country's first.
  server.get('/v1/geocode', async request => {
    const postcode = plain(lastOf(request, 'address') ?? '');
    // An empty postcode is answered normally with no results. It must stop here, because every
    // postcode starts with an empty string and the first town of the country would match.
    if (!postcode) return { status: 'ZERO_RESULTS', results: [] };
    const countryCode = lastOf(request, 'country') ?? '';
    // Only the first two characters count: "SW1A 1AA" is cut to "sw" and finds the first town in
    // that country whose postcode starts so.
    const { latitude: lat, longitude: lng } =
      towns.find(
        town =>
          town.countryCode === countryCode && plain(town.postcode).startsWith(postcode.slice(0, 2)),
      ) ?? cityOf(countryCode);
    return { status: 'OK', results: [{ geometry: { location: { lat, lng } } }] };
  });
};
