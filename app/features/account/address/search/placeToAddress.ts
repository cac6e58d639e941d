import type { CountryCode } from '#/core/constants/regions';
import type { ConsumerAddress } from '#/features/account/consumer/types';
import type { AddressComponent } from './places';

const findAddressComponent =
  (components: AddressComponent[]) =>
  (type: string, short = false) => {
    const component = components.find(({ types }) => types.includes(type));
    return component ? component[short ? 'short_name' : 'long_name'] : null;
  };

type Find = ReturnType<typeof findAddressComponent>;

const getFirstLine = (find: Find, country: CountryCode | null) => {
  const house = find('street_number') ?? find('premise');
  const street = [house, find('route')].filter(Boolean).join(' ');
  const flat = find('subpremise');
  if (!flat) return street;
  // "4/31 Banksia Road", "Flat 4, 31 Mill Lane", and elsewhere "31 Pine Street, 4B".
  if (country === 'AU' || country === 'NZ') return `${flat}/${street}`;
  return country === 'GB' ? `${flat}, ${street}` : `${street}, ${flat}`;
};

export const placeToAddress = (components: AddressComponent[]): ConsumerAddress => {
  const find = findAddressComponent(components);
  const country = find('country', true) as CountryCode | null;
  // New Zealand has no states: that field holds the town there.
  const town = country === 'NZ' ? (find('locality') ?? find('administrative_area_level_1')) : null;
  const district = country === 'NZ' ? (find('sublocality_level_1') ?? town) : null;
  const county = country === 'GB' ? find('administrative_area_level_2', true) : null;
  return {
    line1: getFirstLine(find, country),
    suburb: district ?? find('locality') ?? find('postal_town') ?? find('neighborhood'),
    state: town ?? county ?? find('administrative_area_level_1', true),
    postcode: find('postal_code'),
    countryCode: country,
  };
};
