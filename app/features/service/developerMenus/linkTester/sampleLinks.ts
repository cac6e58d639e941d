import { DYNAMIC_LINK_DOMAINS, SERVICE_DOMAINS } from '#/features/service/links/addresses/hosts';

const SITE = `https://${SERVICE_DOMAINS[0]}`;
const STAGING = `https://staging.${SERVICE_DOMAINS[0]}`;
const PORTAL = `https://portal.sandbox.${SERVICE_DOMAINS[0]}`;
const SHORT = `https://${DYNAMIC_LINK_DOMAINS[0]}`;
const SANDBOX_SHORT = `https://sandbox.${DYNAMIC_LINK_DOMAINS[0]}`;

const LINKS: [label: string, internal: string, external?: string][] = [
  ['Refer a Friend', `${SITE}/en-US/refer`, `${SHORT}/shop-anz`],
  ['Shop Tab', `${SITE}/`, `${SHORT}/shop-anz`],
  ['Shop Tab - In-Store', `${SITE}/?inStore=true`, `${SHORT}/in-store-shop-tab`],
  ['Shop Stack', `${STAGING}/en-NZ`, `${SHORT}/shop-anz-2`],
  ['Category', `${STAGING}/en-NZ/categories/men`, `${SHORT}/hcr6`],
  ['Category Hommes', `${STAGING}/fr-CA/categories/hommes`, `${SHORT}/voJS`],
  [
    'Payments',
    `${PORTAL}/nz/payment-schedule?sort=dueDate&direction=ascending&page=1`,
    `${SHORT}/vMur`,
  ],
  ['Order', `${PORTAL}/nz/order/263608759`, `${SHORT}/KNWg`],
  ['Edit Profile', `${PORTAL}/nz/account`, `${SHORT}/ayAF`],
  ['Lumora Card', `${PORTAL}/au/card`, `${SHORT}/card-au`],
  ['Loyalty Program', `${SITE}/en-AU/loyalty-opt-in`, `${SHORT}/loyalty-v2-au`],
  ['Refunds Orphan', `${SITE}/en-AU/refunds-orphan`, `${SHORT}/U87j`],
  ['Favorites', `${SITE}/en-AU/favorites`],
  ['Loyalty Gift Cards', `${SITE}/en-AU/loyalty-gift-cards`],
  [
    'Loyalty Available offers',
    `${SITE}/en-AU/loyalty-available-offers`,
    `${SANDBOX_SHORT}/loyalty-offers-anz`,
  ],
  ['Store Locations Modal', `${SITE}/en-AU/stores/872/locations?storeName=BIG%20W`],
  [
    'Promo Wallet',
    `${SITE}/en-AU/promo-wallet?screenName=promoWallet`,
    `${SANDBOX_SHORT}/promo-wallet`,
  ],
  ['Purchase Agreement', `${PORTAL}/us/purchase-agreement/285`, `${SHORT}/SGKL`],
  ['In App Only (SUP)', `${SITE}/en-US/in-app-only`, `${SITE}/en-US/in-app-only`],
  ['Profile', `${PORTAL}/nz/profile`, `${SHORT}/ynaq`],
  ['Membership - Signup', `${PORTAL}/nz/membership-signup`, `${SANDBOX_SHORT}/membership-signup`],
  [
    'Membership - Manage Membership',
    `${PORTAL}/nz/manage-membership`,
    `${SHORT}/membership-manage`,
  ],
];

export const SAMPLE_LINKS = LINKS.map(([label, internal, external = '']) => ({
  label,
  internal,
  external,
}));

export const LINK_TYPES = [
  { label: 'Internal Link', value: 'internal' },
  { label: 'External Link', value: 'external' },
] as const;
