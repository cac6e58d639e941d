import type { CountryCode } from './regions';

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
