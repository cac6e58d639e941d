import { REDIRECT_URI } from '#/core/constants/bankAccounts';

/** Web domains of the brands. A link on one of them, or below it, is ours. */
export const SERVICE_DOMAINS = ['lumora.example', 'varnel.example'];

/** Pages that belong to a payment under way stay pages. */
const CHECKOUT_HOSTS = [
  'checkout.lumora.example',
  'checkout.varnel.example',
  'checkout.us.lumora.example',
  'widget.lumora.example',
  'widget.varnel.example',
];

const ATTRIBUTION_APPS = ['lumora-us', 'lumora-anz', 'varnel'];

export const ATTRIBUTION_HOSTS = [
  ...ATTRIBUTION_APPS.flatMap(app => [
    `${app}.app.link.example`,
    `${app}-alternate.app.link.example`,
    `${app}.test-app.link.example`,
    `${app}-alternate.test-app.link.example`,
  ]),
  'get.lumora.example',
  'get-us.lumora.example',
  'share.lumora.example',
  'get.varnel.example',
  'get-eu.varnel.example',
  'share.varnel.example',
];

export const DYNAMIC_LINK_DOMAINS = ['lumora.page.link.example', 'varnel.page.link.example'];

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
