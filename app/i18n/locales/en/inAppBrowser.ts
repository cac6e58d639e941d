import type { LocaleTable } from '../LocaleTable';

export const inAppBrowser: LocaleTable = {
  inStore: 'In-Store',
  availableToSpend: {
    text: 'Available to spend',
    payin4Text: 'Pay in 4 Available to spend',
  },
};
