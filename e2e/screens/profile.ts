import { openLoginSettings } from '../support/logIn';
import type { Screen } from '../support/screenTable';

export const screens: Screen[] = [
  { route: 'profile', consumer: 'jordan', see: ['Profile details', 'Log out'] },
  {
    route: 'profile',
    consumer: 'jordan',
    phone: { flagSet: 'older' },
    see: ['Jordan', 'Advertisement', 'Carbon offsetting'],
  },
  {
    route: 'communicationPreference',
    consumer: 'jordan',
    see: ['Marketing emails', 'Personalized ads'],
  },
  {
    route: 'privacySettings',
    consumer: 'emma',
    see: ['Analytics', 'Tracking technologies notice'],
  },
  { route: 'loginSettings', consumer: 'jordan', see: 'Log in using a PIN' },
  {
    route: 'manageLogin',
    consumer: 'aroha',
    // The settings load the sessions.
    via: async phone => {
      await openLoginSettings(phone);
      await phone.page.getByRole('button', { name: 'Manage Logins' }).click();
    },
    see: ['This phone', 'Laptop'],
  },
];
