import type { FastifyRequest } from 'fastify';

import { hostOf } from '../links';
import { cityOf, type Place } from '../shop/locations';
import { countryOf, type Audience } from './directory';

type Query = Record<string, string | string[] | undefined>;

export const queryOf = (request: FastifyRequest) => request.query as Query;

/** Repeated pairs come as a list, a single one as a text. */
export const listOf = (value: string | string[] | undefined) => (value ? [value].flat() : []);

/** The app adds its parameters to links that may have them already. */
export const lastOf = (request: FastifyRequest, name: string) =>
  listOf(queryOf(request)[name]).at(-1);

const LOCALE = /^[a-z]{2}(-[A-Z]{2})?$/;

export const audienceOf = (request: FastifyRequest, given?: string): Audience => {
  // Some lists name it twice.
  const locale = given ?? listOf(queryOf(request).locale)[0] ?? '';
  return { host: hostOf(request), locale: LOCALE.test(locale) ? locale : 'en-US' };
};

/** Where the caller stands: as the query says, else the middle of the country's city. */
export const placeOf = (request: FastifyRequest, audience = audienceOf(request)): Place => {
  const query = queryOf(request);
  const latitude = Number(query['by_user_location[latitude]'] ?? NaN);
  const longitude = Number(query['by_user_location[longitude]'] ?? NaN);
  return Number.isFinite(latitude) && Number.isFinite(longitude)
    ? { latitude, longitude }
    : cityOf(countryOf(audience));
};
