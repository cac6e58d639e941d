import { inLanguage, type Wording } from '../shop/wording';
import type { Consumer } from '../state/consumers';
import { instalmentCountOf } from '../state/orders/instalmentCount';
import {
  MOST_LATE_PAYMENTS,
  POINTS_PER_OFFER,
  POINTS_PER_PAYMENT,
  TIERS,
} from '../state/rewards/loyalty';

type Row = [name: Wording, value: number];

const ON_TIME: Wording = [
  'A payment on time',
  'Un paiement à temps',
  'Un pagamento puntuale',
  'Un pago a tiempo',
];

const tierRows = (): Row[] =>
  TIERS.map(({ tierName, eligiblePoints }) => [
    [tierName, tierName, tierName, tierName],
    eligiblePoints,
  ]);

const SECTIONS: { title: Wording; contents: (Wording | Row[])[] }[] = [
  {
    title: ['Earning points', 'Gagner des points', 'Guadagnare punti', 'Ganar puntos'],
    contents: [
      [
        'Each payment that you make on time or early brings points, up to {parts} an order.',
        'Chaque paiement effectué à temps ou en avance rapporte des points, {parts} fois par commande au plus.',
        'Ogni pagamento puntuale o anticipato porta punti, al massimo {parts} volte per ordine.',
        'Cada pago a tiempo o por adelantado da puntos, {parts} veces por pedido como máximo.',
      ],
      [[ON_TIME, POINTS_PER_PAYMENT]],
    ],
  },
  {
    title: ['Tiers', 'Niveaux', 'Livelli', 'Niveles'],
    contents: [
      [
        'More points bring you to a higher tier. They start again once a year.',
        'Plus de points vous font monter de niveau. Ils repartent de zéro une fois par an.',
        'Più punti ti portano a un livello superiore. Ripartono da zero una volta l’anno.',
        'Con más puntos subes de nivel. Vuelven a empezar una vez al año.',
      ],
      tierRows(),
    ],
  },
  {
    title: ['Offers', 'Offres', 'Offerte', 'Ofertas'],
    contents: [
      [
        `Every ${POINTS_PER_OFFER} points you can claim an offer, and then have two weeks to use it.`,
        `Tous les ${POINTS_PER_OFFER} points, choisissez une offre : vous avez ensuite deux semaines pour l’utiliser.`,
        `Ogni ${POINTS_PER_OFFER} punti puoi scegliere un’offerta, e hai due settimane per usarla.`,
        `Cada ${POINTS_PER_OFFER} puntos puedes elegir una oferta, y tienes dos semanas para usarla.`,
      ],
    ],
  },
  {
    title: ['Late payments', 'Paiements en retard', 'Pagamenti in ritardo', 'Pagos atrasados'],
    contents: [
      [
        `After ${MOST_LATE_PAYMENTS} late payments in a year, rewards pause until the next year begins.`,
        `Après ${MOST_LATE_PAYMENTS} paiements en retard dans l’année, les récompenses sont suspendues jusqu’à la suivante.`,
        `Dopo ${MOST_LATE_PAYMENTS} pagamenti in ritardo in un anno, i premi si fermano fino all’anno successivo.`,
        `Tras ${MOST_LATE_PAYMENTS} pagos atrasados en un año, las recompensas se detienen hasta el siguiente.`,
      ],
    ],
  },
];

const MOVED_PAYMENT: Wording = [
  'Moving a payment keeps its points, as long as you pay by the new day.',
  'Un paiement déplacé garde ses points si vous payez au plus tard à la nouvelle date.',
  'Un pagamento spostato conserva i punti se paghi entro la nuova data.',
  'Un pago aplazado conserva sus puntos si pagas como muy tarde en la nueva fecha.',
];

const isTable = (entry: Wording | Row[]): entry is Row[] => typeof entry[0] !== 'string';

export const tierInfoFor = (consumer: Consumer) => {
  const parts = String(instalmentCountOf(consumer));
  const say = (wording: Wording) =>
    inLanguage(wording, consumer.preferredLocale).replace('{parts}', parts);
  return SECTIONS.map(({ title, contents }) => ({
    title: say(title),
    contents: contents.map(entry =>
      isTable(entry)
        ? entry.map(([name, value]) => ({ description: say(name), value }))
        : say(entry),
    ),
  }));
};

/** For the screen on which a payment is moved. */
export const movedPaymentFor = ({ preferredLocale }: Consumer) => [
  `<p>${inLanguage(MOVED_PAYMENT, preferredLocale)}</p>`,
  [{ label: inLanguage(ON_TIME, preferredLocale), value: POINTS_PER_PAYMENT }],
];
