/*
 * Italian wording shown to people who have not signed in. It invites them to sign in or create an
 * account, introduces the in-store card, the rewards programme and paying in instalments, and
 * explains the payment method in a bottom sheet.
 */
import type { LocaleTable } from '../LocaleTable';

/**
 * The rewards programme's name is written out in its header, while the app's name arrives through
 * appName. In the bottom sheet, the numbered keys follow the reading order: paying, getting an
 * answer, then paying later.
 */
export const guest: LocaleTable = {
  signIn: 'Accedi',
  createAccount: 'Crea un account',
  card: {
    header: 'Acquista in negozio',
    description: 'Acquista nei tuoi negozi preferiti vicino a te e paga con la Carta {{appName}}.',
  },
  loyalty: {
    header: 'Iscriviti GRATIS a Nuvra Rewards',
    description: 'Paga puntualmente, ottieni premi e sblocca offerte esclusive.',
  },
  myLumora: {
    header: 'Scopri. Acquista. Paga meglio',
    description: 'Ti diamo il benvenuto in {{appName}}. Accedi per iniziare.',
  },
  whatIsLumora: {
    header: 'Crea oggi il tuo account {{appName}}',
    description: 'Paga in 3\u00a0rate nei tuoi negozi preferiti.',
  },
  inAppBrowserBottomSheet: {
    tagline: {
      1: 'Acquista ora. Paga dopo',
      2: 'Sempre senza interessi',
    },
    info: {
      1: {
        header: 'Pagare è facile',
        description: 'Alla cassa scegli {{appName}} e collega la carta che preferisci.',
      },
      2: {
        header: 'Risposta immediata',
        description: 'Scopri subito se il tuo acquisto è approvato e completa l’ordine.',
      },
      3: {
        header: 'Paghi dopo, senza interessi',
        description:
          'Nessun costo se paghi puntualmente. L’acquisto viene spedito come sempre e tu lo paghi in 3\u00a0rate.',
      },
    },
    confirmButton: 'Ho capito',
  },
};
