import type { Screen } from '../support/screenTable';

const merchant = { consumer: 'jordan', route: 'lumoraCardInStoreMerchant' } as const;

export const screens: Screen[] = [
  {
    ...merchant,
    params: { storeId: '20001' },
    see: ['20% off', 'Opening times', 'More Locations'],
  },
  { ...merchant, params: { storeId: '20015' }, see: ['Book online', 'Rating and reviews'] },
  { ...merchant, params: { storeId: '404' }, see: 'Sorry, something went wrong.' },
];
