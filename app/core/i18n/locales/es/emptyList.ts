import type { LocaleTable } from '../LocaleTable';

export const emptyList: LocaleTable = {
  header: '¿Aún no tienes pedidos con {{appName}}?',
  shopWith: 'Comprar con {{appName}}',
};
