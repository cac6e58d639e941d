import type { Screen } from '../support/screenTable';
import { pressInSheet, visitCardStore } from '../support/singleUseCard';

export const screens: Screen[] = [
  {
    route: 'ghostCardBrowser',
    consumer: 'ontime',
    hasWholeFeed: true,
    via: async phone => {
      await visitCardStore(phone);
      await pressInSheet(phone, 'I want more information');
    },
    see: ['Buy now. Pay later', '02 Confirm your purchase amount'],
    under: 'volt-corner.localhost',
  },
];
