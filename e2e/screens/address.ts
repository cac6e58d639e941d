/*
 * Rows for address search and entry, which the runner opens directly by route as jordan; where see
 * is a list, each of its texts has to appear.
 */
import type { Screen } from '../support/screenTable';

export const screens: Screen[] = [
  { route: 'addCardAddressSearch', consumer: 'jordan', see: 'Enter manually instead' },
  { route: 'addCardAddressManual', consumer: 'jordan', see: 'CALIFORNIA' },
  {
    route: 'updateAddressV2',
    consumer: 'jordan',
    see: ["What's your new address?", 'Update address'],
  },
  {
    route: 'addDeliveryAddress',
    consumer: 'jordan',
    see: ['Delivery name', 'Enter manually instead'],
  },
  { route: 'addDeliveryAddressForm', consumer: 'jordan', see: ['Zip code', 'Save address'] },
];
