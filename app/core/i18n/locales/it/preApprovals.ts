import type { LocaleTable } from '../LocaleTable';

export const preApprovals: LocaleTable = {
  paymentInfo: {
    applePay: 'Apple Pay',
    addCard: 'Aggiungi una carta per i tuoi pagamenti',
    noPaymentDetails: 'Nessun dato di pagamento',
  },
  reducer: {
    errors: {
      TOKENIZE_CARD_FAILURE: {
        2: 'Spiacenti, si è verificato un problema. Riprova.',
        21: 'I tuoi dati di pagamento non sembrano corretti.',
        22: 'Questa carta è già associata a un account {{appName}}. Rimuovila da ogni altro account e riprova.',
        23: 'Hai provato ad aggiungere questa carta troppe volte.',
        41: 'I fondi su questa carta non sono sufficienti.',
        61: 'Spiacenti, il tuo metodo di pagamento non è stato accettato. Provane un altro.',
        unsupported_card_issuer_bank:
          'Capital One non consente di usare le sue carte di credito per i pagamenti {{appName}}. Usa un altro metodo di pagamento.',
        unable_to_process_order: 'Non possiamo aggiungere questa carta al tuo account.',
        add_payment_active_card_limit_exceeded:
          'Non possiamo aggiungere questa carta al tuo account perché hai superato il numero di carte consentito.\n\nRimuovi una carta esistente e riprova.',
        add_payment_inactive_card_limit_exceeded:
          'Non possiamo aggiungere questa carta al tuo account perché hai superato il numero di carte consentito.',
        timeout_error:
          'Al momento non riusciamo ad aggiungere la carta. Controlla la connessione a Internet e riprova.',
        defaultError: 'Spiacenti, si è verificato un problema con la tua carta.',
        label: 'Aggiorna ora',
      },
      EXCHANGE_APPLE_PAY_TOKEN_FOR_PAYMENT_TOKEN_FAILURE: {
        message: {
          default:
            'La transazione non è andata a buon fine. Aggiorna il metodo di pagamento e riprova.',
          prepaid:
            'Le carte prepagate non possono essere usate per pagare le rate. Aggiorna il metodo di pagamento e riprova.',
          lumora:
            'La Carta {{appName}} non può essere usata per pagare le rate. Aggiorna il metodo di pagamento e riprova.',
        },
        label: 'Aggiorna ora',
      },
      CANCEL_PRE_APPROVAL_FAILURE: {
        invalid_pre_approval_status:
          'Spiacenti, non siamo riusciti ad annullare questa preapprovazione',
        not_found: 'Spiacenti, non siamo riusciti ad annullare questa preapprovazione',
        defaultError: 'Spiacenti, non siamo riusciti a elaborare la tua preapprovazione',
      },
      'lumoracard/GET_LUMORA_CARD/FAILURE': {
        default:
          'Non siamo riusciti a recuperare i dati della Carta {{appName}}. Riprova più tardi.',
      },
    },
  },
  calculatorModal: {
    header: 'Calcola le rate',
    payment: 'Quanto vuoi spendere?',
    paymentSchedule: 'Piano di pagamento',
  },
  applePayToolTip: {
    body: 'Cambia metodo di pagamento per pagare ogni {{repayment}} con Apple\u00a0Pay.',
  },
  inStoreToolTip: {
    title: 'Quando vuoi pagare in negozio',
    body: 'Tocca qui e {{authorise}} la Carta {{activeLMCardName}}, poi avvicina il telefono al lettore.',
  },
};
