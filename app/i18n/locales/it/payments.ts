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
};
