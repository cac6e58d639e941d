/*
 * Runs the real analyticsRoot, mostly together with the request sagas, and checks what reaches the
 * measuring services. Each test dispatches actions to a store from start and then reads the
 * recorded service calls through told, or waits for a resulting action. The recorded calls and the
 * device storage outlive a single store, so both are emptied before each test. The back-end is
 * faked where a test sends requests.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';

import { analyticsActions, logCardAmplitudeEvent } from '#/core/analytics/actions';
import { untilProfileStands } from '#/core/analytics/untilProfileStands';
import { GUEST_EMAIL } from '#/core/constants/login';
import { setFlags } from '#/core/featureFlags/actions';
import { navigateToRouteRoutine } from '#/core/navigation/actions';
import { setConsumerId } from '#/core/requests/context';
import requestRoot from '#/core/requests/sagas';
import { FETCH_CONSUMER_SUCCESS } from '#/features/account/consumer/actions';
import { USER_EMAIL_SET } from '#/features/comingIn/auth/actions';
import { forgetCalls, recordedCalls } from '#/platform/measuring/calls.web';
import { helpDesk } from '#/platform/services/helpDesk';
import { type Answer, fakeBackEnd, refuse } from '#/test/fakeBackEnd';
import { startSagas } from '#/test/sagaStore';
import { analyticsRoot } from './sagas';

const on = { enabled: true };
const JANE = {
  id: 'jane-1',
  email: 'jane@mail.test',
  countryCode: 'AU',
  profile: { name: { givenNames: 'Jane', surname: 'Reed' }, dob: '1990-12-31' },
};

/**
 * The flags are set before the consumer arrives, so anything reacting to the consumer already sees
 * them. The consumer's fields are merged one level deep: passing profile: {} replaces Jane's whole
 * profile, name and birth date included.
 */
const start = ({ consumer = {}, flags = {} } = {}) => {
  const store = startSagas(requestRoot, analyticsRoot);
  store.dispatch(setFlags(flags));
  store.dispatch({ type: FETCH_CONSUMER_SUCCESS, data: { ...JANE, ...consumer } });
  return store;
};

/**
 * Gives the arguments of each recorded call of one operation, in the order they were made.
 */
const told = (service: string, operation = 'logEvent') =>
  recordedCalls(service)
    .filter(call => call.operation === operation)
    .map(({ details }) => details);

beforeEach(async () => {
  forgetCalls();
  await AsyncStorage.clear();
});

afterEach(() => jest.restoreAllMocks());

describe('screens', () => {
  const open = (route: string, params = {}, flags = {}) => {
    const store = start({ flags: { 'screen-analytics-logging': on, ...flags } });
    store.dispatch(navigateToRouteRoutine.trigger({ route, params }));
    // The app's own screen view is expected for every route, even where the product event is left
    // out. Exactly one is allowed, so a test that opens several routes must forget the calls in
    // between.
    expect(told('appAnalytics', 'logScreenView')).toHaveLength(1);
    return told('productAnalytics');
  };

  it.each([
    ['ordersManagement', 'Viewed Orders Management - V2', 'Orders Management'],
    ['customPaymentBottomSheet', 'Viewed Custom Amount', 'Custom Payment'],
    ['tabRoot', 'Viewed Root Tab', 'Root Tab'],
  ])('%s is "%s"', (routeName, event, screenName) => {
    expect(open(routeName, { logParams: { from: 'mail' } })).toEqual([
      [event, { screenName, routeName, logParams: { from: 'mail' } }],
    ]);
  });

  it('tells with the registration which kind the consumer sees', () => {
    // The route brings its own value for registrationRedesignEnabled to show that the flag's value
    // replaces it, while step, which no flag touches, is kept. The agreement flag isn't set and so
    // reads false.
    const logParams = { step: 1, registrationRedesignEnabled: 'from the route' };
    const [[, properties]] = open('register', { logParams }, { 'registration-redesign-v1': on });
    expect(properties).toMatchObject({
      logParams: { step: 1, registrationRedesignEnabled: true, creditCheckAgreementEnabled: false },
    });
  });

  // Each case closes a different gate: the route's own parameter, the logging flag without
  // enabled, and a route that has no screen name.
  it('are left out where nobody counts them', () => {
    expect(open('tabRoot', { bypassEventLog: true })).toEqual([]);
    forgetCalls();
    expect(open('tabRoot', {}, { 'screen-analytics-logging': {} })).toEqual([]);
    forgetCalls();
    expect(open('noSuchRoute')).toEqual([]);
  });
});

