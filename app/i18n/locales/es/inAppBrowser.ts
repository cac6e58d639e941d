import type { LocaleTable } from '../LocaleTable';

export const inAppBrowser: LocaleTable = {
  inStore: 'En tienda',
  availableToSpend: {
    text: 'Disponible para gastar',
    payin4Text: 'Pago en 3 plazos disponible para gastar',
  },
};
