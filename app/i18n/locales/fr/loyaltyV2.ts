import type { LocaleTable } from '../LocaleTable';

export const loyaltyV2: LocaleTable = {
  defaultError: {
    refreshButtonText: 'Réessayer',
    defaultErrorMessage: 'Un problème est survenu. Veuillez réessayer.',
  },
};
