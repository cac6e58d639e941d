import { act, fireEvent, screen } from '@testing-library/react-native';

import { amplitudeClient } from '#/core/analytics/facade';
import { getStore } from '#/core/state/storeHolder';
import * as actions from '#/features/account/consumer/actions';
import { startOnboardingPrivacyRoutine } from '#/features/comingIn/onboarding/actions';
import { startApp } from '#/test/startApp';
import { CommunicationPreferenceContainer } from './CommunicationPreferenceContainer';
import { PrivacySettingsScreen } from './PrivacySettingsScreen';

type App = Awaited<ReturnType<typeof startApp>>;

const switchOf = (label: string) => screen.getByLabelText(label);
const isOn = (label: string) => switchOf(label).props.value;
const isLocked = (label: string) => switchOf(label).props.disabled === true;

const flip = async (app: App, label: string) => {
  fireEvent(switchOf(label), 'valueChange', !isOn(label));
  await app.settle();
};

const tryAgain = async (app: App) => {
  app.backEnd.mend();
  fireEvent.press(screen.getByText('Try again'));
  await app.settle();
};

describe('the privacy settings', () => {
  const LOAD = 'GET consumers/data-analytics';
  const SAVE = 'POST consumers/data-analytics';
  const NOT_SAVED = /couldn’t save your choice/;

  test('post once for each move, never on opening, and one at a time', async () => {
    const log = jest.spyOn(amplitudeClient, 'logEventWithProps');
    const app = await startApp('emma');
    await app.show(<PrivacySettingsScreen />);
    expect(app.backEnd.callsOf(SAVE)).toEqual([]);
    expect(screen.queryByText('Save preferences')).toBeNull();
    expect(isLocked('Strictly necessary')).toBe(true);

    const release = app.backEnd.hold(SAVE);
    await flip(app, 'Analytics');
    expect([isOn('Analytics'), isLocked('Analytics')]).toEqual([true, true]);
    release();
    await app.settle();
    await flip(app, 'Analytics');
    expect(app.backEnd.callsOf(SAVE).map(({ body }) => body)).toEqual([
      { analyticsAllowed: true, strictlyNecessaryAllowed: true },
      { analyticsAllowed: false, strictlyNecessaryAllowed: true },
    ]);
    expect(log).toHaveBeenLastCalledWith('Privacy screen - Update analytics - Clicked', {
      analyticsValue: false,
    });
  });

  test.each([
    { fault: '500', failing: SAVE, isStillOn: true },
    { fault: 'no connection', failing: SAVE, isStillOn: true },
    { fault: 'lost after accepted', failing: SAVE, isStillOn: false },
  ] as const)(
    'show what the back-end holds after $fault',
    async ({ fault, failing, isStillOn }) => {
      const app = await startApp('emma');
      await app.show(<PrivacySettingsScreen />);
      await flip(app, 'Analytics');
      app.backEnd.fail(failing, fault);
      await flip(app, 'Analytics');
      expect([isOn('Analytics'), isLocked('Analytics')]).toEqual([isStillOn, false]);
      expect(screen.queryByText(NOT_SAVED) !== null).toBe(isStillOn);
    },
  );

  test('say so while they cannot tell what became of a change', async () => {
    const app = await startApp('emma');
    await app.show(<PrivacySettingsScreen />);
    app.backEnd.fail(SAVE, 'lost after accepted');
    app.backEnd.fail(LOAD, 'no connection');
    await flip(app, 'Analytics');
    screen.getByText(/couldn’t load your preferences/);
    expect(isLocked('Analytics')).toBe(true);
    await tryAgain(app);
    expect([isOn('Analytics'), isLocked('Analytics')]).toEqual([true, false]);
    expect(screen.queryByRole('alert')).toBeNull();
  });

  test('say that they did not load, and still let the prompt end', async () => {
    const app = await startApp('emma');
    app.backEnd.fail(LOAD, '500');
    await app.show(<PrivacySettingsScreen showSavePreferences />);
    screen.getByText(/couldn’t load your preferences/);
    fireEvent.press(screen.getByText('Save preferences'));
    expect(app.find(startOnboardingPrivacyRoutine.SUCCESS)).toBeDefined();
    await tryAgain(app);
    expect(screen.queryByText('Try again')).toBeNull();
    expect(isLocked('Analytics')).toBe(false);
  });
});

