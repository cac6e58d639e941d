import type { LocaleTable } from '../LocaleTable';

export const POS: LocaleTable = {
  card: {
    inStore: {
      checkout: {
        title: 'Paga alla cassa',
        description: 'Paga in 3 rate. Sempre senza interessi.',
        activePromo: 'Le promozioni attive vengono applicate automaticamente',
        activePromoView: 'Vedi',
      },
      bottomSheetCvv: {
        buttonLoading: 'Elaborazione in corso',
      },
    },
  },
};
