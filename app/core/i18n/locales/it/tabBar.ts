import type { LocaleTable } from '../LocaleTable';

export const tabBar: LocaleTable = {
  shop: 'Acquista',
  orders: 'Ordini',
  inStore: 'In negozio',
  card: 'Carta',
  profile: 'Profilo',
  promotion: 'Promozioni',
  rewards: 'Premi',
  myLumora: 'Il mio {{appName}}',
};
