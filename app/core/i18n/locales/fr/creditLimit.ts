/*
 * Holds the French text explaining a user's estimated spending amount and the factors behind it.
 * General wording sits beside a second set for paying in instalments, while the reasons and the
 * help link are written once, with no instalment variant. Both disclaimers say that the amount is
 * an estimate, isn't guaranteed and may be capped by a merchant's own limits.
 */
import type { LocaleTable } from '../LocaleTable';

export const creditLimit: LocaleTable = {
  disclaimer: {
    payin4Title: 'Montant disponible en 3\u00a0fois',
    title: 'Montant disponible',
    amount: 'pour vos achats',
    text: 'Il s’agit d’une estimation de ce que vous pouvez dépenser avec votre compte {{appName}}. Ce montant n’est pas garanti et certains marchands fixent leurs propres limites.',
    payin4Text:
      'Il s’agit d’une estimation de ce que vous pouvez dépenser en 3\u00a0fois avec {{appName}}. Ce montant n’est pas garanti et certains marchands fixent leurs propres limites.',
    howReasonsTitle: 'Comment ce montant est-il calculé\u00a0?',
    howReasonDescription:
      'Plusieurs critères entrent dans le calcul de votre montant disponible\u00a0:',
    payin4HowReasonDescription:
      'Plusieurs critères entrent dans le calcul de votre montant disponible en 3\u00a0fois\u00a0:',
    howReason1: 'La ponctualité de vos paiements',
    howReason2: 'Votre ancienneté chez {{appName}}',
    howReasonHelp: 'Pour en savoir plus, consultez ',
    howReasonLink: 'notre article d’aide.',
    installmentAgreementButton: 'Voir le contrat ({{repayment}})',
  },
};
