import type { LocaleTable } from '../LocaleTable';

export const cards: LocaleTable = {
  billingAddressForm: {
    state: 'Provincia',
    county: 'Provincia',
    street: 'Via',
    streetLine2: 'Interno, scala',
    addressLine2: 'Interno, scala',
    city: 'Città',
    suburb: 'Città',
    postcode: 'CAP',
    zipcode: 'CAP',
  },
  cardForm: {
    handleScanCard: {
      title: 'Serve la fotocamera',
      message: 'Consenti l’accesso alla fotocamera per scansionare la carta.',
      button: 'OK',
    },
    readCard: {
      error: 'Il numero della carta è vuoto',
    },
    nameDidChange: {
      error: 'Il nome contiene troppi numeri',
    },
    cardNumber: 'Numero della carta',
    scanCard: 'Scansiona',
    cardHolderName: 'Titolare della carta',
    cardSecurityCode: 'CVV',
    txtBillingAddress: 'Indirizzo di fatturazione',
    txtChange: 'Cambia',
    preferred: 'Usa come metodo di pagamento preferito',
    submit: 'Invia',
    expiry: 'Data di scadenza',
  },
  validation: {
    errors: {
      cardNumber: {
        empty: 'Inserisci il numero della carta',
        invalid: 'Questo numero di carta non è valido',
      },
      cardHolderName: {
        empty: 'Inserisci il titolare della carta',
        invalid: 'Il nome del titolare contiene caratteri non validi',
      },
      expiryDate: {
        empty: 'Inserisci la data di scadenza',
        invalid: 'La data di scadenza deve essere futura',
      },
      cvv: {
        empty: 'Inserisci il codice di sicurezza',
        lengthFour: 'Il codice di sicurezza deve avere 4\u00a0cifre',
        lengthThree: 'Il codice di sicurezza deve avere 3\u00a0cifre',
      },
    },
  },
  applePayPaymentSheetAuth: 'AUTORIZZAZIONE PER LE TUE RATE.',
  applePayPaymentSheetPay: 'PAGA {{appName}}',
  applePayPaymentSheetCorporateName: '{{appName}}',
  applePayPaymentSheetId: '{{appName}}',
  applePayPaymentSheetRemaining: '{{amountOfRemainingPayments}}x PAGAMENTI DA',
  applePayPaymentSheetNextPaymentDate: '{{appName}} (PROSSIMO PAGAMENTO IL {{dueDate}})',
  learnApplePayLink: 'Scopri di più su Apple\u00a0Pay',
  learnApplePayHeader: 'Pagare le rate con Apple Pay',
  learnApplePayDesc:
    'Con Apple Pay puoi usare qualsiasi carta del tuo Apple Wallet per pagare ogni {{repayment}} dei tuoi acquisti {{appName}}.',
  tindlePayListItem: {
    tindlePay: 'Tindle',
    preferredLabel: 'Preferito',
    tindlePayTag: '{{tag}}',
  },
  applePayListItem: {
    applePay: 'Apple\u00a0Pay',
    preferredLabel: 'Preferito',
    disabledLabel:
      'Nota: Apple Pay non può essere il metodo di pagamento collegato agli acquisti in negozio.',
  },
  billingAddressContainer: {
    header: 'Modifica l’indirizzo di fatturazione',
    buttonUpdate: 'Continua',
  },
  addCard: {
    header: 'Aggiungi un metodo di pagamento',
    createCard: 'Salva',
    toast: 'Carta {{brand}} •••• {{truncatedNumber}} aggiunta',
  },
  threeDS: {
    verifyingTitle: 'Verifica in corso...',
    verifyingText1: 'Stiamo verificando i dati della tua carta.',
    verifyingText2: 'Non chiudere questa schermata.',
    initFailed: 'Spiacenti, al momento non possiamo completare la richiesta. Riprova più tardi.',
    authenticationCancelled:
      'Autenticazione annullata. Riprova, aggiungi un altro metodo di pagamento o contatta la tua banca.',
    authenticationFailed:
      'Autenticazione non riuscita. Aggiungi un altro metodo di pagamento o contatta la tua banca.',
    cancel: 'Annulla la verifica',
  },
  errors: {
    START_CARD_ADD_FAILURE: {
      timeout_error:
        'Al momento non riusciamo ad aggiungere la carta. Controlla la connessione a Internet e riprova.',
      duplicate_card: 'Questa carta è già stata aggiunta al tuo account.',
      defaultError: 'Spiacenti, si è verificato un problema con la tua carta.',
    },
    TOKENIZE_CARD_FAILURE: {
      card_expiry:
        'Questa carta è scaduta o sta per scadere. Scegline un’altra o aggiungi una nuova carta.',
      unsupported_card_issuer: 'Questo tipo di carta non è supportato.',
      defaultError: 'Spiacenti, si è verificato un problema con la tua carta.',
    },
    COMPLETE_CARD_ADD_FAILURE: {
      card_expiry:
        'Questa carta è scaduta o sta per scadere. Scegline un’altra o aggiungi una nuova carta.',
      unsupported_card_issuer: 'Questo tipo di carta non è supportato.',
      too_many_requests: 'Troppi tentativi, riprova tra un minuto',
      unsupported_card_issuer_bank:
        'Capital One non consente di usare le sue carte di credito per i pagamenti {{appName}}. Usa un altro metodo di pagamento.',
      defaultError: 'Ops, qualcosa è andato storto con il pagamento. Riprova.',
    },
    DELETE_CARD_FAILURE: {
      precondition_failed: 'La tua carta è collegata a ordini da saldare e non può essere rimossa',
      defaultError: 'Spiacenti, non siamo riusciti a elaborare la richiesta',
    },
  },
  cardValidators: {
    validateCardNumber: {
      empty: 'Il numero della carta è obbligatorio',
      invalid: 'Il numero della carta non è valido',
    },
    validateCardName: {
      empty: 'Il nome del titolare è obbligatorio',
      invalid: 'Il nome del titolare contiene caratteri non validi',
    },
    validateCardExpiry: {
      empty: 'La data di scadenza è obbligatoria',
      invalid: 'La data di scadenza deve essere futura',
    },
    validateCardCvv: {
      empty: 'Il codice di sicurezza è obbligatorio',
      amex: 'Il codice di sicurezza deve avere quattro cifre',
      default: 'Il codice di sicurezza deve avere tre cifre',
    },
    validateBillingAddress: {
      street: 'La prima riga dell’indirizzo è obbligatoria',
      city: 'La città è obbligatoria',
      postcode: 'Il CAP è obbligatorio',
      state: 'Il campo {{state}} è obbligatorio',
      invalidStreet: 'La prima riga dell’indirizzo contiene caratteri non validi',
      invalidStreet2: 'La seconda riga dell’indirizzo contiene caratteri non validi',
      invalidCity: 'La città contiene caratteri non validi',
    },
  },
  cardListItem: {
    cardDelete: 'Elimina',
    cardInteraction: {
      preferred: 'Preferita',
      preferredCard: 'Carta preferita',
    },
    cardCvv: 'CODICE DI SICUREZZA:',
  },
  paymentContainer: {
    continue: 'Continua',
    paymentMethodsTab: 'Metodi di pagamento',
    selectPaymentMethodsTab: 'Scegli un metodo di pagamento',
    newCardTabNew: 'Nuovo metodo',
    paymentTitle:
      'L’importo di ogni {{repayment}} sarà addebitato automaticamente su questa carta alla scadenza.',
  },
  achPaymentDisableLabel:
    'Alcuni metodi di pagamento non sono supportati dalla Carta {{activeLMCardName}}, perciò li abbiamo disattivati.',
  learnApplePayModal: {
    text1:
      'Con Apple Pay puoi usare qualsiasi carta del tuo Apple Wallet per ogni {{repayment}} dei tuoi acquisti {{appName}}.',
    text2: 'Per attivarlo, scegli Apple Pay al prossimo pagamento.',
  },
};
