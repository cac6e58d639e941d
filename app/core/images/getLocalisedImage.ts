import type { ImageSourcePropType } from 'react-native';

import { settings } from '#/core/config/settings';
import { DEFAULT_LANGUAGE_BY_COUNTRY_CODE } from '#/core/constants/locales';
import type { CountryCode } from '#/core/constants/regions';

/** A list that is left out admits everything. */
interface LocalisedImage<Image = ImageSourcePropType> {
  image: Image;
  brand?: readonly string[];
  countryCode?: readonly string[];
  locale?: readonly string[];
  platform?: readonly string[];
  tag?: readonly string[];
  /** For members, and for nobody else. */
  membership?: boolean;
}

interface Query<Image> {
  identifier: string;
  countryCode: CountryCode;
  locale: string;
  platform: string;
  tag?: string;
  membership?: boolean;
  selection: Readonly<Partial<Record<string, readonly LocalisedImage<Image>[]>>>;
}

const getBrand = () => settings.appName;

const admits = (list: readonly string[] | undefined, value: string) =>
  !list || list.includes(value);

/** The first image that fits. Where none fits the locale, the country's own language decides. */
export const getLocalisedImage = <Image = ImageSourcePropType>({
  identifier,
  countryCode,
  locale,
  platform,
  tag,
  membership = false,
  selection,
}: Query<Image>): LocalisedImage<Image> | null => {
  const find = (language: string) =>
    selection[identifier]?.find(
      entry =>
        admits(entry.brand, getBrand()) &&
        admits(entry.countryCode, countryCode) &&
        admits(entry.locale, language) &&
        admits(entry.platform, platform) &&
        (!tag || admits(entry.tag, tag)) &&
        Boolean(entry.membership) === membership,
    );
  return find(locale) ?? find(DEFAULT_LANGUAGE_BY_COUNTRY_CODE[countryCode]) ?? null;
};