describe('conversions', () => {
  // Sends one action and waits for the outcome named. The answer applies to requests matching
  // 'num=1', and pings counts every request the fake back-end received, so 0 proves that nothing
  // was sent.
  const run = async (type: string, outcome: string, countryCode: string, answer: Answer = {}) => {
    const server = fakeBackEnd({ 'num=1': answer });
    const store = start({ consumer: { countryCode } });
    store.dispatch({ type });
    const { type: _type, ...fields } = await store.seen(outcome);
    return { fields, pings: server.calls.length, events: told('appAnalytics') };
  };
  const {
    POST_AUTH_USER_LOGIN_ANALYTICS: LOGIN,
    USER_LOGIN_SUCCESS,
    USER_LOGIN_FAILURE,
    PRELOAD_USER_REGISTRATION_ANALYTICS: REGISTRATION,
    RECORD_USER_REGISTRATION_ANALYTICS_SUCCESS: REGISTERED,
    RECORD_USER_REGISTRATION_ANALYTICS_FAILURE: REGISTRATION_FAILED,
  } = analyticsActions;

  it('go to the ad platform where the country has a tag', async () => {
    expect(await run(LOGIN, USER_LOGIN_SUCCESS, 'NZ')).toEqual({
      fields: { floodlightCountryCode: 'nzcl00' },
      pings: 1,
      events: [['gtag_login_success', undefined]],
    });
    // Without a tag for the country a login ends in failure but a registration in success, both
    // without a request. The social event is still sent for the registration.
    expect(await run(LOGIN, USER_LOGIN_FAILURE, 'US')).toMatchObject({
      fields: { errorMessage: 'floodlight failed' },
      pings: 0,
    });
    expect(await run(REGISTRATION, REGISTERED, 'US')).toMatchObject({ fields: {}, pings: 0 });
    expect(told('socialEvents')).toEqual([['fb_mobile_complete_registration']]);
  });

  it('are counted when they fail', async () => {
    // The text 'down' comes back both in the error message and at the end of the metric's name, as
    // in 'floodlight_app_login_down'.
    const down = refuse(500, 'down');
    expect(await run(LOGIN, USER_LOGIN_FAILURE, 'AU', down)).toMatchObject({
      fields: { errorMessage: 'POST AUTH FLOODLIGHT FAILED down' },
      events: [['metric_launch_saga', { metric: 'floodlight_app_login_down' }]],
    });
    // The metric of the failed login would otherwise still be in the list, and the comparison of
    // events expects a single entry.
    forgetCalls();
    expect(await run(REGISTRATION, REGISTRATION_FAILED, 'AU', down)).toMatchObject({
      fields: { errorMessage: 'FLOODLIGHT PRELOAD FAILED down' },
      events: [['metric_launch_saga', { metric: 'floodlight_app_install_down' }]],
    });
  });
});

