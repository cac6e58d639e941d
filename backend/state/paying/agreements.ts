import { type Store, stores } from '../../shop/stores';
import type { Consumer } from '../consumers';
import { dateFromNow } from '../dates';
import type { OrderPayment } from '../orders/ledger';
import { perConsumer } from '../perConsumer';
import { bankPayment, cardPayment, walletPayment } from './payWith';
import { walletOf } from './wallet';

interface Agreement {
  id: number;
  status: 'ACTIVE' | 'COMPLETED' | 'CANCELLED';
  store: Store;
  /** A date without a time of day. */
  since: string;
  payment?: OrderPayment;
}

export interface BillingAgreement extends Agreement {
  /** The first six digits of a card, where they are known. */
  bin?: string;
}

export interface PurchaseAgreement extends Agreement {
  cents: number;
  paid: number;
  items: { name: string; quantity: number; deposit: boolean }[];
}

const LANGUAGES = ['en', 'fr', 'it', 'es'];

/** Australia's cashless debit cards, which the service no longer takes. */
const CASHLESS_BIN = '438875';

/** The pre-order that the developer menu's sample link names. */
const SAMPLE_AGREEMENT_ID = 285;

const agreement = (
  consumer: Consumer,
  suffix: number,
  shop: string,
  daysAgo: number,
): Agreement => {
  const [card] = walletOf(consumer).cards;
  return {
    id: consumer.number * 100 + suffix,
    status: 'ACTIVE',
    store: stores.find(({ name }) => name === shop)!,
    since: dateFromNow(-daysAgo),
    payment: card && cardPayment(card),
  };
};

export const billingAgreementsOf = perConsumer((consumer): BillingAgreement[] => {
  if (!consumer.hasHistory) return [];
  const [account] = walletOf(consumer).bankAccounts;
  const cashless: BillingAgreement = {
    ...agreement(consumer, 5, 'Northside Grocer', 21),
    payment: cardPayment({ brand: 'VISA', truncatedNumber: '5210', expiry: dateFromNow(400) }),
    bin: CASHLESS_BIN,
  };
  return [
    agreement(consumer, 1, 'Glow Counter', 250),
    {
      ...agreement(consumer, 2, 'The Paper Boat', 180),
      payment: account ? bankPayment(account) : walletPayment(),
    },
    agreement(consumer, 3, 'Oak Street Barbers', 9),
    { ...agreement(consumer, 4, 'Little Acorns', 490), status: 'CANCELLED' },
    ...(consumer.countryCode === 'AU' ? [cashless] : []),
  ];
});

export const purchaseAgreementsOf = perConsumer((consumer): PurchaseAgreement[] => {
  if (!consumer.hasHistory && consumer.behaviour !== 'pre-orders-only') return [];
  const language = Math.max(LANGUAGES.indexOf(consumer.preferredLocale.slice(0, 2)), 0);
  const item = (quantity: number, ...names: string[]) => ({
    name: names[language],
    quantity,
    deposit: false,
  });
  const sofa = item(
    1,
    'Two-seat sofa',
    'Canapé deux places',
    'Divano a due posti',
    'Sofá de dos plazas',
  );
  const cushions = item(
    2,
    'Velvet cushion',
    'Coussin en velours',
    'Cuscino in velluto',
    'Cojín de terciopelo',
  );
  const games = item(
    1,
    'Games console',
    'Console de jeux',
    'Console per videogiochi',
    'Videoconsola',
  );
  const coat = item(1, 'Wool coat', 'Manteau en laine', 'Cappotto di lana', 'Abrigo de lana');
  return [
    {
      ...agreement(consumer, 51, 'Marlow Sofas', 6),
      ...(consumer.behaviour === 'link-samples' && { id: SAMPLE_AGREEMENT_ID }),
      cents: 86_800,
      paid: 8680,
      items: [{ ...sofa, deposit: true }, cushions],
    },
    {
      ...agreement(consumer, 52, 'Pixel Pantry', 17),
      payment: walletPayment(),
      cents: 44_999,
      paid: 0,
      items: [games],
    },
    {
      ...agreement(consumer, 53, 'Harbour Tailors', 140),
      status: 'COMPLETED',
      cents: 15_600,
      paid: 15_600,
      items: [coat],
    },
  ];
});
