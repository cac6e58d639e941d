import { forgetCalls, recordedCalls } from '#/platform/measuring/calls.web';
import { analyticsTracker } from './facade';

const sent = () =>
  recordedCalls().map(({ service, operation, details }) => [service, operation, ...details]);

beforeEach(forgetCalls);

it('gives marketing an empty record where an event has no parameters, and tells nobody else of an app-only event', () => {
  analyticsTracker.trackEvent('login');
  analyticsTracker.fbTrackEvent('login');
  expect(sent()).toEqual([
    ['appAnalytics', 'logEvent', 'login', undefined],
    ['marketing', 'track', 'login', {}],
    ['appAnalytics', 'logEvent', 'login', undefined],
  ]);
});

it('tracks a screen everywhere, and the registration screens once more under their own names', () => {
  analyticsTracker.trackScreen('registerName');
  expect(sent()).toEqual([
    [
      'crashReporting',
      'addBreadcrumb',
      { category: 'navigation', message: 'Screen: registerName' },
    ],
    [
      'appAnalytics',
      'logScreenView',
      { screen_name: 'registerName', screen_class: 'registerName' },
    ],
    ['marketing', 'track', 'screenViewed_registerName', {}],
    ['appAnalytics', 'logEvent', 'screen_view_your_details', undefined],
  ]);
  forgetCalls();
  analyticsTracker.trackScreen('launch');
  expect(sent()).toHaveLength(3);
});

it('turns people properties into texts', () => {
  analyticsTracker.setPeopleProperties({ dobYear: 1990, registeredOnMobile: true, country: null });
  expect(sent().slice(1)).toEqual([
    ['appAnalytics', 'setUserProperty', 'dobYear', '1990'],
    ['appAnalytics', 'setUserProperty', 'registeredOnMobile', 'true'],
    ['appAnalytics', 'setUserProperty', 'country', ''],
  ]);
});
