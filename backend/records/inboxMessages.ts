import type { InboxMessage } from '#/features/account/inbox/types';
import { linkTo } from '../phonePage/links';
import { wordsOf } from '../shop/wording';
import { scanPassedAt } from '../state/account/identities';
import type { Consumer } from '../state/consumers';
import { addDays, timeFromNow } from '../state/dates';
import { type Order, ordersOf, totalOf } from '../state/orders/orders';
import { formatPrice } from './directory';

const DAYS_KEPT = 60;
const DAYS_OF_NOTICE = 3;

const wordsIn = wordsOf({
  seeOrder: ['See your order', 'Voir votre commande', 'Vedi il tuo ordine', 'Ver tu pedido'],
  bought: [
    'Your order at {store}',
    'Votre commande chez {store}',
    'Il tuo ordine da {store}',
    'Tu pedido en {store}',
  ],
  boughtText: [
    'Thank you for your purchase of {amount}. You find all its payments with the order.',
    'Merci pour votre achat de {amount}. Retrouvez toutes ses échéances dans la commande.',
    'Grazie per il tuo acquisto di {amount}. Trovi tutte le rate nell’ordine.',
    'Gracias por tu compra de {amount}. Encontrarás todos sus pagos en el pedido.',
  ],
  due: [
    'Your next payment is due soon',
    'Votre prochain paiement approche',
    'La prossima rata è in scadenza',
    'Tu próximo pago vence pronto',
  ],
  dueText: [
    '{amount} for {store} is due on {date}. You can pay early whenever it suits you.',
    '{amount} pour {store}, le {date}. Vous pouvez payer plus tôt quand vous le souhaitez.',
    '{amount} per {store}, il {date}. Puoi pagare in anticipo quando vuoi.',
    '{amount} de {store}, el {date}. Puedes pagar antes cuando quieras.',
  ],
  paid: [
    'We’ve received your payment',
    'Nous avons reçu votre paiement',
    'Abbiamo ricevuto il tuo pagamento',
    'Hemos recibido tu pago',
  ],
  paidText: [
    '{amount} for {store}. Thank you!',
    '{amount} pour {store}. Merci\u00a0!',
    '{amount} per {store}. Grazie!',
    '{amount} de {store}. ¡Gracias!',
  ],
  late: [
    'A payment didn’t go through',
    'Un paiement n’est pas passé',
    'Un pagamento non è riuscito',
    'Un pago no se ha realizado',
  ],
  lateText: [
    'Your payment for {store} is late, and a fee of {amount} was added. Please pay it as soon as you can.',
    'Votre paiement pour {store} est en retard, et {amount} de frais s’y ajoutent. Réglez-le dès que possible.',
    'Il pagamento per {store} è in ritardo, con una penale di {amount}. Saldalo appena puoi.',
    'Tu pago de {store} lleva retraso, con un recargo de {amount}. Págalo en cuanto puedas.',
  ],
  refund: [
    'Your refund from {store}',
    'Votre remboursement de {store}',
    'Il tuo rimborso da {store}',
    'Tu reembolso de {store}',
  ],
  refundText: [
    '{amount} has come off what you still had to pay.',
    '{amount} ont été déduits de ce qu’il vous restait à payer.',
    '{amount} in meno su quanto ti restava da pagare.',
    'Hemos descontado {amount} de lo que te quedaba por pagar.',
  ],
  givenBack: [
    'Your refund is on its way',
    'Votre remboursement est en route',
    'Il tuo rimborso è in arrivo',
    'Tu reembolso está en camino',
  ],
  givenBackText: [
    '{store} has sent back {amount}. It reaches what you paid with within ten working days.',
    '{store} vous a rendu {amount}. Vous les recevrez par le même moyen de paiement, sous dix jours ouvrés.',
    '{store} ti ha restituito {amount}. Li ricevi sul metodo con cui hai pagato, entro dieci giorni lavorativi.',
    '{store} te ha devuelto {amount}. Llegará al método con el que pagaste en diez días laborables.',
  ],
  verified: [
    'Your ID has been verified',
    'Votre identité est vérifiée',
    'La tua identità è verificata',
    'Hemos verificado tu identidad',
  ],
  verifiedText: [
    'You’re all set to shop.',
    'Vous pouvez faire vos achats.',
    'Puoi iniziare a fare acquisti.',
    'Ya puedes comprar.',
  ],
  offers: ['Offers for you', 'Des offres pour vous', 'Offerte per te', 'Ofertas para ti'],
  offersText: [
    'There are new offers in the shop every week.',
    'Chaque semaine, de nouvelles offres vous attendent.',
    'Ogni settimana trovi nuove offerte nei negozi.',
    'Cada semana hay nuevas ofertas en las tiendas.',
  ],
  look: ['Have a look', 'Découvrir', 'Scopri', 'Echar un vistazo'],
});

