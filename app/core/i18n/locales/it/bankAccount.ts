/*
 * Carries the Italian copy for linking a bank account, from the requirements shown beforehand
 * through account choice, success and pending payments to relinking and errors. Many entries come
 * in pairs, where the "-alt" key says "conto bancario" in place of "conto corrente"; a wording
 * change usually has to be made in both. Some sentences are whole strings with <b> tags or
 * double-brace tokens, while the disclaimers are cut into numbered copy and link pieces that read
 * as one sentence when joined in order. Entries with one and other hold singular and plural forms
 * of the same message.
 */
import type { LocaleTable } from '../LocaleTable';

/**
 * Spaces at the edges of disclaimer pieces are part of the sentence: "accetti la nostra " + link-1
 * + " e la nostra " + link-2 + "." reads correctly only if they stay. The closing full stop sits
 * in copy-3 under addBank, in copy-2 under reLinkBankAccount, but inside link-1 under
 * bankAccountListItem. For invalidAccounts, a count of 1 gives "1 conto non può essere collegato"
 * and 3 gives "3 conti non possono essere collegati"; note-5 has the same two forms but prints the
 * currencies, not a number. Unlike description, description-alt has no <b> tags.
 */
export const bankAccount: LocaleTable = {
  tryMe: 'Provami!',
  addBank: {
    header: 'Aggiungi un conto corrente',
    'header-alt': 'Aggiungi un conto bancario',
    subheader: 'Ecco cosa devi sapere prima di collegare il tuo conto corrente:',
    'subheader-alt': 'Ecco cosa devi sapere prima di collegare il tuo conto bancario:',
    notes: {
      'note-1': 'Puoi collegare <b>solo conti correnti</b>',
      'note-1-alt': 'Come conto bancario puoi collegare solo un <b>conto corrente</b>',
      'note-2':
        'Devi aver salvato una <b>carta di debito o di credito</b> che non scada entro 2\u00a0mesi',
      'note-2-alt':
        'Devi aver salvato una <b>carta di debito o di credito</b> che non scada entro 2\u00a0mesi',
      'note-3':
        'Il conto corrente <b>non può essere usato in negozio</b>: lì useremo la tua carta salvata',
      'note-3-alt':
        'Il conto bancario <b>non può essere usato in negozio</b>: lì useremo la tua carta salvata',
      'note-4':
        'Puoi scegliere il tuo conto corrente al checkout o usarlo per pagare gli ordini in corso',
      'note-4-alt':
        'Puoi scegliere il tuo conto bancario al checkout o usarlo per pagare gli ordini in corso',
      'note-5': {
        one: 'Il tuo conto corrente deve essere in questa valuta: {{currencies}}',
        other: 'Il tuo conto corrente deve essere in una di queste valute: {{currencies}}',
      },
      'note-5-alt': {
        one: 'Il tuo conto bancario deve essere in questa valuta: {{currencies}}',
        other: 'Il tuo conto bancario deve essere in una di queste valute: {{currencies}}',
      },
    },
    copy: 'Verificheremo il tuo conto al momento del collegamento. L’elaborazione dei pagamenti può richiedere da 2 a 5\u00a0giorni.',
    disclaimer: {
      'copy-1': 'Continuando, accetti la nostra ',
      'link-1': 'Autorizzazione al pagamento di {{appName}}',
      'copy-2': ' e la nostra ',
      'link-2': 'Informativa sulla privacy',
      'copy-3': '.',
    },
    cta: 'Continua',
  },
  bankDetails: {
    header: 'Conto corrente salvato',
    preferredPaymentText:
      'Questo è il tuo metodo di pagamento preferito. Sarà preselezionato quando acquisti con {{appName}}.',
    action: {
      setPreferred: 'Imposta come preferito',
      removePayment: 'Rimuovi questo metodo di pagamento',
      relink: 'Ricollega questo conto corrente',
    },
  },
  accountSelect: {
    header: 'Scegli il conto corrente',
    'header-alt': 'Scegli il conto bancario',
    accountMask: '••••••••••',
    invalidAccounts: {
      one: '{{count}} conto non può essere collegato',
      other: '{{count}} conti non possono essere collegati',
    },
    linkedSelfAccounts: 'Questo conto corrente è già collegato al tuo account {{appName}}',
    'linkedSelfAccounts-alt': 'Questo conto bancario è già collegato al tuo account {{appName}}',
    linkedOtherAccounts:
      'Questo conto corrente è già collegato ad altri 2\u00a0account {{appName}}',
    'linkedOtherAccounts-alt':
      'Questo conto bancario è già collegato ad altri 2\u00a0account {{appName}}',
    cta: 'Collega il conto corrente',
    'cta-alt': 'Collega il conto bancario',
  },
  bankAccountListItem: {
    bankAccountDelete: 'Elimina',
    bankAccountInteraction: {
      preferred: 'Preferito ',
    },
    disclaimer: {
      'copy-1':
        'Scegliendo il conto corrente che termina con {{bankAccountEnding}}, accetti la nostra ',
      'link-1': 'Autorizzazione al pagamento di {{appName}}.',
    },
  },
  success: {
    payment: {
      pending: {
        header: 'Il tuo pagamento di {{amount}} è in sospeso',
        duration:
          'L’elaborazione può richiedere <b>fino a 5\u00a0giorni lavorativi</b>. Fino ad allora, mantieni fondi sufficienti sul conto.',
        info: 'L’importo dovuto e il tuo <b>importo disponibile</b> saranno aggiornati non appena il pagamento sarà completato.',
        cta: 'Chiudi',
      },
    },
    accountSelect: {
      header: 'Il tuo conto è collegato!',
      number: '•••• {{accountNumber}}',
      note: {
        heading: 'Buono a sapersi',
        description:
          'I pagamenti da un conto collegato richiedono più tempo. Assicurati di avere fondi sufficienti a coprire i pagamenti per <b>un massimo di cinque giorni lavorativi</b>.',
        'description-alt':
          'I pagamenti da un conto collegato richiedono più tempo. Assicurati di avere fondi sufficienti a coprire i pagamenti per un massimo di cinque giorni lavorativi.',
        duration: ' cinque giorni lavorativi',
      },
      promptPreferred: 'Vuoi impostarlo come metodo di pagamento preferito?',
      yes: 'Sì, imposta come preferito',
      no: 'No, grazie',
      cta: 'Chiudi',
    },
  },
  reLinkBankAccount: {
    headline: 'Ricollega il tuo conto corrente',
    content:
      'Il tuo conto {{bank}} ••••\u00a0{{accountNumber}} deve essere ricollegato tramite Plaid prima di poterlo usare di nuovo con {{appName}}.',
    disclaimer: {
      'copy-1': 'Continuando, accetti la nostra ',
      'link-1': 'Autorizzazione al pagamento di {{appName}}',
      'copy-2': '.',
    },
    cta: 'Ricollega il conto',
    successToast: 'Hai ricollegato {{paymentMethod}}',
    failureToast: 'Purtroppo non siamo riusciti a ricollegare il tuo conto. Riprova più tardi.',
  },
  error: {
    unlinked: {
      header:
        'Non riusciamo a connetterci al tuo conto corrente. Vai ai tuoi metodi di pagamento per ricollegarlo.',
      cta: 'Ricollega il conto corrente',
      footer: 'Questo conto corrente deve essere ricollegato.',
    },
    eligibility: {
      header: 'Al momento non puoi collegare un conto corrente',
      subheader:
        'Controlla se la tua carta salvata scade entro i prossimi 2\u00a0mesi. In tal caso, aggiungine un’altra e riprova.',
      steps: {
        header: 'La tua carta è già aggiornata?',
        'step-1':
          'Il tuo account {{appName}} potrebbe non essere ancora idoneo al collegamento di un conto corrente.',
      },
      'cta-1': 'Aggiungi una carta',
    },
    addBank: {
      header: 'Non siamo riusciti a collegare il tuo conto',
      subheader: 'Non riusciamo a connetterci alla tua banca. Riprova più tardi.',
      'cta-1': 'Chiudi',
    },
    accountSelect: {
      generic: {
        header: 'Non siamo riusciti a collegare il tuo conto',
        subheader: 'Qualcosa è andato storto. Riprova o collega la tua banca più tardi.',
      },
      noAccounts: {
        header: 'Nessun conto idoneo',
        subheader: 'In questa banca non abbiamo trovato un conto corrente da collegare.',
        'copy-1': 'Prova con un’altra banca o aggiungi un altro metodo di pagamento.',
      },
      'cta-1': 'Riprova',
      'cta-2': 'Collega la banca più tardi',
    },
  },
};
