import { randomUUID } from 'node:crypto';

export type Region = 'OCEANIA' | 'NORTH_AMERICA' | 'EUROPE';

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

/** Who has yet to pass the identity check. The surname chooses how it goes (./identities). */
const UNVERIFIED: [
  name: string,
  country: string,
  given: string,
  surname: string,
  behaviour?: Consumer['behaviour'],
][] = [
  ['check-au', 'AU', 'Ruby', 'Reject'],
  ['unlisted-au', 'AU', 'Lachlan', 'Unlisted'],
  ['papers-au', 'AU', 'Matilda', 'Papers'],
  ['failed-au', 'AU', 'Archie', 'Papers', 'id-check-failed'],
  ['check-nz', 'NZ', 'Tama', 'Reject'],
  ['policy1-nz', 'NZ', 'Mere', 'Parata'],
  ['address-nz', 'NZ', 'Nikau', 'Bennett', 'unknown-address'],
  ['failed-nz', 'NZ', 'Isla', 'Papers', 'id-check-failed'],
  ['check-gb', 'GB', 'Alfie', 'Reject'],
  ['retry-gb', 'GB', 'Poppy', 'Retry'],
  ['failed-gb', 'GB', 'Oscar', 'Blurry', 'id-check-failed'],
];

const MOBILE_STEMS: Record<string, string> = {
  AU: '04915701',
  NZ: '02155501',
  GB: '077009008',
  FR: '06123458',
};

const unverified = UNVERIFIED.map(
  ([name, countryCode, givenNames, surname, behaviour], index): Seed => ({
    email: `${name}@mail.test`,
    mobile: `${MOBILE_STEMS[countryCode]}${10 + index}`,
    countryCode,
    givenNames,
    surname,
    behaviour,
    hasHistory: false,
  }),
);

/** Who has the service card in no wallet yet. They pay on time, so there is something to spend once it is. */
const WITHOUT_CARD: [
  name: string,
  given: string,
  surname: string,
  Consumer['serviceCard'],
  country?: string,
][] = [
  ['nocard', 'Robin', 'Ellis', 'none'],
  ['nocard-au', 'Harriet', 'Doyle', 'none', 'AU'],
  ['nocard-gb', 'Freddie', 'Shaw', 'none', 'GB'],
  ['card-newphone', 'Nadia', 'Price', 'on-another-phone'],
  ['card-fails', 'Felix', 'Grant', 'fetch-fails'],
  ['card-unmade', 'Uma', 'Keller', 'creation-fails'],
  ['card-scan', 'Sasha', 'Young', 'needs-scan'],
  ['card-declined', 'Dana', 'Foster', 'declined'],
  ['card-codes', 'Cody', 'Barnes', 'too-many-codes'],
  ['card-wallet', 'Wren', 'Porter', 'wallet-data-fails'],
];

const withoutCard = WITHOUT_CARD.map(
  ([name, givenNames, surname, serviceCard, countryCode = 'US'], index): Seed => ({
    email: `${name}@mail.test`,
    mobile: `${MOBILE_STEMS[countryCode] ?? '62855501'}${50 + index}`,
    countryCode,
    givenNames,
    surname,
    serviceCard,
    behaviour: 'on-time',
  }),
);

/** Who has the card in the wallet. All but the last have nothing overdue, so that a till approves. */
const inStoreShoppers = [
  ['till', 'Quentin', 'Marsh', 'US', '4155550191', 'en-US'],
  ['till-au', 'Zoe', 'Whitlam', 'AU', '0491570191', 'en-AU'],
  ['till-gb', 'Imogen', 'Hart', 'GB', '07700900891', 'en-GB'],
  ['till-ca', 'Émile', 'Gagnon', 'CA', '5145550191', 'fr-CA'],
  ['till-late', 'Lena', 'Booth', 'US', '4155550192', 'en-US'],
].map(([name, givenNames, surname, countryCode, mobile, preferredLocale]): Seed => ({
  email: `${name}@mail.test`,
  mobile,
  countryCode,
  givenNames,
  surname,
  preferredLocale,
  behaviour: name === 'till-late' ? undefined : 'on-time',
}));

