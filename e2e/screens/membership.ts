import type { Screen } from '../support/screenTable';

export const screens: Screen[] = [
  {
    consumer: 'member',
    route: 'membershipManagement',
    see: [/renews .* for \$9\.99/, 'Invoice history', /issued by Sutton Bank/],
  },
  {
    consumer: 'member-nocard',
    route: 'membershipManagement',
    see: ['Tap and pay anywhere', 'Set up the card', /registered trademark/],
  },
];
