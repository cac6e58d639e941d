import type { LocaleTable } from '../LocaleTable';

export const products: LocaleTable = {
  saleSuffix: '\u00a0% de rabais',
  disclosure: 'Pub',
};
