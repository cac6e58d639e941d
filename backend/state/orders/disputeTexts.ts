import type { Consumer } from '../consumers';

const en = {
  states: {
    withShop: 'Waiting for the merchant',
    withConsumer: 'Waiting for your answer',
    resolved: 'Resolved',
    cancelled: 'Cancelled',
  },
  lateParcel: 'My parcel was due ten days ago and the tracking has not moved since.',
  passedOn: 'Thanks for your report. We have asked the merchant to answer within 14 days.',
  leftNextDoor:
    'We are sorry for the wait. The courier left your parcel with a neighbour; the delivery slip is attached. Could you confirm that you have it?',
  neverSent: 'The shop cancelled my order, but I am still being charged.',
  refunded: 'You are right, and we apologise. We have refunded the whole order.',
  alreadyReturning: 'You have already told us about a return for this order.',
  notSentYet: 'This order has not been sent yet. Please ask the retailer to cancel it instead.',
};

export type DisputeState = keyof typeof en.states;

const TEXTS: Partial<Record<string, typeof en>> = {
  fr: {
    states: {
      withShop: 'En attente du marchand',
      withConsumer: 'En attente de votre réponse',
      resolved: 'Résolu',
      cancelled: 'Annulé',
    },
    lateParcel: 'Mon colis devait arriver il y a dix jours et le suivi ne bouge plus.',
    passedOn: 'Merci pour votre signalement. Le marchand a 14 jours pour nous répondre.',
    leftNextDoor:
      'Nous sommes désolés de ce retard. Le livreur a remis votre colis à un voisin\u00a0: voici le bon de livraison. Pouvez-vous confirmer sa réception\u00a0?',
    neverSent: 'Le marchand a annulé ma commande, mais les prélèvements continuent.',
    refunded: 'Vous avez raison, toutes nos excuses. Nous avons remboursé toute la commande.',
    alreadyReturning: 'Vous nous avez déjà signalé un retour pour cette commande.',
    notSentYet: 'Cette commande n’a pas encore été expédiée. Demandez au marchand de l’annuler.',
  },
  it: {
    states: {
      withShop: 'In attesa del negozio',
      withConsumer: 'In attesa della tua risposta',
      resolved: 'Risolta',
      cancelled: 'Annullata',
    },
    lateParcel: 'Il pacco doveva arrivare dieci giorni fa e il tracciamento è fermo da allora.',
    passedOn:
      'Grazie della segnalazione. Abbiamo chiesto al negozio di rispondere entro 14 giorni.',
    leftNextDoor:
      'Ci scusiamo per l’attesa. Il corriere ha lasciato il pacco a un vicino: in allegato trovi la ricevuta. Puoi confermare di averlo ritirato?',
    neverSent: 'Il negozio ha annullato l’ordine, ma gli addebiti continuano.',
    refunded: 'Hai ragione, ci scusiamo. Abbiamo rimborsato l’intero ordine.',
    alreadyReturning: 'Ci hai già segnalato un reso per questo ordine.',
    notSentYet: 'Questo ordine non è ancora stato spedito. Chiedi al negozio di annullarlo.',
  },
  es: {
    states: {
      withShop: 'A la espera de la tienda',
      withConsumer: 'A la espera de tu respuesta',
      resolved: 'Resuelta',
      cancelled: 'Cancelada',
    },
    lateParcel: 'Mi paquete debía llegar hace diez días y el seguimiento no avanza.',
    passedOn: 'Gracias por avisarnos. Hemos pedido a la tienda que responda en 14 días.',
    leftNextDoor:
      'Sentimos la espera. El repartidor dejó tu paquete a un vecino; adjuntamos el albarán. ¿Puedes confirmar que ya lo tienes?',
    neverSent: 'La tienda canceló mi pedido, pero me siguen cobrando.',
    refunded: 'Tienes razón y te pedimos disculpas. Hemos reembolsado todo el pedido.',
    alreadyReturning: 'Ya nos has informado de una devolución de este pedido.',
    notSentYet: 'Este pedido aún no se ha enviado. Pide a la tienda que lo cancele.',
  },
};

/** What the service words itself about disputes and returns, in the consumer's language. */
export const disputeTextsOf = ({ preferredLocale }: Consumer) =>
  TEXTS[preferredLocale.slice(0, 2)] ?? en;
