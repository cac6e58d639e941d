import type { CountryCode } from './regions';

const LUMORA_HELP_SITE = 'help.lumora.example';
const VARNEL_UK_HELP_SITE = 'help-uk.varnel.example';
const VARNEL_EU_HELP_SITE = 'help-eu.varnel.example';

export const HELP_SITE_BY_COUNTRY_CODE: Record<CountryCode, string> = {
  AU: LUMORA_HELP_SITE,
  GB: VARNEL_UK_HELP_SITE,
  NZ: LUMORA_HELP_SITE,
  US: LUMORA_HELP_SITE,
  CA: LUMORA_HELP_SITE,
  IT: VARNEL_EU_HELP_SITE,
  FR: VARNEL_EU_HELP_SITE,
  ES: VARNEL_EU_HELP_SITE,
};

const VARNEL_HELP_LINE = '0808 157 0142';

/** For a text that names a number to call: none does yet. */
export const HELP_LINE_BY_COUNTRY_CODE: Record<CountryCode, string> = {
  AU: '1300 975 707',
  GB: VARNEL_HELP_LINE,
  NZ: '0800 555 014',
  US: '855 555 0142',
  CA: '855 555 0143',
  IT: VARNEL_HELP_LINE,
  FR: VARNEL_HELP_LINE,
  ES: VARNEL_HELP_LINE,
};

export const BIDDING_SEARCH_PLACEMENT_ID = { IOS: '6', ANDROID: '7' } as const;

export const CONNEXITY_PLACEMENT_ID = { IOS: 3, ANDROID: 4 } as const;

export const APP_STORE_URL = {
  IOS: 'https://ios.apps.lumora.example/us/app/lumora/id1000000002',
  ANDROID: 'https://android.apps.lumora.example/details?id=example.lumora.mobile.us',
} as const;

export const ROKT_ACCOUNT_ID_BY_COUNTRY_CODE: Partial<Record<CountryCode, string>> = {
  AU: '3000000000000000061',
  US: '3000000000000000001',
  GB: '3000000000000000044',
};
