import {
  FORCE_LOCAL_SHOP_DIRECTORY,
  LOCAL_HOST,
  LOCAL_SHOP_DIRECTORY_PORT,
} from '#/core/requests/servers';

const parse = (address: string): URL | null => {
  try {
    return new URL(address);
  } catch {
    return null;
  }
};

/** Makes the image addresses of the shop directory loadable: they come without a scheme. */
export function addProtocolIfNotPresent(address: string): string;
export function addProtocolIfNotPresent(
  address: string | null | undefined,
): string | null | undefined;
export function addProtocolIfNotPresent(address: string | null | undefined) {
  if (!address || address.startsWith('http')) return address;
  if (FORCE_LOCAL_SHOP_DIRECTORY) {
    return `http://${LOCAL_HOST}:${LOCAL_SHOP_DIRECTORY_PORT}${address}`;
  }
  return `https:${address}`;
}

/** Scheme, host and path alone. */
export const getSanitisedUrl = (address: string): string => {
  const url = parse(address);
  return url ? `${url.protocol}//${url.host}${url.pathname}` : address;
};

export const getHostname = (address: string): string | null => parse(address)?.hostname ?? null;

export const getSearchParams = (address: string): Record<string, string> | null => {
  const url = parse(address);
  return url && Object.fromEntries(url.searchParams);
};

const SPECIAL_IN_QUERY = /[&#%+]/g;

/** Adds one more value to a link's query. What has no meaning there stays readable: "?storeName=Fern Thread". */
export const addToQuery = (link: string, name: string, value: string) => {
  const readable = value.replace(SPECIAL_IN_QUERY, encodeURIComponent);
  return `${link}${link.includes('?') ? '&' : '?'}${name}=${readable}`;
};

/** For links that the app completes itself. Takes the name and the value as they are: neither is escaped. */
export const addOrUpdateUrlParam = async (url: string, name: string, value: string | number) => {
  if (!new RegExp(`[?&]${name}=`).test(url)) {
    return `${url}${url.includes('?') ? '&' : '?'}${name}=${value}`;
  }
  return url.replace(new RegExp(`([?&])${name}=\\w+`), (_, mark) => `${mark}${name}=${value}`);
};
