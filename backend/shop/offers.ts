import type { Store } from './stores';
import { inLanguage, type Wording } from './wording';

const DAY = 86_400_000;
/** On the day when the back-end starts. */
const DAYS_LEFT = [1, 3, 6, 13, 20];
const DAYS_OF_AN_OFFER = 30;
const MINIMUM_PURCHASES = [null, 50, null, 100];

const HEADLINES: ((percent: number) => Wording)[] = [
  n => [
    `${n}% off everything`,
    `-${n} % sur tout`,
    `${n}% di sconto su tutto`,
    `${n} % de descuento en todo`,
  ],
  n => [
    `${n}% off new arrivals`,
    `-${n} % sur les nouveautés`,
    `${n}% di sconto sulle novità`,
    `${n} % de descuento en novedades`,
  ],
  n => [
    `${n}% off your first order`,
    `-${n} % sur votre première commande`,
    `${n}% di sconto sul primo ordine`,
    `${n} % de descuento en tu primer pedido`,
  ],
];

const TERMS: Wording = [
  'One use per customer. Gift cards and delivery are excluded. Cannot be combined with other offers.',
  'Une utilisation par client, hors cartes cadeaux et livraison. Non cumulable avec d’autres offres.',
  'Un utilizzo per cliente, escluse carte regalo e spedizione. Non cumulabile con altre offerte.',
  'Un uso por cliente, salvo tarjetas regalo y envío. No acumulable con otras ofertas.',
];

const SHOP_NOW: Wording = ['Shop now', 'J’en profite', 'Acquista ora', 'Comprar ahora'];

const today = () => Math.floor(Date.now() / DAY);
const STARTED_ON = today();

/** The last second of a day, so that an offer's end doesn't move between two calls. */
const endOfDay = (daysAhead: number) =>
  new Date((today() + daysAhead + 1) * DAY - 1000).toISOString();

/** An offer that has run out begins again. */
const daysLeftOf = ({ id }: Store) => {
  const atStart = DAYS_LEFT[(id + 3) % DAYS_LEFT.length];
  const daysPassed = (today() - STARTED_ON) % DAYS_OF_AN_OFFER;
  return (atStart - daysPassed + DAYS_OF_AN_OFFER) % DAYS_OF_AN_OFFER;
};

export const offerOf = (store: Store, locale: string) => {
  const { id, offer: percent, slug } = store;
  if (!percent) return undefined;
  const isInStore = Boolean(store.hasLocations);
  const isOnline = !store.inStoreOnly;
  return {
    percent,
    teaser: inLanguage(
      [`${percent}% off`, `-${percent} %`, `-${percent}%`, `-${percent} %`],
      locale,
    ),
    text: inLanguage(HEADLINES[id % HEADLINES.length](percent), locale),
    terms: inLanguage(TERMS, locale),
    callToAction: inLanguage(SHOP_NOW, locale),
    code: isOnline && id % 4 !== 3 ? `${slug.split('-')[0].toUpperCase()}${percent}` : null,
    minimumPurchase: MINIMUM_PURCHASES[id % MINIMUM_PURCHASES.length],
    startsAt: endOfDay(daysLeftOf(store) - DAYS_OF_AN_OFFER),
    endsAt: endOfDay(daysLeftOf(store)),
    isInStore,
    isOnline,
  };
};
