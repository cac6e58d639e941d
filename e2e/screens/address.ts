import type { Screen } from '../support/screenTable';

export const screens: Screen[] = [
  { route: 'addCardAddressSearch', consumer: 'jordan', see: 'Enter manually instead' },
  { route: 'addCardAddressManual', consumer: 'jordan', see: 'CALIFORNIA' },
];
