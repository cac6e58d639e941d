import type { Screen } from '../support/screenTable';

const french = { country: 'FR', small: true } as const;

const hub = { route: 'tabRoot/loyalty' };
const joining = { route: 'loyaltyOptInBottomSheet' };

export const screens: Screen[] = [
  { ...hub, consumer: 'jordan', see: ['150 points', 'Active offers', 'My Challenges'] },
  {
    ...hub,
    consumer: 'jordan',
    phone: { flagSet: 'older' },
    see: ['150 points', 'Featured offers', 'Your offers'],
  },
  { ...hub, consumer: 'late', see: ['Late payments made', '3 / 3'] },
  { ...hub, consumer: 'rewards', see: ['0 points', 'Join Nuvra Rewards'] },
  { ...hub, consumer: 'rewards-fr', phone: french, see: 'Rejoindre Nuvra Rewards' },
  { ...hub, consumer: 'nobody', phone: { guest: true }, see: 'Join Nuvra Rewards for FREE' },
  { ...joining, consumer: 'rewards', see: ['Join for free', 'Member offers'] },
  { ...joining, consumer: 'rewards-fr', phone: french, see: 'Rejoindre gratuitement' },
  { route: 'loyaltyInfoBottomSheet', consumer: 'jordan', see: ['Earning points', 'Tiers'] },
  {
    route: 'loyaltyInfoBottomSheet',
    consumer: 'jordan',
    failing: /GET .*\/tier-info/,
    see: ['Something went wrong. Please try again.', 'Try again'],
  },
  { route: 'loyaltyHubTutorialScreen', consumer: 'jordan', see: ['50 points', 'Next'] },
  { route: 'loyaltyHubTutorialScreen', consumer: 'rewards-fr', phone: french, see: 'Suivant' },
];
