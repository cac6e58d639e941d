import { getDomain } from 'tldts';

/** The registrable domain. Shops under one hosting domain are different shops. */
export const getSite = (address: string): string => {
  const { hostname } = new URL(address);
  return getDomain(hostname, { allowPrivateDomains: true }) ?? hostname;
};

/** The site and the path: two addresses of one product page are alike in this form. */
export const cleanUrl = (address: string): string => {
  try {
    return getSite(address) + new URL(address).pathname;
  } catch {
    return address;
  }
};
