import type { CountryCode, Region } from '#/core/constants/regions';

/** What the native shell gives the app. Addresses end with a slash, except where it says otherwise. */
export interface AppSettings {
  /** The brand, as texts name it. */
  appName: string;
  /** The membership, as texts name it. */
  membershipName: string;
  /** The region of this build, until the consumer's is known. */
  defaultRegion: Region;
  /** User agent for sponsored searches; without it, the web view's own. */
  defaultUA?: string;
  /** The service's back-end, each ending with "/v1/". */
  serverHostsByRegion: Record<Region, string>;
  /** Its proxy for apps. */
  mobileApiProxyHostByRegion: Record<Region, string>;
  /** The portal's API, each ending with "/portal/". */
  portalHostByRegion: Record<Region, string>;
  /** Checkout pages that may ask for a log-in token, beside the service's own. */
  checkoutPortalOrigins?: string[];
  /** The shop's web version. */
  shopHost: string;
  /** The store directory. */
  storeHost: string;
  /** The storefronts' back-end. */
  storefrontManagerHost: string;
  /** Sponsored stores. */
  affiliateHost: string;
  /** Where the app's events are collected. */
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
  /** The consumers' pictures: a whole address without a closing slash. */
  avatarHost: string;
  /** Domain of shared links. */
  branchLinkHost: string;
  /** Checkout of carbon contributions: a whole address without a closing slash. */
  patchCheckoutLink: string;
  /** The card issuer's page for a new PIN: a whole address without a closing slash. */
  marqetaWidgetBaseURL: string;
  /** The app's id there. */
  marqetaAppIdByCountry: Partial<Record<CountryCode, string>>;
  /** Ad decisions: a whole address without a closing slash. */
  adServiceHost: string;
  /** The app's site there. */
  kevelSiteId: number | string;
  /** The app's network there. */
  kevelNetworkId: number | string;
  /** The content service: a whole address without a closing slash. */
  contentHost: string;
  /** Its public key. */
  builderApiKey: string;
  /** Ids and addresses of the help desk, handed to `ZendeskNative` as they are. */
  zendesk: Record<string, string>;
  /** The field of a request for help that takes an order's number. */
  zendeskOrderNumberFieldId: string;
  /** The app, as the single-use card's service knows it. */
  ghostCardShopDirectoryId: string;
  /** Merchant id of Apple Pay, for payments that WorldPay takes. */
  applePayWorldPayMerchantId: string;
  /** The same, for the others. */
  applePayStripeMerchantId: string;
  /** The flag service, in development builds. */
  launchDarklyDevelopmentKey: string;
  /** The flag service, in the stores' builds. */
  launchDarklyProductionKey: string;
  /** Product analytics, in all builds but the stores'. */
  amplitudeDevelopmentKey: string;
  /** Product analytics, in the stores' builds. */
  amplitudeProductionKey: string;
  /** Marketing messages. */
  iterableAPIKey: string;
  /** Configuration of the device profiling, handed to `ThreatmetrixHelper` as it is. */
  threatmetrix: Record<string, unknown>;
  /** The secret part of the device-identity cookie's digest. */
  deviceProofText: string;
}

/** The shell's settings. Read them at the moment of use: they are empty while modules load, and may be replaced later. */
export let settings: AppSettings;

export const setSettings = (record: AppSettings) => {
  settings = record;
};
