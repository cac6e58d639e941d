import { AU_COUNTRY_CODE } from '#/core/constants/regions';

/** What the team sees of a name. */
export const getGPCUserName = (
  givenNames: string,
  surname: string | null | undefined,
  countryCode?: string | null,
) => (countryCode === AU_COUNTRY_CODE ? givenNames : `${givenNames} ${surname?.[0] ?? ''}`);

export const getGPCAvatarInitials = (name: string, countryCode?: string | null) =>
  countryCode === AU_COUNTRY_CODE
    ? name.charAt(0)
    : `${name.charAt(0)}${name.charAt(name.length - 1)}`.toUpperCase();

export const getGPCHashtag = (appName: string) => `#${appName.toLowerCase()}challenge`;