describe('the communication settings', () => {
  const LOADS = [
    actions.fetchSubscriptionStatus(),
    actions.fetchConsumerInboxAction(),
    actions.fetchConsumerPersonalizedAdsAction(),
  ];
  const SWITCHES = [
    { label: 'Push notifications', method: 'POST', path: 'subscriptions/marketing' },
    { label: 'Marketing emails', method: 'POST', path: 'subscriptions/marketing' },
    { label: 'Marketing in-app notifications', method: 'PUT', path: 'inbox/preference' },
    { label: 'Personalized ads', method: 'POST', path: 'consumers/subscriptions' },
  ];
  const switchedOff = () => SWITCHES.map(({ label }) => label).filter(label => !isOn(label));

  test.each(SWITCHES)(
    '$label changes alone, and returns after a failure',
    async ({ label, method, path }) => {
      const app = await startApp('jordan');
      await app.send(...LOADS);
      await app.show(<CommunicationPreferenceContainer />);
      await flip(app, label);
      await app.send(...LOADS);
      expect(switchedOff()).toEqual([label]);

      app.backEnd.fail(`${method} ${path}`, '500');
      await flip(app, label);
      expect(switchedOff()).toEqual([label]);
      screen.getByRole('alert');
      screen.unmount();
      await app.show(<CommunicationPreferenceContainer />);
      expect(screen.queryByRole('alert')).toBeNull();
    },
  );

  test.each(SWITCHES)(
    '$label keeps a change whose answer was lost',
    async ({ label, method, path }) => {
      const app = await startApp('jordan');
      await app.send(...LOADS);
      await app.show(<CommunicationPreferenceContainer />);
      app.backEnd.fail(`${method} ${path}`, 'lost after accepted');
      const release = app.backEnd.hold(`GET ${path}`);
      await flip(app, label);
      expect(isLocked(label)).toBe(true);
      release();
      await app.settle();
      expect([switchedOff(), isLocked(label)]).toEqual([[label], false]);
      expect(screen.queryByRole('alert')).toBeNull();
    },
  );

  test.each(SWITCHES)(
    '$label keeps a change that an older answer overtakes',
    async ({ label, method, path }) => {
      const app = await startApp('jordan');
      await app.send(...LOADS);
      await app.show(<CommunicationPreferenceContainer />);
      const answerLoad = app.backEnd.delay(`GET ${path}`);
      const answerChange = app.backEnd.hold(`${method} ${path}`);
      await act(async () => {
        LOADS.forEach(load => getStore().dispatch(load));
        fireEvent(switchOf(label), 'valueChange', false);
      });
      answerLoad();
      await app.settle();
      answerChange();
      await app.settle();
      expect(switchedOff()).toEqual([label]);
    },
  );

  test('send two switches that are moved at once one after the other', async () => {
    const app = await startApp('jordan');
    await app.send(...LOADS);
    await app.show(<CommunicationPreferenceContainer />);
    const release = app.backEnd.hold('POST subscriptions/marketing');
    act(() => {
      for (const label of ['Marketing emails', 'Push notifications'])
        fireEvent(switchOf(label), 'valueChange', false);
    });
    await app.settle();
    expect(app.backEnd.callsOf('POST subscriptions/marketing')).toHaveLength(1);
    release();
    await app.settle();
    await app.send(...LOADS);
    expect(switchedOff()).toEqual(['Push notifications', 'Marketing emails']);
  });

  test('keep both of two switches that are moved at once, though the first answer is lost', async () => {
    const app = await startApp('jordan');
    await app.send(...LOADS);
    await app.show(<CommunicationPreferenceContainer />);
    app.backEnd.failOnce('POST subscriptions/marketing', 'lost after accepted');
    act(() => {
      for (const label of ['Marketing emails', 'Push notifications'])
        fireEvent(switchOf(label), 'valueChange', false);
    });
    await app.settle();
    await app.send(...LOADS);
    expect(switchedOff()).toEqual(['Push notifications', 'Marketing emails']);
  });

  test('do not undo a lost change of one channel with a move of the other', async () => {
    const app = await startApp('jordan');
    await app.send(...LOADS);
    await app.show(<CommunicationPreferenceContainer />);
    app.backEnd.fail('POST subscriptions/marketing', 'lost after accepted');
    app.backEnd.fail('GET subscriptions/marketing', 'no connection');
    await flip(app, 'Marketing emails');
    expect(isLocked('Push notifications')).toBe(true);
    await tryAgain(app);
    expect(switchedOff()).toEqual(['Marketing emails']);
  });

  test.each(SWITCHES)(
    '$label rests until its failed load is made good',
    async ({ label, path }) => {
      const app = await startApp('jordan');
      app.backEnd.fail(path, '500');
      await app.send(...LOADS);
      await app.show(<CommunicationPreferenceContainer />);
      screen.getByRole('alert');
      expect(isLocked(label)).toBe(true);
      await tryAgain(app);
      expect([isOn(label), isLocked(label)]).toEqual([true, false]);
      expect(screen.queryByRole('alert')).toBeNull();
    },
  );

  test('offer only the channels that are switched on', async () => {
    const flags = { 'settings-marketing-redesign': false, 'notifications-inbox': false };
    const app = await startApp('jordan', { flags });
    await app.show(<CommunicationPreferenceContainer />);
    expect(screen.getAllByRole('switch').map(({ props }) => props.accessibilityLabel)).toEqual([
      'Personalized ads',
    ]);
  });
});
