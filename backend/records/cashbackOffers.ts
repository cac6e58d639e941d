import type { Store } from '../shop/stores';
import { wordsOf } from '../shop/wording';

/** Amounts are in cents; 0 sets no limit. */
interface CashbackOffer {
  percent: number;
  minimumSpend: number;
  maximumSpend: number;
  maximumReward: number;
  /** How many purchases earn; without it, all do. */
  visits?: number;
  daysLeft: number;
  isMembershipExclusive: boolean;
}

const PLAIN = {
  minimumSpend: 2000,
  maximumSpend: 0,
  maximumReward: 1500,
  daysLeft: 30,
  isMembershipExclusive: false,
};

/** One of each kind, by the store's place in the list. */
const KINDS: Partial<CashbackOffer>[] = [
  {},
  { visits: 1, maximumSpend: 25_000, daysLeft: 12 },
  { visits: 3, maximumReward: 2500 },
  { minimumSpend: 0, daysLeft: 0 },
  { maximumReward: 5000, isMembershipExclusive: true },
];

const USUAL_PERCENT = 5;

/** Every store that has shops makes one. */
export const cashbackOfferOf = ({ id, offer }: Store): CashbackOffer => ({
  percent: offer ?? USUAL_PERCENT,
  ...PLAIN,
  ...KINDS[id % KINDS.length],
});

const wordsIn = wordsOf({
  reward: [
    '{percent}% back',
    'Récupérez {percent}\u00a0%',
    '{percent}% di rimborso',
    '{percent}\u00a0% de devolución',
  ],
  at: ['at', 'chez', 'da', 'en'],
  terms: [
    "Pay with your card in the store. Gift cards and returned purchases don't earn.",
    'Payez en magasin avec votre carte. Les cartes-cadeaux et les achats retournés ne comptent pas.',
    'Paga in negozio con la tua carta. Le carte regalo e gli acquisti resi non contano.',
    'Paga en la tienda con tu tarjeta. Las tarjetas regalo y las compras devueltas no cuentan.',
  ],
});

export const wordCashbackOffer = (store: Store, locale: string) => {
  const { reward, at, terms } = wordsIn(locale);
  const offerTitle = reward.replace('{percent}', String(cashbackOfferOf(store).percent));
  return { offerTitle, title: `${offerTitle} ${at} ${store.name}`, terms };
};
