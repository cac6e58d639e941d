import type { LocaleTable } from '../LocaleTable';

export const loyaltyV2: LocaleTable = {
  defaultError: {
    refreshButtonText: 'Riprova',
    defaultErrorMessage: 'Qualcosa è andato storto. Riprova.',
  },
};
