/*
 * Supplies the Italian wording for managing payment methods: result toasts, the choice between
 * bank account and card, and the payment screen's buttons and notices.
 */
import type { LocaleTable } from '../LocaleTable';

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
};
