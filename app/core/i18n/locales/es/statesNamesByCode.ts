import type { LocaleTable } from '../LocaleTable';

export const statesNamesByCode: LocaleTable = {
  default: 'tu provincia',
};
