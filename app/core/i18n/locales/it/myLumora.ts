/*
 * Provides the Italian text of an account page covering spending power, orders, promotions and
 * carbon offsetting, with separate strings for empty, active and overdue states.
 */
import type { LocaleTable } from '../LocaleTable';

/**
 * In orders.subHeading the count is days until payment, not a number of items: 0 gives "oggi", 1
 * gives "domani" and 5 gives "tra 5 giorni". Italian plural rules alone put 0 under "other", so
 * "zero" must be selected explicitly or a payment due today would read "tra 0 giorni". Late
 * payments have their own string.
 */
export const myLumora: LocaleTable = {
  payin4AvailableToSpend: 'Disponibile in 3\u00a0rate',
  availableToSpend: 'Importo disponibile',
  hello: 'Ciao {{firstName}}',
  header: {
    title: 'Il mio {{appName}}',
  },
  carbonOffset: {
    title: 'Compensazione di CO₂',
    heading: 'Compensa le tue emissioni di CO₂',
    subHeading: 'La stima attuale delle tue emissioni',
  },
  orders: {
    title: 'Ordini',
    heading: 'Totale da pagare: {{totalOwed}}',
    subHeading: {
      zero: 'Il tuo prossimo pagamento di <b>{{nextPayment}}</b> scade <b>oggi</b>',
      one: 'Il tuo prossimo pagamento di <b>{{nextPayment}}</b> scade <b>domani</b>',
      other:
        'Il tuo prossimo pagamento di <b>{{nextPayment}}</b> scade tra <b>{{count}}\u00a0giorni</b>',
    },
    subHeadingOverdue: 'Hai un pagamento in ritardo',
    activeOrders: '{{activeOrders}} in corso',
    noActiveOrders: {
      heading: 'Totale da pagare: {{totalOwed}}',
      subHeading: 'Non hai ordini in corso',
      cta: 'Acquista ora',
    },
  },
  promotions: {
    title: 'Promozioni',
    pill: 'Attive: {{activePromos}}',
    heading: {
      zero: 'Non hai promozioni attive',
      one: 'Hai 1\u00a0promozione attiva',
      other: 'Hai {{count}}\u00a0promozioni attive',
    },
    active: {
      subHeading: 'Vedi le promozioni',
    },
    none: {
      subHeading: 'Le nuove promozioni compariranno qui appena disponibili',
      button: 'Inserisci un codice',
    },
  },
};
