import { settings } from '#/core/config/settings';
import { get, send } from '#/core/requests/endpoints/call';
import { BARE_GET_CONFIG } from '#/core/requests/httpFormat';
import { readText } from '#/core/requests/transport';
import { toQuery } from '#/core/requests/urlParts';

export interface AddressComponent {
  types: string[];
  long_name: string;
  short_name: string;
}

interface AutocompleteAnswer {
  status: string;
  predictions?: { place_id: string; description: string; types: string[] }[];
}

interface DetailsAnswer {
  status: string;
  result?: { address_components: AddressComponent[] };
}

/** The maps service is sent none of our headers, and words its refusals in the answer's `status`. */
const ask = <Answer>(service: string, query: [name: string, value: string][]) =>
  send(
    get<Answer>(`${settings.maps.host}/maps/api/place/${service}/json?${toQuery(query)}`, {
      fixedConfig: BARE_GET_CONFIG,
      timeout: 'wholeAnswer',
      readAnswer: async response => JSON.parse(await readText(response)),
    }),
  );

export const placeAutocomplete = (input: string, country = 'AU') =>
  ask<AutocompleteAnswer>('autocomplete', [
    ['input', input],
    ['key', settings.maps.apiKey],
    ['components', `country:${country.toLowerCase()}`],
    ['type', 'address'],
  ]);

export const placeDetails = (placeId: string) =>
  ask<DetailsAnswer>('details', [
    ['placeid', placeId],
    ['fields', 'address_components,place_id'],
    ['key', settings.maps.apiKey],
  ]);
