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
        button: 'Continua',
      },
      unsupportedBankAccount: {
        text: 'I conti correnti non si possono usare con la Carta {{activeLMCardName}}, quindi siamo passati alla tua carta secondaria.',
      },
    },
    lumoraCard: {
      cardScan: {
        title: 'Verifica la tua carta',
        title2: 'Verifica il tuo metodo di pagamento',
        text: 'Per la sicurezza del tuo account, dobbiamo verificare la carta associata a questo acquisto. Scansiona la carta qui sotto per continuare.',
        text2:
          'Per la sicurezza del tuo account, dobbiamo verificare il metodo di pagamento preferito. Scansiona la carta qui sotto per continuare.',
        text3:
          'Per la sicurezza del tuo account, dobbiamo verificare la carta che vuoi aggiungere. Scansiona la carta qui sotto per continuare.',
        hint: 'Usiamo questi dati solo per la verifica. Sono al sicuro e non verranno conservati né usati per altri scopi.',
        scan: 'Scansiona la carta',
        match: {
          android: 'La tua carta è verificata! Tocca il pulsante Google Pay per pagare in negozio.',
          ios: 'La tua carta è verificata! Tocca il pulsante Apple Pay per pagare in negozio.',
        },
        noMatch: 'La carta scansionata non corrisponde al metodo di pagamento',
        problem: 'Si è verificato un problema durante la verifica della carta',
        other: 'Al momento non siamo riusciti a verificare la tua carta.',
        guide1: 'Scansiona la carta che termina con ••••\u00a0',
        guide2: ', oppure torna alla Carta {{activeLMCardName}} per provarne un’altra',
        guide3: ', oppure torna indietro per provarne un’altra',
        back: 'Torna alla Carta {{activeLMCardName}}',
        back2: 'Indietro',
        again: 'Scansiona di nuovo',
      },
      launchToast: {
        title: 'Inizia a fare acquisti in negozio',
        text: 'Acquista in negozio e paga a rate presso i rivenditori aderenti con la carta {{activeLMCardName}}.',
      },
    },
    addCardSuccess: {
      storesTitle: 'I più amati in negozio',
    },
    search: {
      heading: 'Cerca negozi',
    },
  },
};
