/*
 * Rows for aligning payments with a pay day, from the drawer to the result, the error and turning
 * it off.
 */
import type { Screen } from '../support/screenTable';

/**
 * The same day is shown in two ways: the confirm row awaits 'Thu,' with a date, the done row
 * 'Thursday.'.
 */
const params = { day: 'THURSDAY' };

export const screens: Screen[] = [
  { route: 'alignPayDayDrawer', consumer: 'jordan', see: ['Nuvra Rewards', 'Try it now'] },
  { route: 'alignPayDayPicker', consumer: 'jordan', params, see: ['Monday', 'Friday'] },
  { route: 'alignPayDayConfirm', consumer: 'jordan', params, see: ['Today', /Thu, \w+ \d\d/] },
  { route: 'alignPayDayDone', consumer: 'jordan', params, see: ['All done!', 'Thursday.'] },
  { route: 'alignPayDayError', consumer: 'jordan', see: 'Uh oh!' },
  { route: 'alignPayDayDeleteDrawer', consumer: 'jordan', see: 'Turn off' },
];
