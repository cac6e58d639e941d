import type { Screen } from '../support/screenTable';

export const screens: Screen[] = [
  {
    route: 'firstSixtyDaysQuestScreen',
    consumer: 'quest-au',
    see: ['Win up to $5k', 'Set up card', /Eligibility criteria/],
  },
  {
    route: 'firstSixtyDaysQuestScreen',
    consumer: 'quest-done',
    see: ['5 / 5 achievements', /^\d+h$/, 'Enter sweepstakes'],
  },
  {
    route: 'questSuccessScreen',
    consumer: 'quest-done',
    see: ["You're in the running to win up to $5k!"],
  },
];
