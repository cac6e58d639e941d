import { randomUUID } from 'node:crypto';

import { CONSUMER_SEEDS } from './consumerSeeds';

type Region = 'OCEANIA' | 'NORTH_AMERICA' | 'EUROPE';

export interface Consumer {
  id: string;
  /** Counts consumers; the ids of what is theirs begin with it. */
  number: number;
  email: string;
  mobile: string;
  password: string;
  countryCode: string;
  region: Region;
  givenNames: string;
  otherGivenNames?: string;
  surname: string;
  dob: string;
  preferredLocale: string;
  profileConfirmed: boolean;
  /** Has bought before: there are orders, cards and favourites. */
  hasHistory: boolean;
  /** How setting up the service card goes. Who has bought before and isn't marked here has it in the wallet. */
  serviceCard?:
    | 'none'
    | 'on-another-phone'
    | 'fetch-fails'
    | 'creation-fails'
    | 'needs-scan'
    | 'declined'
    | 'too-many-codes'
    | 'wallet-data-fails';
  /** Has yet to join, is kept out, or gets no redemption. Who has bought before and isn't marked here has joined. */
  cashback?: 'new' | 'held-out' | 'refused';
  /** Hasn't joined the rewards, is kept out of them, is about to reach a tier, or is in the first sixty days. */
  loyalty?: 'not-joined' | 'held-out' | 'near-tier' | 'new-consumer' | 'new-member';
  /** How they stand with the membership card. Anybody else in its two countries may join. */
  membership?:
    | 'active'
    | 'approved'
    | 'overdue'
    | 'cancelling'
    | 'cancelled'
    | 'invited'
    | 'refused';
  /** How this account behaves at the log-in and after it, so that every branch of the app can be seen. */
  behaviour?:
    | 'two-factor'
    | 'two-factor-no-email'
    | 'declined'
    | 'reset-required'
    | 'locked'
    | 'short-token'
    | 'record-fails'
    | 'device-login-fails'
    | 'logout-fails'
    | 'never-answers'
    | 'reset-challenge'
    | 'late-payment'
    | 'on-time'
    | 'long-history'
    | 'orphan-refund'
    | 'one-orphan-refund'
    | 'hardship'
    | 'payment-arrangement'
    | 'deactivated'
    | 'pre-orders-only'
    | 'mobile-unverified'
    | 'bank-unlinked'
    | 'tindle-unused'
    | 'duplicate-card'
    | 'id-check-failed'
    | 'unknown-address'
    | 'link-samples'
    | 'consent-unavailable'
    | 'in-store-promotion';
}

export const SEED_PASSWORD = 'Sunny-Day-42';
export const RIGHT_CODE = '123456';

const REGIONS: Record<string, Region> = {
  AU: 'OCEANIA',
  NZ: 'OCEANIA',
  US: 'NORTH_AMERICA',
  CA: 'NORTH_AMERICA',
  GB: 'EUROPE',
  FR: 'EUROPE',
  IT: 'EUROPE',
  ES: 'EUROPE',
};

type Seed = Partial<Consumer> &
  Pick<Consumer, 'email' | 'mobile' | 'countryCode' | 'givenNames' | 'surname'>;

let lastSeed = 0;

const seeded = (seed: Seed): Consumer => ({
  id: `00000000-0000-4000-8000-${String(++lastSeed).padStart(12, '0')}`,
  number: lastSeed,
  password: SEED_PASSWORD,
  region: REGIONS[seed.countryCode],
  dob: '1990-04-12',
  preferredLocale: `en-${seed.countryCode}`,
  profileConfirmed: true,
  hasHistory: seed.profileConfirmed !== false,
  ...seed,
});

const seeds = () => {
  lastSeed = 0;
  return CONSUMER_SEEDS.map(seeded);
};

let consumers = seeds();

/** As they were at the start: a password that somebody has chosen since is never among them. */
const SEEDED = structuredClone(consumers);

export const seededIn = (country: string) =>
  SEEDED.filter(({ countryCode }) => countryCode === country);

export const resetConsumers = () => {
  consumers = seeds();
};

export const findByEmail = (email = '') =>
  consumers.find(consumer => consumer.email === email.trim().toLowerCase());

const DIALLING_CODES: Record<string, string> = {
  AU: '61',
  NZ: '64',
  US: '1',
  CA: '1',
  GB: '44',
  FR: '33',
  IT: '39',
  ES: '34',
};

const digits = (mobile = '') => mobile.replace(/\D/g, '').replace(/^0/, '');

/** As the app holds a number: the dialling code, then the rest without a zero before it. */
export const toInternational = ({ mobile, countryCode }: Consumer) => {
  const code = DIALLING_CODES[countryCode];
  const number = digits(mobile);
  return number.length > 10 && number.startsWith(code) ? number : code + number;
};

export const findByMobile = (mobile?: string, countryCode?: string) =>
  consumers.find(
    consumer =>
      [digits(consumer.mobile), toInternational(consumer)].includes(digits(mobile)) &&
      (!countryCode || consumer.countryCode === countryCode),
  );

export const isInRegion = ({ region }: Consumer, countryCode: string) =>
  region === REGIONS[countryCode];

export const findById = (id: string) => consumers.find(consumer => consumer.id === id);

export const findByNumber = (number: number) =>
  consumers.find(consumer => consumer.number === number);

export const addConsumer = (seed: Seed) => {
  const consumer = { ...seeded(seed), id: randomUUID() };
  consumers.push(consumer);
  return consumer;
};
