import type { Screen } from '../support/screenTable';

const message = {
  headline: 'Spring is here',
  bodyContent: '<p>Garden shops have new offers.</p>',
  ctaTitle: 'Have a look',
  ctaLink: 'https://lumora.example/en-US/inbox',
};

export const screens: Screen[] = [
  { route: 'inboxNotifications', consumer: 'jordan', see: 'Your next payment is due soon' },
  {
    route: 'messagingBottomSheet',
    consumer: 'jordan',
    params: { message },
    see: ['Garden shops have new offers.', 'Have a look'],
  },
];
