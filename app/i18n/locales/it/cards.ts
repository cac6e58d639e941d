/*
 * Supplies the Italian text for entering a card and its billing address, the messages for rejected
 * input, and the Apple Pay sheet and list labels. The validation messages are grouped by field and
 * then by reason, so the code that detects a problem picks the reason and this table only words
 * it. Slots in double braces are filled with run-time values.
 */
import type { LocaleTable } from '../LocaleTable';

/**
 * Several address keys share one Italian word: state and county are both "Provincia", city and
 * suburb both "Città", postcode and zipcode both "CAP". They are separate entries, so a wording
 * change has to be made in both. The cvv errors split by expected length, four or three digits,
 * instead of having one invalid message. With 3 payments left, applePayPaymentSheetRemaining reads
 * "3x PAGAMENTI DA".
 */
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
    scanCard: 'Scansiona la carta',
    cardHolderName: 'Titolare della carta',
    cardSecurityCode: 'CVV',
    txtBillingAddress: 'Indirizzo di fatturazione',
    txtChange: 'Cambia',
    preferred: 'Usa come metodo di pagamento preferito',
    submit: 'Invia',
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
  },
  billingAddressContainer: {
    header: 'Modifica l’indirizzo di fatturazione',
    buttonUpdate: 'Continua',
  },
};
