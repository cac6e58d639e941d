import { linkTo } from '../phonePage/links';
import { inLanguage, type Wording } from '../shop/wording';
import type { Consumer } from '../state/consumers';
import { TIERS } from '../state/rewards/loyalty';

interface Benefit {
  icon: string;
  title: Wording;
  description: Wording;
  /** A page of its own, a paragraph each. */
  contents?: Wording[];
  type?: 'giftCard' | 'nothingUpFront';
  action?: { title: Wording; path: string };
}

const giftCards = (icon: string, title: Wording, description: Wording): Benefit => ({
  icon,
  title,
  description,
  type: 'giftCard',
  contents: [
    [
      'Buy a gift card, and pay for it in parts like anything else.',
      'Achetez une carte cadeau et payez-la en plusieurs fois, comme tout le reste.',
      'Acquista una carta regalo e pagala in 3 rate, come tutto il resto.',
      'Compra una tarjeta regalo y págala a plazos, como todo lo demás.',
    ],
    [
      'It arrives by e-mail a few minutes after the first payment.',
      'Elle arrive par e-mail quelques minutes après le premier paiement.',
      'Arriva via e-mail pochi minuti dopo il primo pagamento.',
      'Llega por correo electrónico unos minutos después del primer pago.',
    ],
  ],
});

const BENEFITS: Record<string, Benefit[]> = {
  Mint: [
    {
      icon: '🏷️',
      title: ['Member offers', 'Offres membres', 'Offerte per i membri', 'Ofertas para miembros'],
      description: [
        'Your points unlock offers of shops that you like.',
        'Vos points débloquent des offres de vos magasins préférés.',
        'I tuoi punti sbloccano offerte dei negozi che ami.',
        'Tus puntos desbloquean ofertas de tus tiendas favoritas.',
      ],
      action: {
        title: ['See the offers', 'Voir les offres', 'Vedi le offerte', 'Ver las ofertas'],
        path: 'loyalty-available-offers',
      },
    },
    {
      icon: '📅',
      title: [
        'Another day to pay',
        'Un autre jour pour payer',
        'Un altro giorno per pagare',
        'Otro día para pagar',
      ],
      description: [
        'Move a payment once an order, and keep its points.',
        'Déplacez un paiement par commande et gardez ses points.',
        'Sposta un pagamento per ordine e conserva i punti.',
        'Mueve un pago por pedido y conserva sus puntos.',
      ],
      contents: [
        [
          'Is pay day late this month? Open the order, press “Get Help” or “More”, and choose another day.',
          'La paie tarde ce mois-ci ? Ouvrez la commande, appuyez sur « Plus » et choisissez un autre jour.',
          'Lo stipendio tarda questo mese? Apri l’ordine, tocca “Altro” e scegli un altro giorno.',
          '¿La nómina llega tarde este mes? Abre el pedido, pulsa «Más» y elige otro día.',
        ],
        [
          'The points for paying on time stay yours.',
          'Les points du paiement à temps restent à vous.',
          'I punti per il pagamento puntuale restano tuoi.',
          'Los puntos por pagar a tiempo siguen siendo tuyos.',
        ],
      ],
      action: {
        title: ['See your orders', 'Voir vos commandes', 'Vedi i tuoi ordini', 'Ver tus pedidos'],
        path: 'payment-schedule',
      },
    },
  ],
  Gold: [
    giftCards(
      '🎁',
      ['Gift cards', 'Cartes cadeaux', 'Carte regalo', 'Tarjetas regalo'],
      [
        'Cinema, coffee and more.',
        'Cinéma, café et plus encore.',
        'Cinema, caffè e altro.',
        'Cine, café y mucho más.',
      ],
    ),
  ],
  Platinum: [
    {
      icon: '🌱',
      title: [
        'Pay nothing up front',
        'Rien à payer d’avance',
        'Niente da pagare subito',
        'Nada que pagar por adelantado',
      ],
      description: [
        'Yours a year after your first order.',
        'À vous un an après votre première commande.',
        'Tuo un anno dopo il primo ordine.',
        'Tuyo un año después de tu primer pedido.',
      ],
      type: 'nothingUpFront',
      contents: [
        [
          'Make your first payment two weeks after you buy.',
          'Effectuez votre premier paiement deux semaines après l’achat.',
          'Effettua il primo pagamento due settimane dopo l’acquisto.',
          'Haz tu primer pago dos semanas después de comprar.',
        ],
        [
          'Switch it off whenever you would rather begin at once.',
          'Désactivez-le dès que vous préférez commencer tout de suite.',
          'Disattivalo quando preferisci iniziare subito.',
          'Desactívalo cuando prefieras empezar enseguida.',
        ],
      ],
    },
    giftCards(
      '💳',
      ['More gift cards', 'Encore plus de cartes', 'Altre carte regalo', 'Más tarjetas regalo'],
      [
        'For the home and for travel.',
        'Pour la maison et les voyages.',
        'Per la casa e i viaggi.',
        'Para la casa y los viajes.',
      ],
    ),
  ],
  Diamond: [
    {
      icon: '💎',
      title: ['Early access', 'Accès anticipé', 'Accesso anticipato', 'Acceso anticipado'],
      description: [
        'Shop the sales a day before everybody else.',
        'Profitez des soldes un jour avant tout le monde.',
        'Approfitta dei saldi un giorno prima degli altri.',
        'Compra en rebajas un día antes que los demás.',
      ],
      action: {
        title: ['Shop now', 'J’en profite', 'Acquista ora', 'Comprar ahora'],
        path: 'categories/last-chance',
      },
    },
  ],
};

const benefitRecord = (
  { icon, title, description, contents, type, action }: Benefit,
  consumer: Consumer,
) => {
  const say = (wording: Wording) => inLanguage(wording, consumer.preferredLocale);
  return {
    title: say(title),
    icon,
    description: say(description),
    benefitType: type ?? 'other',
    npufBenefit: type === 'nothingUpFront',
    contents: contents?.map(text => `<p>${say(text)}</p>`),
    actionLink: action && linkTo(consumer, action.path),
    actionTitle: action && say(action.title),
  };
};

export const tiersFor = (consumer: Consumer) =>
  TIERS.map(tier => ({
    ...tier,
    benefits: BENEFITS[tier.tierName].map(benefit => benefitRecord(benefit, consumer)),
  }));
