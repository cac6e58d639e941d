import { getBuildNumber, getUniqueId } from '#/core/config/deviceFacts';
import { settings } from '#/core/config/settings';
import { DEFAULT_LANGUAGE_BY_COUNTRY_CODE } from '#/core/constants/locales';
import {
  type CountryCode,
  DEFAULT_COUNTRY_CODES_BY_REGION,
  type Region,
} from '#/core/constants/regions';
import { platformName } from '#/core/helpers/platform';

export interface AnonymousUser {
  region?: Region | null;
  countryCode?: CountryCode | null;
  locale?: string | null;
  guestUserId?: string | null;
  deviceCountry?: string | null;
}

export interface SignedInUser {
  user: {
    id?: string | null;
    email?: string | null;
    region?: Region | null;
    countryCode?: CountryCode | null;
    lumoraCardEligible?: boolean | null;
  };
  address?: { state?: string | null } | null;
  locale?: string | null;
  deviceCountry?: string | null;
}

/** Who the flag service answers for. Its rules read these fields. */
export interface FlagUserContext {
  key?: string | null;
  anonymous: boolean;
  country?: string | null;
  email?: string | null;
  custom: Record<string, unknown>;
}

const describeDevice = (isDeviceContactlessCompatible: boolean, deviceCountry?: string | null) => ({
  deviceId: getUniqueId(),
  platform: platformName,
  appBuildNumber: Number(getBuildNumber()),
  isDeviceContactlessCompatible,
  deviceCountry,
});

export const getAnonymousContext = (
  { region, countryCode, locale, guestUserId, deviceCountry }: AnonymousUser,
  isDeviceContactlessCompatible: boolean,
): FlagUserContext => ({
  key: guestUserId || getUniqueId(),
  anonymous: true,
  country: countryCode,
  custom: {
    ...describeDevice(isDeviceContactlessCompatible, deviceCountry),
    region: region || settings.defaultRegion || '',
    countryCode,
    currentLocale: locale,
  },
});

export const getSignedInContext = (
  { user, address, locale, deviceCountry }: SignedInUser,
  isDeviceContactlessCompatible: boolean,
): FlagUserContext => {
  const region = user.region || settings.defaultRegion;
  const country = user.countryCode || DEFAULT_COUNTRY_CODES_BY_REGION[region];
  return {
    key: user.id,
    anonymous: false,
    country,
    email: user.email,
    custom: {
      ...describeDevice(isDeviceContactlessCompatible, deviceCountry),
      region,
      countryCode: country,
      currentLocale: locale || DEFAULT_LANGUAGE_BY_COUNTRY_CODE[country],
      posCardEligible: user.lumoraCardEligible ?? false,
      state: address?.state,
    },
  };
};