describe('the profile', () => {
  const setUp = (consumer = {}, flags = {}) => {
    const store = start({ consumer, flags });
    // onRegister is what the profile later shows as registeredOnMobile.
    store.dispatch({ type: analyticsActions.PRELOAD_PROFILE_ANALYTICS, onRegister: true });
    return store;
  };

  it('is given to every service', async () => {
    // Fields beside enabled matter here: beacons is expected again in the options with which
    // location tracking starts.
    const store = setUp({}, { 'radar-integration': { ...on, beacons: true } });
    const { profile } = await store.seen(analyticsActions.PROFILE_ANALYTICS_SUCCESS);
    expect(profile).toMatchObject({ dobYear: '1990', countryCode: 'AU', registeredOnMobile: true });
    expect(store.getState().analytics.profileAnalyticsSuccess).toBe(true);
    expect(told('productAnalytics', 'setUserId')).toEqual([['jane-1']]);
    expect(told('marketing', 'setEmail')).toEqual([['jane@mail.test']]);
    expect(told('locationTracking', 'start')).toMatchObject([[{ beacons: true, sync: 'all' }]]);
    expect(told('crashReporting', 'setTag')).toContainEqual(['isGuest', 'false']);
  });

  it("keeps a guest's address from marketing", async () => {
    const store = setUp({ email: GUEST_EMAIL });
    await store.seen(analyticsActions.PROFILE_ANALYTICS_SUCCESS);
    expect(told('marketing', 'setEmail')).toEqual([]);
    expect(told('locationTracking', 'start')).toEqual([]);
  });

  // The reason at the end of the message names the missing part, so each case checks which one
  // stopped the setup.
  it.each([
    ['no e-mail', { email: null }, 'email is null'],
    ['no name', { profile: {} }, 'profile is undefined'],
  ])('fails with %s', async (_name, consumer, reason) => {
    const failure = await setUp(consumer).seen(analyticsActions.PROFILE_ANALYTICS_FAILURE);
    expect(failure.errorMessage).toBe(`PROFILE ANALYTICS FAILED ${reason}`);
  });

  it('keeps nobody waiting when it fails', async () => {
    // Only the waiting saga runs here, without analyticsRoot, so the dispatched failure is the one
    // thing that can let it finish.
    const store = startSagas(untilProfileStands);
    store.dispatch({ type: analyticsActions.PROFILE_ANALYTICS_FAILURE });
    await expect(store.finished()).resolves.toBeDefined();
  });

  it('fails when the help desk never answers', async () => {
    // The fake clock must be in place before the setup starts, or a time limit set by the saga
    // would run on real time. The help desk's promise never settles, so only the passing of the 60
    // seconds can end the setup. The real clock returns before the checks.
    jest.useFakeTimers();
    jest.spyOn(helpDesk, 'setupIdentity').mockReturnValue(new Promise(() => {}));
    const store = setUp();
    await jest.advanceTimersByTimeAsync(60_000);
    jest.useRealTimers();
    expect(store.find(analyticsActions.PROFILE_ANALYTICS_FAILURE)).toBeDefined();
    expect(store.getState().analytics.profileAnalyticsSuccess).toBe(false);
  });
});

it('reports a device once for each consumer, and again after a failure', async () => {
  const server = fakeBackEnd({ 'v1/event': refuse(500, 'down') });
  // Each report uses a new store, so what is remembered between reports can only come from the
  // device storage. The short real wait gives the storage reads and the request time to finish
  // before the calls are counted.
  const report = async (consumerId: string) => {
    setConsumerId(consumerId);
    start().dispatch({ type: analyticsActions.POST_PAID_CHANNEL_EVENT_REQUEST });
    await new Promise(resolve => setTimeout(resolve, 5));
    return server.callsOf('v1/event').length;
  };
  // The first report is refused and leaves nothing stored, so the second is sent again and makes
  // 2. The third finds its hash stored and stays at 2; another consumer gives a new hash and makes
  // 3.
  expect(await report('jane-1')).toBe(1);
  server.answers['v1/event'] = {};
  expect(await report('jane-1')).toBe(2);
  expect(await report('jane-1')).toBe(2);
  expect(await report('olivia-1')).toBe(3);
  expect(server.calls[0]).toMatchObject({
    token: null,
    body: { event: 'USER_DEVICE_TRACKING', user_id: 'jane-1', platform: 'ios' },
  });
});

it("sends the service card's events only while its flag asks for them", () => {
  const event = logCardAmplitudeEvent('Viewed PPA', { category: 'Instore' });
  // The card's general flag is not enough; the event passes only with logAmplitudeEvent in the
  // flag for Australia, Jane's country.
  start({ flags: { 'lumora-card': on } }).dispatch(event);
  expect(told('productAnalytics')).toEqual([]);
  start({ flags: { 'lumora-card-au': { logAmplitudeEvent: true } } }).dispatch(event);
  expect(told('productAnalytics')).toEqual([['Viewed PPA', { category: 'Instore' }]]);
});

it("follows a change of the consumer's e-mail", async () => {
  const store = start();
  // The first address is new and is passed on, the second equals the one marketing already has,
  // and the empty one is ignored, so one call remains.
  for (const userEmail of ['new@mail.test', 'new@mail.test', '']) {
    store.dispatch({ type: USER_EMAIL_SET, userEmail });
    // Gives the handler a turn to get the known address back before the next action arrives.
    await Promise.resolve();
  }
  expect(told('marketing', 'setEmail')).toEqual([['new@mail.test']]);
});