type Topic = 'bought' | 'due' | 'paid' | 'late' | 'refund' | 'givenBack';

/** What an order's books tell of. A payment that is on its way isn't told of yet. */
const TOPICS: Partial<Record<string, Topic>> = {
  CARD_INSTALMENT_PAYMENT: 'paid',
  TINDLE_INSTALLMENT_PAYMENT: 'paid',
  ACH_BANK_PAYMENT: 'paid',
  CARD_LATE_FEE_PAYMENT: 'paid',
  LATE_FEE_CHARGED: 'late',
  MERCHANT_REFUND: 'refund',
  INSTALMENT_REFUND: 'givenBack',
};

interface News {
  topic: Topic;
  time: string;
  cents: number;
  dueDate?: string;
}

const remindersOf = ({ instalments, orderDate }: Order): News[] =>
  instalments.flatMap(({ dueDate, amount, events }) => {
    if (!dueDate) return [];
    const time = `${addDays(dueDate, -DAYS_OF_NOTICE)}T00:00:00.000Z`;
    const settled = events.filter(({ created }) => created < time);
    const cents = settled.reduce((left, event) => left - event.amount, amount);
    return cents > 0 && time > orderDate ? [{ topic: 'due', time, cents, dueDate }] : [];
  });

/** What is paid at once is told of by the purchase. One payment or refund may concern several instalments. */
const newsOf = (order: Order): News[] => {
  const events = order.instalments.flatMap(instalment => instalment.events);
  const cents = totalOf(order) - (order.loan?.interest ?? 0);
  const booked = new Map<string, News>();
  for (const { type, created, amount } of events) {
    const topic = TOPICS[type];
    if (!topic || created === order.placedAt) continue;
    const key = topic + created;
    booked.set(key, { topic, time: created, cents: amount + (booked.get(key)?.cents ?? 0) });
  }
  return [
    { topic: 'bought', time: order.placedAt, cents },
    ...booked.values(),
    ...remindersOf(order),
  ];
};

const isKept = (time: string) => time > timeFromNow(-DAYS_KEPT) && time <= timeFromNow(0);

type Message = Omit<InboxMessage, 'status'>;

const orderMessages = (consumer: Consumer, order: Order): Message[] => {
  const locale = `${consumer.preferredLocale.slice(0, 2)}-${consumer.countryCode}`;
  const words = wordsIn(locale);
  const news = newsOf(order).filter(({ time }) => isKept(time));
  return news.map(({ topic, time, cents, dueDate = '' }) => {
    const day = { day: 'numeric', month: 'long', timeZone: 'UTC' } as const;
    const fill = (text: string) =>
      text
        .replace('{store}', order.store.name)
        .replace('{amount}', formatPrice(cents, { host: '', locale }))
        .replace('{date}', () => new Date(dueDate).toLocaleDateString(locale, day));
    return {
      id: `${order.id}-${topic}-${time}`,
      type: 'SERVICING',
      title: fill(words[topic]),
      content: fill(words[`${topic}Text`]),
      createTime: time,
      cta: { text: words.seeOrder, url: linkTo(consumer, `order/${order.id}`) },
    };
  });
};

export const offersFor = ({ preferredLocale }: Consumer) => {
  const { offers, offersText, look } = wordsIn(preferredLocale);
  return { title: offers, content: offersText, button: look };
};

/** What the service has told the consumer lately, newest first. Most of it follows from the orders. */
export const inboxMessagesOf = (consumer: Consumer, offeredAt: string): Message[] => {
  const { verified, verifiedText } = wordsIn(consumer.preferredLocale);
  const { title, content, button } = offersFor(consumer);
  const passedAt = scanPassedAt(consumer);
  const messages: Message[] = [
    ...ordersOf(consumer).flatMap(order => orderMessages(consumer, order)),
    {
      id: 'offers',
      type: 'PROMOTION_MARKETING',
      title,
      content,
      createTime: offeredAt,
      cta: { text: button, url: linkTo(consumer, '') },
    },
  ];
  if (passedAt)
    messages.push({
      id: 'verified',
      type: 'SERVICING',
      title: verified,
      content: verifiedText,
      createTime: passedAt,
    });
  return messages
    .filter(({ createTime }) => isKept(createTime))
    .toSorted((one, other) => other.createTime.localeCompare(one.createTime));
};
