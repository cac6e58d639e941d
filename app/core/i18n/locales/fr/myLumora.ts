/*
 * Supplies the French text for an account summary: amount available, greeting, carbon offset,
 * orders and promotions. Orders and promotions each have separate wording for when there is
 * nothing active. Where a number changes the sentence, the entry is a group of zero, one and other
 * forms instead of a single string.
 */
import type { LocaleTable } from '../LocaleTable';

/**
 * In orders.subHeading the count is days until the payment: 0 reads "aujourd’hui", 1 reads
 * "demain", 5 reads "dans 5 jours". Keep the zero forms, since French plural rules group 0 with 1
 * and would otherwise announce tomorrow for a payment due today.
 */
export const myLumora: LocaleTable = {
  payin4AvailableToSpend: 'Montant disponible en 3\u00a0fois',
  availableToSpend: 'Montant disponible',
  hello: 'Bonjour {{firstName}}',
  header: {
    title: 'Mon {{appName}}',
  },
  carbonOffset: {
    title: 'Compensation carbone',
    heading: 'Compensez vos émissions de CO₂',
    subHeading: 'Vos émissions estimées à ce jour',
  },
  orders: {
    title: 'Commandes',
    heading: 'Total à payer\u00a0: {{totalOwed}}',
    subHeading: {
      zero: 'Votre prochain paiement de <b>{{nextPayment}}</b> est dû <b>aujourd’hui</b>',
      one: 'Votre prochain paiement de <b>{{nextPayment}}</b> est dû <b>demain</b>',
      other:
        'Votre prochain paiement de <b>{{nextPayment}}</b> est dû dans <b>{{count}}\u00a0jours</b>',
    },
    subHeadingOverdue: 'Vous avez un paiement en retard',
    activeOrders: '{{activeOrders}} en cours',
    noActiveOrders: {
      heading: 'Total à payer\u00a0: {{totalOwed}}',
      subHeading: 'Vous n’avez aucune commande en cours',
      cta: 'Faire mes achats',
    },
  },
  promotions: {
    title: 'Promotions',
    pill: 'Actives\u00a0: {{activePromos}}',
    heading: {
      zero: 'Vous n’avez aucune promotion active',
      one: 'Vous avez 1\u00a0promotion active',
      other: 'Vous avez {{count}}\u00a0promotions actives',
    },
    active: {
      subHeading: 'Voir les promotions',
    },
    none: {
      subHeading: 'Les nouvelles promotions s’afficheront ici dès qu’elles seront disponibles',
      button: 'Saisir un code promo',
    },
  },
};
