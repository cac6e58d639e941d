import { Platform } from 'react-native';

import { environment } from '#/core/config/environment';
import { settings } from '#/core/config/settings';
import type { Region } from '#/core/constants/regions';

const { forceLocal, isDev } = environment;

const isForcedLocal = (backEnd: 'shopDirectory' | 'mobileProxy' | 'rindale' | 'builder') =>
  Boolean(typeof forceLocal === 'object' ? forceLocal[backEnd] : forceLocal);

const shopDirectoryPort = () => {
  const entry = typeof forceLocal === 'object' && forceLocal.shopDirectory;
  return (typeof entry === 'object' && entry.port) || 3000;
};

export const FORCE_LOCAL_SHOP_DIRECTORY = isDev && isForcedLocal('shopDirectory');
export const FORCE_LOCAL_MOBILE_PROXY = isDev && isForcedLocal('mobileProxy');
export const FORCE_LOCAL_RINDALE = isDev && isForcedLocal('rindale');
/** Makes the content pages use the development key of the content service. */
export const FORCE_LOCAL_BUILDER = isForcedLocal('builder');

/** The developer's machine, as the Android emulator and everyone else see it. */
export const LOCAL_HOST = Platform.OS === 'android' ? '10.0.2.2' : 'localhost';
export const LOCAL_SHOP_DIRECTORY_PORT = shopDirectoryPort();
const LOCAL_BASE = `http://${LOCAL_HOST}:4567/`;
export const LOCAL_RINDALE_ENDPOINT = `${LOCAL_BASE}v1/`;

const withoutLeadingSlash = (path: string) => path.replace(/^\//, '');

/** The core back-end, down to its version: "https://…/v1/". */
export const endpointBaseRindale = (region?: Region | null) =>
  FORCE_LOCAL_RINDALE
    ? LOCAL_RINDALE_ENDPOINT
    : settings.serverHostsByRegion[region || settings.defaultRegion];

const endpointBaseMobileApiProxy = (region?: Region | null) =>
  FORCE_LOCAL_MOBILE_PROXY
    ? LOCAL_BASE
    : settings.mobileApiProxyHostByRegion[region || settings.defaultRegion];

/** One host for every region. */
export const endpointBaseStores = () =>
  FORCE_LOCAL_SHOP_DIRECTORY
    ? `http://${LOCAL_HOST}:${LOCAL_SHOP_DIRECTORY_PORT}/api/`
    : settings.storeHost;

export const buildRindaleUrl = (path: string, region?: Region | null) =>
  endpointBaseRindale(region) + withoutLeadingSlash(path);

/** The same path in the back-end's second version. */
export const buildRindaleUrl2 = (path: string, region?: Region | null) =>
  (endpointBaseRindale(region) + path).replace('v1', 'v2');

export const buildPortalApiUrl = (path: string, region?: Region | 'EU' | null) =>
  settings.portalHostByRegion[region === 'EU' ? 'EUROPE' : region || 'OCEANIA'] +
  withoutLeadingSlash(path);

export const buildMobileApiProxyUrl = (countryCode: string, path: string, region?: Region | null) =>
  `${endpointBaseMobileApiProxy(region)}${countryCode.toLowerCase()}/${path}`;

export const buildMobileShopServiceUrl = (
  countryCode: string,
  region: Region | null | undefined,
  locale: string,
  path: string,
) => buildMobileApiProxyUrl(countryCode, `feed/${locale}/${path}`, region);
