/*
 * Opens the shop directory twice, once with the older flags, which are told apart by 'Profile'
 * among the texts.
 */
import type { Screen } from '../support/screenTable';

const route = 'tabRoot/stores/storesNavigator/shopDirectory';

export const screens: Screen[] = [
  { route, consumer: 'jordan', see: ['All Categories', 'Women', 'Fern & Thread'] },
  {
    route,
    consumer: 'jordan',
    phone: { flagSet: 'older' },
    see: ['All Categories', 'Profile', 'Fern & Thread'],
  },
];
