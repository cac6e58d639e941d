import type { LocaleTable } from '../LocaleTable';

export const POS: LocaleTable = {
  card: {
    inStore: {
      checkout: {
        title: 'Payer à la caisse',
        description: 'Payez en 4 versements. Toujours sans intérêts.',
        activePromo: "Les promotions actives s'appliquent automatiquement",
        activePromoView: 'Voir',
      },
      bottomSheetCvv: {
        buttonLoading: 'Traitement en cours',
      },
    },
  },
};
