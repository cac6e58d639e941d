import type { LocaleTable } from '../LocaleTable';

export const tabBar: LocaleTable = {
  shop: 'Acheter',
  orders: 'Commandes',
  inStore: 'En magasin',
  card: 'Carte',
  profile: 'Profil',
  promotion: 'Promotions',
  rewards: 'Récompenses',
  myLumora: 'Mon {{appName}}',
};
