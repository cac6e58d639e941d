import { siteOf } from '#/backend/sites';
import type { AppSettings } from '#/core/config/settings';
import type { Region } from '#/core/constants/regions';
import type { PhoneChoice } from '#/platform/device/phoneChoice.web';

const REGION_PATHS: Record<Region, string> = {
  OCEANIA: 'oceania',
  NORTH_AMERICA: 'north-america',
  EUROPE: 'europe',
};

/** What a native shell would hand over, with one local back-end for all services. */
export const developmentSettings = (
  { brand, region }: Pick<PhoneChoice, 'brand' | 'region'>,
  host: string,
): AppSettings => {
  const byRegion = (path: string) =>
    Object.fromEntries(
      Object.entries(REGION_PATHS).map(([name, prefix]) => [name, `${host}${prefix}/${path}`]),
    ) as Record<Region, string>;

  return {
    appName: brand,
    membershipName: 'Crest',
    defaultRegion: region,
    serverHostsByRegion: byRegion('v1/'),
    mobileApiProxyHostByRegion: byRegion('proxy/'),
    portalHostByRegion: byRegion('portal/'),
    checkoutPortalOrigins: [siteOf('checkout', host)],
    shopHost: `${host}shop/`,
    storeHost: `${host}directory/`,
    storefrontManagerHost: `${host}storefronts/`,
    affiliateHost: `${host}affiliate/`,
    orvoHost: `${host}events/`,
    siteHosts: {
      lumora: `${host}sites/lumora`,
      varnelUK: `${host}sites/varnel-uk`,
      varnelEurope: `${host}sites/varnel-europe`,
      lumoraHelp: `${host}sites/lumora-help`,
      varnelUKHelp: `${host}sites/varnel-uk-help`,
      varnelHelp: `${host}sites/varnel-help`,
      lumoraPortal: `${host}sites/lumora-portal`,
      varnelPortal: `${host}sites/varnel-portal`,
      lumoraFiles: `${host}sites/lumora-files`,
      issuingBank: `${host}sites/issuing-bank`,
    },
    floodlight: { host: `${host}ads`, advertiserId: 'local' },
    sponsoredSearch: { host: `${host}sponsored-search`, partner: 'local' },
    connexity: { host: `${host}sponsored-products`, publisherId: 'local', apiKey: 'local' },
    maps: { host: host.replace(/\/$/, ''), apiKey: 'local' },
    threeDSReturnHosts: { production: '3ds.lumora.example', test: '3ds-test.lumora.example' },
    avatarHost: `${host}avatars`,
    branchLinkHost: 'links.lumora.example',
    patchCheckoutLink: `${host}carbon-offset/checkout`,
    marqetaWidgetBaseURL: `${siteOf('issuer', host)}/card-pin`,
    marqetaAppIdByCountry: { AU: 'local-au', NZ: 'local-nz', US: 'local-us', GB: 'local-gb' },
    adServiceHost: `${host}ad-service`,
    kevelSiteId: 1,
    kevelNetworkId: 1,
    contentHost: `${host}content`,
    builderApiKey: 'local',
    zendesk: {
      appId: 'local',
      clientId: 'local',
      zendeskUrl: `${host}help-desk/world`,
      zendeskUrlUK: `${host}help-desk/uk`,
      appId_JWT: 'local',
      clientId_JWT: 'local',
      zendeskUrl_JWT: `${host}help-desk/world`,
      zendeskUrl_JWT_UK: `${host}help-desk/uk`,
    },
    zendeskOrderNumberFieldId: '1',
    ghostCardShopDirectoryId: 'local',
    applePayWorldPayMerchantId: 'merchant.local.worldpay',
    applePayStripeMerchantId: 'merchant.local.stripe',
    launchDarklyDevelopmentKey: 'local',
    launchDarklyProductionKey: 'local',
    amplitudeDevelopmentKey: 'local',
    amplitudeProductionKey: 'local',
    iterableAPIKey: 'local',
    threatmetrix: {},
    deviceProofText: 'local',
  };
};