/** They have the card in the wallet too. */
const newToCashback: Seed[] = [
  {
    email: 'cashback@mail.test',
    mobile: '4155550221',
    countryCode: 'US',
    givenNames: 'Selma',
    surname: 'Ortiz',
    cashback: 'new',
  },
  {
    email: 'cashback-au@mail.test',
    mobile: '0491570221',
    countryCode: 'AU',
    givenNames: 'Bronte',
    surname: 'Mackay',
    cashback: 'new',
  },
  {
    email: 'cashback-none@mail.test',
    mobile: '4155550222',
    countryCode: 'US',
    givenNames: 'Hollis',
    surname: 'Crane',
    cashback: 'held-out',
  },
  {
    email: 'cashback-refused@mail.test',
    mobile: '4155550223',
    countryCode: 'US',
    givenNames: 'Rhea',
    surname: 'Donovan',
    cashback: 'refused',
  },
].map(seed => ({ ...seed, behaviour: 'on-time' }) as Seed);

/** Free to spend, with a promotion that comes off a purchase in a store. */
const promoted: Seed = {
  email: 'promo@mail.test',
  mobile: '4155550231',
  countryCode: 'US',
  givenNames: 'Paige',
  surname: 'Norton',
  behaviour: 'in-store-promotion',
};

/** How they stand with the rewards. All have bought before, and have the card in the wallet. */
const rewarded = (
  [
    ['rewards', 'Wendy', 'Marlowe', 'US', 'not-joined'],
    ['rewards-au', 'Callum', 'Reeve', 'AU', 'not-joined'],
    ['rewards-fr', 'Manon', 'Girard', 'FR', 'not-joined'],
    ['rewards-none', 'Otis', 'Kane', 'US', 'held-out'],
    ['rewards-tier', 'Mina', 'Sorensen', 'US', 'near-tier'],
    ['quest', 'Bea', 'Lindgren', 'US', 'new-consumer'],
    ['quest-au', 'Jarrah', 'Pike', 'AU', 'new-consumer'],
    ['quest-gb', 'Tilly', 'Ashdown', 'GB', 'new-member'],
  ] as const
).map(([name, givenNames, surname, countryCode, loyalty], index): Seed => ({
  email: `${name}@mail.test`,
  mobile: `${MOBILE_STEMS[countryCode] ?? '62855502'}${70 + index}`,
  countryCode,
  givenNames,
  surname,
  ...(countryCode === 'FR' && { preferredLocale: 'fr-FR' }),
  loyalty,
  ...(name === 'quest-au' && { serviceCard: 'none' }),
  behaviour: 'on-time',
}));

/** They pay on time, and all but the last have the service card in the wallet. */
const MEMBERS: [name: string, given: string, surname: string, Consumer['membership']][] = [
  ['member', 'Marisol', 'Vance', 'active'],
  ['member-au', 'Darcy', 'Nolan', 'active'],
  ['member-late', 'Theo', 'Marlowe', 'overdue'],
  ['member-leaving', 'Ines', 'Calloway', 'cancelling'],
  ['member-left', 'Ruben', 'Ashby', 'cancelled'],
  ['member-left-au', 'Kirra', 'Holt', 'cancelled'],
  ['member-approved', 'Lila', 'Penrose', 'approved'],
  ['member-invited', 'Caleb', 'Winslow', 'invited'],
  ['member-refused', 'Greta', 'Sorensen', 'refused'],
  ['member-nocard', 'Otis', 'Fairbanks', 'active'],
];

const members = MEMBERS.map(([name, givenNames, surname, membership], index): Seed => {
  const isAustralian = name.endsWith('-au');
  return {
    email: `${name}@mail.test`,
    mobile: `${isAustralian ? '04915703' : '41555503'}${10 + index}`,
    countryCode: isAustralian ? 'AU' : 'US',
    givenNames,
    surname,
    membership,
    behaviour: 'on-time',
    ...(name === 'member-nocard' && { serviceCard: 'none' }),
  };
});

