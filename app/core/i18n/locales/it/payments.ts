/*
 * Provides the Italian text for managing payment methods: adding, choosing, preferring and
 * removing them, and reporting cards as lost or stolen. Each action has its own group holding the
 * prompt, the confirmation button and, where needed, the outcome. Several strings describe what
 * happens to open orders, so they have to stay in step with the behaviour of the payment flow.
 * Names of methods and cards arrive through placeholders and are inserted as they are.
 */
import type { LocaleTable } from '../LocaleTable';

/**
 * In reportCard, confirmBody and confirmBodyForAll promise different things and must not be
 * swapped: removing some cards moves open payments to another card, while removing all of them
 * postpones those payments by two weeks and blocks purchases until a card is added. allSetBodyAll
 * therefore needs dueDate. The two removal failures also have different remedies: one waits for an
 * order to be paid off, the other asks for a second card first. The -alt keys say "conto bancario"
 * instead of "conto corrente". Sentences with {{paymentMethod}} put no article before it, so a
 * name of either gender fits.
 */
export const payments: LocaleTable = {
  toast: {
    'preferred-success': 'Ora il tuo metodo di pagamento preferito è {{paymentMethod}}',
    failed: 'Siamo spiacenti, al momento non possiamo completare la richiesta. Riprova più tardi.',
    'remove-success': 'Hai rimosso {{paymentMethod}}',
  },
  methodSelect: {
    title: 'Quale metodo di pagamento?',
    addBank: 'Conto corrente',
    'addBank-alt': 'Conto bancario',
    addCard: 'Carta di debito o di credito',
  },
  container: {
    clientSideValidation: 'Verifica il codice di sicurezza della carta selezionata.',
    confirm: 'Conferma',
    submitPayment: 'Conferma il pagamento',
    issueText:
      'Questo dispositivo non supporta Apple\u00a0Pay. Scegli un altro metodo di pagamento, se disponibile, oppure usa un dispositivo compatibile con Apple\u00a0Pay.',
    paymentMethodsTab: 'Metodi di pagamento',
    newCardTabNew: 'Nuovo metodo',
    addPaymentMethod: 'Aggiungi questo metodo',
    changePaymentMethod: 'Cambia metodo di pagamento',
    upcomingPayments: 'Per i prossimi pagamenti di questo ordine.',
    or: 'oppure',
    addBankAccount: 'Aggiungi un conto corrente',
    'addBankAccount-alt': 'Aggiungi un conto bancario',
    onlyDebitAccepted: 'Per questo tipo di ordine sono accettate solo carte di debito.',
  },
  reportCard: {
    remove: 'Rimuovi',
    oneCard: 'Carta {{brand}} •••• {{truncatedNumber}} rubata',
    multipleCards: 'Rimozione delle carte',
    allCards: 'Rimozione di tutte le tue carte',
    error: 'Non siamo riusciti a completare la richiesta. Riprova.',
    ok: 'OK',
    confirmBody:
      'Rimuoveremo dal tuo account le carte selezionate. I pagamenti in corso passeranno a un’altra carta del tuo account.',
    confirmBodyForAll:
      'Rimuoveremo tutte le tue carte e rinvieremo di due settimane i pagamenti in corso. Non potrai fare acquisti finché non aggiungi una nuova carta.',
    allSetBodyOne: 'La carta {{brand}} •••• {{truncatedNumber}} è stata rimossa',
    allSetBodyPartial: 'Le tue carte sono state rimosse.',
    allSetBodyAll:
      'Tutte le tue carte sono state rimosse. Nuova data del prossimo pagamento (se non è in ritardo): {{dueDate}}.',
    selectCards: 'Seleziona le tue carte',
    failedHeader: 'Non abbiamo potuto elaborare la richiesta',
    failedBody: 'L’annullamento delle carte può essere richiesto solo una volta all’anno.',
  },
  list: {
    footer: 'Aggiungi un metodo di pagamento',
    footer2: 'Segnala smarrimento o furto',
    noPaymentMethodsV2:
      'Non hai metodi di pagamento attivi. Aggiungi una carta di debito o di credito per iniziare.',
    bankAccountNote:
      'Dopo aver aggiunto una carta, potrai collegare un conto corrente come metodo di pagamento.',
    done: 'FINE',
    edit: 'MODIFICA',
  },
  selectedMethod: {
    title: 'Carta salvata',
  },
  preferredSelect: {
    title: 'Impostarlo come metodo preferito?',
    'description-1': 'Sarà il metodo di pagamento preferito per tutti i prossimi ordini.',
    'description-2': 'Nota: il metodo di pagamento degli ordini in corso non cambia.',
    cta: 'Sì, imposta come preferito',
  },
  removePaymentSheet: {
    title: 'Rimuovere {{paymentMethod}}',
    description:
      'Non sarà più disponibile per gli acquisti con {{appName}}. Potrai aggiungerlo di nuovo in qualsiasi momento.',
    cta: 'Rimuovi',
  },
  removePaymentFailure: {
    title: 'Impossibile rimuovere il metodo di pagamento',
    description:
      'Questo metodo di pagamento è collegato a un ordine in corso e non può essere rimosso finché l’ordine non è saldato.',
    cta: 'Chiudi',
  },
  removePaymentFailureCard: {
    title: 'Ti serve almeno una carta',
    description:
      'Un account {{appName}} collegato a un conto corrente deve avere almeno una carta di debito o di credito. Aggiungine un’altra prima di rimuovere questa.',
    cta: 'Aggiungi una carta',
  },
};
