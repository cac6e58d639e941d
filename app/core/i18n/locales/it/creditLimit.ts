/*
 * Explains in Italian what the available amount means, which factors decide it and that it is an
 * estimate rather than a guarantee.
 */
import type { LocaleTable } from '../LocaleTable';

export const creditLimit: LocaleTable = {
  disclaimer: {
    payin4Title: 'Importo disponibile in 3\u00a0rate',
    title: 'Importo disponibile',
    amount: 'per i tuoi acquisti',
    text: 'È una stima di quanto puoi spendere con il tuo account {{appName}}. L’importo non è garantito e alcuni negozi possono fissare limiti propri.',
    payin4Text:
      'È una stima di quanto puoi spendere in 3\u00a0rate con {{appName}}. L’importo non è garantito e alcuni negozi possono fissare limiti propri.',
    howReasonsTitle: 'Come viene calcolato questo importo?',
    howReasonDescription: 'Per calcolare il tuo importo disponibile consideriamo diversi fattori:',
    payin4HowReasonDescription:
      'Per calcolare il tuo importo disponibile in 3\u00a0rate consideriamo diversi fattori:',
    howReason1: 'La puntualità dei tuoi pagamenti',
    howReason2: 'Da quanto tempo usi {{appName}}',
    howReasonHelp: 'Per saperne di più, leggi ',
    howReasonLink: 'il nostro articolo di assistenza.',
    installmentAgreementButton: 'Vedi il contratto ({{repayment}})',
  },
};
