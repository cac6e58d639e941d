import { t } from '#/core/i18n/I18n';

type NamePart = string | null | undefined;

export const getFullName = (first: NamePart, middle: NamePart, last: NamePart) =>
  [first, middle, last].filter(Boolean).join(' ');

export const getFullNameWithMiddleNameIntial = (
  first: NamePart,
  middle: NamePart,
  last: NamePart,
) => getFullName(first, middle?.charAt(0), last);

const COUNTRIES_WITH_PLAIN_NAMES = ['AU', 'NZ', 'US', 'GB'];

export const getFriendlyIdNames = (kind: string | undefined, country: string) => {
  const nameOf = (key?: string) =>
    t(`idCheck.idCheckForm.friendlyIdNames.${key}`, { defaultValue: '' });
  return (
    nameOf(`${kind}_${country}`) ||
    (COUNTRIES_WITH_PLAIN_NAMES.includes(country) ? nameOf(kind) : '')
  );
};
