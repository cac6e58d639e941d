import type { Screen } from '../support/screenTable';

export const screens: Screen[] = [
  {
    route: 'tabRoot/myLumoraTab/myLumoraScreen',
    consumer: 'jordan',
    see: ['Hi Jordan', 'Pre-approved to spend', 'You have an overdue payment'],
  },
];
