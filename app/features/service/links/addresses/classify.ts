import { REDIRECT_URI } from '#/core/constants/bankAccounts';
import { ATTRIBUTION_HOSTS, CHECKOUT_HOSTS, DYNAMIC_LINK_DOMAINS, SERVICE_DOMAINS } from './hosts';

const containsOneOf = (parts: string[]) => (url: string) => parts.some(part => url.includes(part));

const domains = SERVICE_DOMAINS.map(domain => domain.replaceAll('.', '\\.')).join('|');
const SERVICE_ADDRESS = new RegExp(`^https?://([a-z0-9-]+\\.)*(${domains})(:\\d*)?(/|$)`, 'i');

/** Whether the address is on one of the service's domains, and not only looks as if it were. */
export const isLumoraLink = (url: string) => SERVICE_ADDRESS.test(url);

export const isExcluded = containsOneOf(CHECKOUT_HOSTS);

// Links that a service of their own hands over
export const branchFilter = containsOneOf(ATTRIBUTION_HOSTS);
export const firebaseFilter = containsOneOf(DYNAMIC_LINK_DOMAINS.map(domain => `${domain}/`));
export const plaidFilter = containsOneOf([REDIRECT_URI]);
