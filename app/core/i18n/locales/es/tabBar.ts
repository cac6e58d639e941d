import type { LocaleTable } from '../LocaleTable';

export const tabBar: LocaleTable = {
  shop: 'Tienda',
  orders: 'Pedidos',
  inStore: 'En tienda',
  card: 'Tarjeta',
  profile: 'Perfil',
  promotion: 'Promociones',
  rewards: 'Recompensas',
  myLumora: 'Mi {{appName}}',
};
