import { getDomain } from 'tldts';

/** The registrable domain and the path: two addresses of one product page are alike in this form. */
export const cleanUrl = (address: string): string => {
  try {
    const { hostname, pathname } = new URL(address);
    // Shops under one hosting domain are different shops.
    const domain = getDomain(hostname, { allowPrivateDomains: true });
    return (domain ?? hostname) + pathname;
  } catch {
    return address;
  }
};
