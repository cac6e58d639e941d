import type { Screen } from '../support/screenTable';

export const screens: Screen[] = [
  { route: 'onboarding', consumer: 'nobody', see: 'Pay it in 4.' },
  { route: 'launch/launchRoot', consumer: 'nobody', see: 'Shop now. Pay later.' },
  { route: 'launch/privacyPrompt', consumer: 'emma', see: ['Allow all', 'Customise'] },
];
