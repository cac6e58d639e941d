import type { Screen } from '../support/screenTable';

const STOREFRONT = 'tabRoot/stores/storefronts';
const params = { storeId: '20003' };

export const screens: Screen[] = [
  {
    route: STOREFRONT,
    consumer: 'jordan',
    params,
    see: [/our own running club/, 'Suggested Products for You', 'Lace up'],
  },
  {
    route: STOREFRONT,
    consumer: 'jordan',
    phone: { flagSet: 'older' },
    params,
    see: ['Lace up', 'Race day kit'],
  },
  {
    route: STOREFRONT,
    consumer: 'camille',
    params,
    see: [/^Des baskets pour la route/, 'À vos lacets', 'Acheter maintenant'],
  },
  {
    route: 'storefrontsBottomSheet',
    consumer: 'jordan',
    params: { ...params, adEvent: { clickUrl: '' } },
    see: 'A curated shop from Stride Yard',
  },
];
