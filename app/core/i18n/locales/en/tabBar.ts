import type { LocaleTable } from '../LocaleTable';

export const tabBar: LocaleTable = {
  shop: 'Shop',
  orders: 'Orders',
  inStore: 'In-Store',
  card: 'Card',
  profile: 'Profile',
  promotion: 'Promotions',
  rewards: 'Rewards',
  myLumora: 'My {{appName}}',
};