const seeds = (): Consumer[] => {
  lastSeed = 0;
  const people: Seed[] = [
    {
      email: 'olivia@mail.test',
      mobile: '0412345678',
      countryCode: 'AU',
      givenNames: 'Olivia',
      surname: 'Harris',
    },
    {
      email: 'aroha@mail.test',
      mobile: '0211234567',
      countryCode: 'NZ',
      givenNames: 'Aroha',
      surname: 'Walker',
    },
    {
      email: 'jordan@mail.test',
      mobile: '4155550132',
      countryCode: 'US',
      givenNames: 'Jordan',
      surname: 'Lee',
    },
    {
      email: 'margot@mail.test',
      mobile: '5145550148',
      countryCode: 'CA',
      givenNames: 'Margot',
      surname: 'Tremblay',
      preferredLocale: 'fr-CA',
    },
    {
      email: 'emma@mail.test',
      mobile: '07700900123',
      countryCode: 'GB',
      givenNames: 'Emma',
      surname: 'Wright',
    },
    {
      email: 'camille@mail.test',
      mobile: '0612345678',
      countryCode: 'FR',
      givenNames: 'Camille',
      surname: 'Laurent',
      preferredLocale: 'fr-FR',
    },
    {
      email: 'giulia@mail.test',
      mobile: '3123456789',
      countryCode: 'IT',
      givenNames: 'Giulia',
      surname: 'Rinaldi',
      preferredLocale: 'it-IT',
    },
    {
      email: 'lucia@mail.test',
      mobile: '612345678',
      countryCode: 'ES',
      givenNames: 'Lucía',
      surname: 'Navarro',
      preferredLocale: 'es-ES',
    },
    {
      email: 'code@mail.test',
      mobile: '4155550101',
      countryCode: 'US',
      givenNames: 'Casey',
      surname: 'Code',
      behaviour: 'two-factor',
    },
    {
      email: 'sms-only@mail.test',
      mobile: '4155550102',
      countryCode: 'US',
      givenNames: 'Sam',
      surname: 'Smith',
      behaviour: 'two-factor-no-email',
    },
    {
      email: 'declined@mail.test',
      mobile: '4155550103',
      countryCode: 'US',
      givenNames: 'Drew',
      surname: 'Dean',
      behaviour: 'declined',
    },
    {
      email: 'reset@mail.test',
      mobile: '4155550104',
      countryCode: 'US',
      givenNames: 'Riley',
      surname: 'Reed',
      behaviour: 'reset-required',
    },
    {
      email: 'locked@mail.test',
      mobile: '4155550105',
      countryCode: 'US',
      givenNames: 'Logan',
      surname: 'Lock',
      behaviour: 'locked',
    },
    {
      email: 'short@mail.test',
      mobile: '4155550106',
      countryCode: 'US',
      givenNames: 'Shae',
      surname: 'Short',
      behaviour: 'short-token',
    },
    {
      email: 'broken@mail.test',
      mobile: '4155550107',
      countryCode: 'US',
      givenNames: 'Blake',
      surname: 'Brown',
      behaviour: 'record-fails',
    },
    {
      email: 'forgotten@mail.test',
      mobile: '4155550108',
      countryCode: 'US',
      givenNames: 'Frankie',
      surname: 'Ford',
      behaviour: 'device-login-fails',
    },
    {
      email: 'stuck@mail.test',
      mobile: '4155550109',
      countryCode: 'US',
      givenNames: 'Stevie',
      surname: 'Stone',
      behaviour: 'logout-fails',
    },
    {
      email: 'silent@mail.test',
      mobile: '4155550110',
      countryCode: 'US',
      givenNames: 'Sidney',
      surname: 'Silva',
      behaviour: 'never-answers',
    },
    {
      email: 'challenge@mail.test',
      mobile: '4155550111',
      countryCode: 'US',
      givenNames: 'Charlie',
      surname: 'Chan',
      behaviour: 'reset-challenge',
    },
    {
      email: 'new@mail.test',
      mobile: '4155550112',
      countryCode: 'US',
      givenNames: 'Noa',
      surname: 'Newman',
      profileConfirmed: false,
    },
    {
      email: 'late@mail.test',
      mobile: '4155550113',
      countryCode: 'US',
      givenNames: 'Lane',
      surname: 'Lawson',
      behaviour: 'late-payment',
    },
    {
      email: 'refund@mail.test',
      mobile: '4155550114',
      countryCode: 'US',
      givenNames: 'Remy',
      surname: 'Ross',
      behaviour: 'orphan-refund',
    },
    {
      email: 'hardship@mail.test',
      mobile: '4155550115',
      countryCode: 'US',
      givenNames: 'Harper',
      surname: 'Hale',
      behaviour: 'hardship',
    },
    {
      email: 'consent@mail.test',
      mobile: '4155550116',
      countryCode: 'US',
      givenNames: 'Connor',
      surname: 'Cole',
      behaviour: 'consent-unavailable',
    },
    {
      email: 'ontime@mail.test',
      mobile: '4155550141',
      countryCode: 'US',
      givenNames: 'Taylor',
      surname: 'Quinn',
      behaviour: 'on-time',
    },
    {
      email: 'first@mail.test',
      mobile: '4155550142',
      countryCode: 'US',
      givenNames: 'Avery',
      surname: 'Brooks',
      hasHistory: false,
    },
    {
      email: 'many@mail.test',
      mobile: '4155550143',
      countryCode: 'US',
      givenNames: 'Morgan',
      surname: 'Vega',
      behaviour: 'long-history',
    },
    {
      email: 'remboursement@mail.test',
      mobile: '0612345601',
      countryCode: 'FR',
      givenNames: 'Élise',
      surname: 'Moreau',
      preferredLocale: 'fr-FR',
      behaviour: 'one-orphan-refund',
    },
    {
      email: 'relink@mail.test',
      mobile: '4155550161',
      countryCode: 'US',
      givenNames: 'Reese',
      surname: 'Lindqvist',
      behaviour: 'bank-unlinked',
    },
    {
      email: 'tindle@mail.test',
      mobile: '4155550171',
      countryCode: 'US',
      givenNames: 'Tess',
      surname: 'Okafor',
      behaviour: 'tindle-unused',
    },
    {
      email: 'arrangement@mail.test',
      mobile: '4155550181',
      countryCode: 'US',
      givenNames: 'Ari',
      surname: 'Delgado',
      behaviour: 'payment-arrangement',
    },
    {
      email: 'twice@mail.test',
      mobile: '4155550193',
      countryCode: 'US',
      givenNames: 'Toby',
      surname: 'Marsh',
      behaviour: 'duplicate-card',
    },
    {
      email: 'paused@mail.test',
      mobile: '4155550197',
      countryCode: 'US',
      givenNames: 'Pia',
      surname: 'Novak',
      hasHistory: false,
      behaviour: 'deactivated',
    },
    {
      email: 'preorder@mail.test',
      mobile: '4155550186',
      countryCode: 'US',
      givenNames: 'Parker',
      surname: 'Ellis',
      hasHistory: false,
      behaviour: 'pre-orders-only',
    },
    {
      email: 'unproven@mail.test',
      mobile: '4155550187',
      countryCode: 'US',
      givenNames: 'Uma',
      surname: 'Sandoval',
      hasHistory: false,
      behaviour: 'mobile-unverified',
    },
    {
      email: 'upgrade@mail.test',
      mobile: '4155550176',
      countryCode: 'US',
      givenNames: 'Priya',
      surname: 'Patel',
      hasHistory: false,
    },
  ];
  const sandbox: Seed = {
    email: 'sandbox@mail.test',
    mobile: '4155550285',
    countryCode: 'US',
    givenNames: 'Sandy',
    surname: 'Boxall',
    behaviour: 'link-samples',
  };
  return [
    ...people,
    ...unverified,
    ...withoutCard,
    ...inStoreShoppers,
    sandbox,
    ...newToCashback,
    promoted,
    ...rewarded,
    ...members,
  ].map(seeded);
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
