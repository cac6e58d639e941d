import type { Consumer } from './consumers';

type Row = [
  name: string,
  person: string,
  countryCode: string,
  mobile: string,
  rest?: Partial<Consumer>,
];

const all = (shared: Partial<Consumer>, rows: Row[]) =>
  rows.map(([name, person, country, mobile, rest]): Row => [
    name,
    person,
    country,
    mobile,
    { ...shared, ...rest },
  ]);

const ROWS: Row[] = [
  ['olivia', 'Olivia Harris', 'AU', '0412345678'],
  ['aroha', 'Aroha Walker', 'NZ', '0211234567'],
  ['jordan', 'Jordan Lee', 'US', '4155550132'],
  ['margot', 'Margot Tremblay', 'CA', '5145550148', { preferredLocale: 'fr-CA' }],
  ['emma', 'Emma Wright', 'GB', '07700900123'],
  ['camille', 'Camille Laurent', 'FR', '0612345678'],
  ['giulia', 'Giulia Rinaldi', 'IT', '3123456789'],
  ['lucia', 'Lucía Navarro', 'ES', '612345678'],
  // How the log-in and the account itself go.
  ['code', 'Casey Code', 'US', '4155550101', { behaviour: 'two-factor' }],
  ['sms-only', 'Sam Smith', 'US', '4155550102', { behaviour: 'two-factor-no-email' }],
  ['declined', 'Drew Dean', 'US', '4155550103', { behaviour: 'declined' }],
  ['reset', 'Riley Reed', 'US', '4155550104', { behaviour: 'reset-required' }],
  ['locked', 'Logan Lock', 'US', '4155550105', { behaviour: 'locked' }],
  ['short', 'Shae Short', 'US', '4155550106', { behaviour: 'short-token' }],
  ['broken', 'Blake Brown', 'US', '4155550107', { behaviour: 'record-fails' }],
  ['forgotten', 'Frankie Ford', 'US', '4155550108', { behaviour: 'device-login-fails' }],
  ['stuck', 'Stevie Stone', 'US', '4155550109', { behaviour: 'logout-fails' }],
  ['silent', 'Sidney Silva', 'US', '4155550110', { behaviour: 'never-answers' }],
  ['challenge', 'Charlie Chan', 'US', '4155550111', { behaviour: 'reset-challenge' }],
  ['new', 'Noa Newman', 'US', '4155550112', { profileConfirmed: false }],
  ['late', 'Lane Lawson', 'US', '4155550113', { behaviour: 'late-payment' }],
  ['refund', 'Remy Ross', 'US', '4155550114', { behaviour: 'orphan-refund' }],
  ['hardship', 'Harper Hale', 'US', '4155550115', { behaviour: 'hardship' }],
  ['consent', 'Connor Cole', 'US', '4155550116', { behaviour: 'consent-unavailable' }],
  ['ontime', 'Taylor Quinn', 'US', '4155550141', { behaviour: 'on-time' }],
  ['first', 'Avery Brooks', 'US', '4155550142', { hasHistory: false }],
  ['many', 'Morgan Vega', 'US', '4155550143', { behaviour: 'long-history' }],
  ['remboursement', 'Élise Moreau', 'FR', '0612345601', { behaviour: 'one-orphan-refund' }],
  ['relink', 'Reese Lindqvist', 'US', '4155550161', { behaviour: 'bank-unlinked' }],
  ['tindle', 'Tess Okafor', 'US', '4155550171', { behaviour: 'tindle-unused' }],
  ['arrangement', 'Ari Delgado', 'US', '4155550181', { behaviour: 'payment-arrangement' }],
  ['twice', 'Toby Marsh', 'US', '4155550193', { behaviour: 'duplicate-card' }],
  ['paused', 'Pia Novak', 'US', '4155550197', { hasHistory: false, behaviour: 'deactivated' }],
  [
    'preorder',
    'Parker Ellis',
    'US',
    '4155550186',
    { hasHistory: false, behaviour: 'pre-orders-only' },
  ],
  [
    'unproven',
    'Uma Sandoval',
    'US',
    '4155550187',
    { hasHistory: false, behaviour: 'mobile-unverified' },
  ],
  ['upgrade', 'Priya Patel', 'US', '4155550176', { hasHistory: false }],
  // Who has yet to pass the identity check. The surname chooses how it goes (./account/identities).
  ...all({ hasHistory: false }, [
    ['check-au', 'Ruby Reject', 'AU', '0491570110'],
    ['unlisted-au', 'Lachlan Unlisted', 'AU', '0491570111'],
    ['papers-au', 'Matilda Papers', 'AU', '0491570112'],
    ['failed-au', 'Archie Papers', 'AU', '0491570113', { behaviour: 'id-check-failed' }],
    ['check-nz', 'Tama Reject', 'NZ', '0215550114'],
    ['policy1-nz', 'Mere Parata', 'NZ', '0215550115'],
    ['address-nz', 'Nikau Bennett', 'NZ', '0215550116', { behaviour: 'unknown-address' }],
    ['failed-nz', 'Isla Papers', 'NZ', '0215550117', { behaviour: 'id-check-failed' }],
    ['check-gb', 'Alfie Reject', 'GB', '07700900818'],
    ['retry-gb', 'Poppy Retry', 'GB', '07700900819'],
    ['failed-gb', 'Oscar Blurry', 'GB', '07700900820', { behaviour: 'id-check-failed' }],
  ]),
  // The service card isn't in the phone's wallet yet. They pay on time, so there is something to spend once it is.
  ...all({ behaviour: 'on-time' }, [
    ['nocard', 'Robin Ellis', 'US', '6285550150', { serviceCard: 'none' }],
    ['nocard-au', 'Harriet Doyle', 'AU', '0491570151', { serviceCard: 'none' }],
    ['nocard-gb', 'Freddie Shaw', 'GB', '07700900852', { serviceCard: 'none' }],
    ['card-newphone', 'Nadia Price', 'US', '6285550153', { serviceCard: 'on-another-phone' }],
    ['card-fails', 'Felix Grant', 'US', '6285550154', { serviceCard: 'fetch-fails' }],
    ['card-unmade', 'Uma Keller', 'US', '6285550155', { serviceCard: 'creation-fails' }],
    ['card-scan', 'Sasha Young', 'US', '6285550156', { serviceCard: 'needs-scan' }],
    ['card-declined', 'Dana Foster', 'US', '6285550157', { serviceCard: 'declined' }],
    ['card-codes', 'Cody Barnes', 'US', '6285550158', { serviceCard: 'too-many-codes' }],
    ['card-wallet', 'Wren Porter', 'US', '6285550159', { serviceCard: 'wallet-data-fails' }],
  ]),
  // Who has the card in the wallet. All but `till-late` have nothing overdue, so that a till approves.
  ['till', 'Quentin Marsh', 'US', '4155550191', { behaviour: 'on-time' }],
  ['till-au', 'Zoe Whitlam', 'AU', '0491570191', { behaviour: 'on-time' }],
  ['till-gb', 'Imogen Hart', 'GB', '07700900891', { behaviour: 'on-time' }],
  [
    'till-ca',
    'Émile Gagnon',
    'CA',
    '5145550191',
    { preferredLocale: 'fr-CA', behaviour: 'on-time' },
  ],
  ['till-late', 'Lena Booth', 'US', '4155550192'],
  ['sandbox', 'Sandy Boxall', 'US', '4155550285', { behaviour: 'link-samples' }],
  // How they stand with the in-store offers. They have the card in the wallet too.
  ...all({ behaviour: 'on-time' }, [
    ['cashback', 'Selma Ortiz', 'US', '4155550221', { cashback: 'new' }],
    ['cashback-au', 'Bronte Mackay', 'AU', '0491570221', { cashback: 'new' }],
    ['cashback-none', 'Hollis Crane', 'US', '4155550222', { cashback: 'held-out' }],
    ['cashback-refused', 'Rhea Donovan', 'US', '4155550223', { cashback: 'refused' }],
  ]),
  // Free to spend, with a promotion that comes off a purchase in a store.
  ['promo', 'Paige Norton', 'US', '4155550231', { behaviour: 'in-store-promotion' }],
  // How they stand with the rewards. All have bought before.
  ...all({ behaviour: 'on-time' }, [
    ['rewards', 'Wendy Marlowe', 'US', '6285550270', { loyalty: 'not-joined' }],
    ['rewards-au', 'Callum Reeve', 'AU', '0491570171', { loyalty: 'not-joined' }],
    ['rewards-fr', 'Manon Girard', 'FR', '0612345872', { loyalty: 'not-joined' }],
    ['rewards-none', 'Otis Kane', 'US', '6285550273', { loyalty: 'held-out' }],
    ['rewards-tier', 'Mina Sorensen', 'US', '6285550274', { loyalty: 'near-tier' }],
    ['quest', 'Bea Lindgren', 'US', '6285550275', { loyalty: 'new-consumer' }],
    [
      'quest-au',
      'Jarrah Pike',
      'AU',
      '0491570176',
      { loyalty: 'new-consumer', serviceCard: 'none' },
    ],
    ['quest-done', 'Tilly Ashdown', 'US', '6285550277', { loyalty: 'new-member' }],
  ]),
  // How they stand with the membership. They pay on time, and all but the last have the card in the wallet.
  ...all({ behaviour: 'on-time' }, [
    ['member', 'Marisol Vance', 'US', '4155550310', { membership: 'active' }],
    ['member-au', 'Darcy Nolan', 'AU', '0491570311', { membership: 'active' }],
    ['member-late', 'Theo Marlowe', 'US', '4155550312', { membership: 'overdue' }],
    ['member-leaving', 'Ines Calloway', 'US', '4155550313', { membership: 'cancelling' }],
    ['member-left', 'Ruben Ashby', 'US', '4155550314', { membership: 'cancelled' }],
    ['member-left-au', 'Kirra Holt', 'AU', '0491570315', { membership: 'cancelled' }],
    ['member-approved', 'Lila Penrose', 'US', '4155550316', { membership: 'approved' }],
    ['member-invited', 'Caleb Winslow', 'US', '4155550317', { membership: 'invited' }],
    ['member-refused', 'Greta Sorensen', 'US', '4155550318', { membership: 'refused' }],
    [
      'member-nocard',
      'Otis Fairbanks',
      'US',
      '4155550319',
      { membership: 'active', serviceCard: 'none' },
    ],
  ]),
];

const LANGUAGES: Partial<Record<string, string>> = { FR: 'fr-FR', IT: 'it-IT', ES: 'es-ES' };

/** In the order of their numbers: add new ones at the end. */
export const CONSUMER_SEEDS = ROWS.map(([name, person, countryCode, mobile, rest]) => {
  const [givenNames, surname] = person.split(' ');
  return {
    email: `${name}@mail.test`,
    givenNames,
    surname,
    countryCode,
    mobile,
    preferredLocale: LANGUAGES[countryCode] ?? `en-${countryCode}`,
    ...rest,
  };
});
