import type { CountryCode, Region } from '#/core/constants/regions';

export interface AppSettings {
  appName: string;
  membershipName: string;
  defaultRegion: Region;
  defaultUA?: string;
  serverHostsByRegion: Record<Region, string>;
  mobileApiProxyHostByRegion: Record<Region, string>;
  /** Portal API, each ending with "/portal/". */
  portalHostByRegion: Record<Region, string>;
  /** Checkout pages that may ask for a log-in token, beside the service's own. */
  checkoutPortalOrigins?: string[];
  shopHost: string;
  storeHost: string;
  storefrontManagerHost: string;
  affiliateHost: string;
  orvoHost: string;
  /** The brands' web sites, each without a closing slash. */
  siteHosts: Record<
    | 'lumora'
    | 'varnelUK'
    | 'varnelEurope'
    | 'lumoraHelp'
    | 'varnelUKHelp'
    | 'varnelHelp'
    | 'lumoraPortal'
    | 'varnelPortal'
    | 'lumoraFiles'
    | 'issuingBank',
    string
  >;
  // The `host` of the four services below is a whole address without a closing slash.
  /** Ad-conversion pings. */
  floodlight: { host: string; advertiserId: string };
  /** Sponsored query suggestions. */
  sponsoredSearch: { host: string; partner: string };
  /** Sponsored product search. */
  connexity: { host: string; publisherId: string; apiKey: string };
  /** Address search. */
  maps: { host: string; apiKey: string };
  /** Host names, without scheme or port, on which a card's 3-D Secure challenge ends. */
  threeDSReturnHosts: { production: string; test: string };
  /** The avatar service: a whole address without a closing slash. */
  avatarHost: string;
  branchLinkHost: string;
  patchCheckoutLink: string;
  marqetaWidgetBaseURL: string;
  marqetaAppIdByCountry: Partial<Record<CountryCode, string>>;
  /** Ad decisions: a whole address without a closing slash. */
  adServiceHost: string;
  kevelSiteId: number | string;
  kevelNetworkId: number | string;
  /** The content service: a whole address without a closing slash. */
  contentHost: string;
  builderApiKey: string;
  zendesk: Record<string, string>;
  zendeskOrderNumberFieldId: string;
  ghostCardShopDirectoryId: string;
  applePayWorldPayMerchantId: string;
  applePayStripeMerchantId: string;
  launchDarklyDevelopmentKey: string;
  launchDarklyProductionKey: string;
  amplitudeDevelopmentKey: string;
  amplitudeProductionKey: string;
  iterableAPIKey: string;
  threatmetrix: Record<string, unknown>;
  /** Text that the checkout service expects inside the digest of the device-identity cookie. */
  deviceProofText: string;
}

/** The shell's settings. Read them at the moment of use: they are empty while modules load, and may be replaced later. */
export let settings: AppSettings;

export const setSettings = (record: AppSettings) => {
  settings = record;
};
