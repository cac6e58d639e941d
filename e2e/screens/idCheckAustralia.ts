/*
 * Rows for the Australian identity check and its help sheets, all opened by route as olivia.
 */
import type { Screen } from '../support/screenTable';

/**
 * The last row gives two birth dates that differ, and both have to be written out: read day first,
 * 05/03/1990 is '05 March 1990' and 03/05/1990 is '03 May 1990'.
 */
export const screens: Screen[] = [
  { route: 'auIdCheck', consumer: 'olivia', see: 'Congratulations!' },
  { route: 'licenceHelpModal', consumer: 'olivia', see: ['New South Wales', 'Card number'] },
  { route: 'licenceHelpModal', consumer: 'olivia', params: { stateCode: 'NZ' }, see: 'Version' },
  { route: 'medicareHelpModal', consumer: 'olivia', see: 'Reference number' },
  { route: 'countrySearch', consumer: 'olivia', see: ['Search Country', 'Australia'] },
  { route: 'idCheckSkipBottomSheet', consumer: 'olivia', see: 'Yes, I want to skip' },
  { route: 'idCheckVerifyAccountWebView', consumer: 'olivia', see: 'Close' },
  {
    route: 'controlledChangeBottomSheet',
    consumer: 'olivia',
    params: {
      isPassport: false,
      fullName: 'Olivia Mae Hart',
      dob: '05/03/1990',
      fullNameFromProfile: 'Olivia Hart',
      dobFromProfile: '03/05/1990',
    },
    see: ['05 March 1990', '03 May 1990', 'Verify using drivers licence details'],
  },
];
