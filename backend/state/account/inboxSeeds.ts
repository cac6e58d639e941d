import { linkTo } from '../../phonePage/links';
import type { Consumer } from '../consumers';

type Texts = [title: string, content: string, button?: string];

const TEXTS: Record<string, Record<'due' | 'offers' | 'refund', Texts>> = {
  en: {
    due: [
      'Your next payment is due soon',
      'We take it from your card on Friday. You can pay early whenever it suits you.',
      'See your orders',
    ],
    offers: ['Spring is here', 'Garden shops have new offers this week.', 'Have a look'],
    refund: [
      'Your refund is on its way',
      'The shop has sent your money back. It reaches your card within five working days.',
    ],
  },
  fr: {
    due: [
      'Votre prochain paiement approche',
      'Il sera prélevé sur votre carte vendredi. Vous pouvez payer plus tôt quand vous le souhaitez.',
      'Voir vos commandes',
    ],
    offers: [
      'Le printemps est là',
      'Les jardineries ont de nouvelles offres cette semaine.',
      'Découvrir',
    ],
    refund: [
      'Votre remboursement est en route',
      'Le magasin vous a remboursé. La somme arrivera sur votre carte sous cinq jours ouvrés.',
    ],
  },
  it: {
    due: [
      'La prossima rata è in scadenza',
      'La addebiteremo sulla tua carta venerdì. Puoi pagare in anticipo quando vuoi.',
      'Vedi i tuoi ordini',
    ],
    offers: [
      'È arrivata la primavera',
      'Questa settimana i negozi di giardinaggio hanno nuove offerte.',
      'Scopri',
    ],
    refund: [
      'Il tuo rimborso è in arrivo',
      'Il negozio ti ha rimborsato. L’importo arriverà sulla tua carta entro cinque giorni lavorativi.',
    ],
  },
  es: {
    due: [
      'Tu próximo pago vence pronto',
      'Lo cargaremos en tu tarjeta el viernes. Puedes pagar antes cuando quieras.',
      'Ver tus pedidos',
    ],
    offers: [
      'Ya es primavera',
      'Las tiendas de jardinería tienen nuevas ofertas esta semana.',
      'Echar un vistazo',
    ],
    refund: [
      'Tu reembolso está en camino',
      'La tienda te ha devuelto el dinero. Llegará a tu tarjeta en cinco días laborables.',
    ],
  },
};

const message = (type: string, [title, content, text]: Texts, url?: string) => ({
  type,
  title,
  content,
  cta: url && { text, url },
});

const textsFor = ({ preferredLocale }: Consumer) => TEXTS[preferredLocale.slice(0, 2)] ?? TEXTS.en;

export const springOffersFor = (consumer: Consumer) => textsFor(consumer).offers;

export const inboxSeedsFor = (consumer: Consumer) => {
  const { due, offers, refund } = textsFor(consumer);
  const promotion = message('PROMOTION_MARKETING', offers, linkTo(consumer, ''));
  if (!consumer.hasHistory) return [promotion];
  return [
    message('SERVICING', due, linkTo(consumer, 'payment-schedule')),
    promotion,
    message('SERVICING', refund),
  ];
};
