import AsyncStorage from '@react-native-async-storage/async-storage';
import { AppState } from 'react-native';

import { SEED_PASSWORD } from '#/backend/state/consumers';
import { HAS_BEEN_PROMPTED_FOR_PIN_CODE } from '#/core/constants/storageKeys';
import { navigateToRouteRoutine } from '#/core/navigation/actions';
import { NavigationService } from '#/core/navigation/NavigationService';
import { APP_DID_MOUNT } from '#/core/state/appDidMount';
import { deviceLoginFailure, login, setPinCode, signOut } from '#/features/comingIn/auth/actions';
import { INACTIVITY_LIMIT } from '#/features/comingIn/auth/session/timeLimits';
import { postAuthNext } from '#/features/comingIn/launch/actions';
import { deviceActions } from '#/features/service/device/actions';
import { emitWorldEvent } from '#/platform/device/world.web';
import { recordCall, recordedCalls } from '#/platform/measuring/calls.web';
import * as dynamicLinks from '#/platform/services/dynamicLinks';
import { helpDesk } from '#/platform/services/helpDesk';
import * as pushMessaging from '#/platform/services/pushMessaging';
import * as linking from '#/platform/system/linking';
import { type RunningApp, startApp } from '#/test/startApp';
import '#/shell/navigators/routes';
import { openDeepLink } from './actions';
import { openLinkingURL } from './openUrl';

const INBOX = 'https://lumora.example/en-AU/inbox';
const HELP_CENTRE = 'https://lumora.example/hc/en-US';
const dynamic = (url: string) =>
  `https://lumora.page.link.example/x?link=${encodeURIComponent(url)}`;

const sources: [string, (url?: string) => void][] = [
  ['the system', (url = INBOX) => emitWorldEvent('link', url)],
  ['the link service', (url = INBOX) => emitWorldEvent('link', dynamic(url))],
  [
    'a push message',
    (url = INBOX) =>
      emitWorldEvent('openedPush', {
        data: { type: 'SHIPMENT_UPDATE', payload: JSON.stringify({ url }) },
      }),
  ],
];

let app: RunningApp;

beforeEach(async () => {
  AppState.currentState = 'active';
  app = await startApp('jordan', {
    flagSet: 'older',
    flags: { 'notifications-inbox': { enabled: true } },
  });
});

const toldHelpDesk = () => recordedCalls('helpDesk').map(({ operation }) => operation);

const logInIdentifiedLate = async () => {
  jest.spyOn(helpDesk, 'setupIdentity').mockImplementationOnce(async () => {
    await new Promise(resolve => setTimeout(resolve, 1000));
    recordCall('helpDesk', 'identified');
  });
  await app.logIn();
  await app.pass(1000);
};

const logInAgain = (email = app.consumer.email) => app.send(login(email, '', SEED_PASSWORD, 'US'));

describe.each(sources)('a link from %s', (_source, arrive) => {
  it('waits for the last prompt of a login, then opens over the tabs', async () => {
    await app.send(signOut());
    await AsyncStorage.removeItem(HAS_BEEN_PROMPTED_FOR_PIN_CODE);
    await logInAgain();
    arrive();
    await app.settle();
    expect(app.navigator.current()).toBe('pinCodePrompt');

    await app.send(postAuthNext());
    expect(app.navigator.stack()).toEqual(['tabRoot', 'inboxNotifications']);
  });

  it.each([
    ['asked for', signOut()],
    ['forced by a lost session', deviceLoginFailure()],
  ])('opens nothing during a sign-out that was %s', async (_reason, cause) => {
    const signedOut = app.send(cause);
    arrive();
    await signedOut;
    expect(app.navigator.screens).not.toContain('inboxNotifications');
  });

  it.each([
    ['jordan@mail.test', ['tabRoot', 'inboxNotifications']],
    ['ontime@mail.test', ['tabRoot']],
  ])("that comes during Jordan's sign-out leaves %s on %j", async (email, stack) => {
    const signedOut = app.send(signOut());
    arrive();
    arrive();
    await signedOut;
    await logInAgain(email);
    expect(app.navigator.stack()).toEqual(stack);
  });

  it.each([
    ['opens once it is known that they have it', false, ['tabRoot', 'membershipSignUpScreen']],
    ['leaves them where they have gone meanwhile', true, ['tabRoot', 'profile']],
  ])('to the membership, for who is on its waitlist, %s', async (_, hasGoneOn, stack) => {
    app = await startApp('member-invited', { flagSet: 'older', signedOut: true });
    arrive('https://lumora.example/en-US/membership-signup');
    const answer = app.backEnd.hold('membership-waitlist-status');
    await app.logIn();
    if (hasGoneOn) NavigationService.navigate('profile');
    answer();
    await app.settle();
    expect(app.navigator.stack()).toEqual(stack);
  });
});

it.each([
  ['the renewed session', true, true],
  ['the next session, where the renewal fails', true, false],
  ['the next session', false, false],
])('a link that wakes the phone after an hour opens in %s', async (_, isRolling, isRenewed) => {
  const validity = { validityInSeconds: 9000, allUsers: true };
  const flags = { 'dynamic-session-token-validity': isRolling && validity };
  app = await startApp('jordan', { flags });
  if (!isRenewed) app.backEnd.failOnce('login/device', 'expired token');
  // A sleeping phone has no ticks.
  jest.setSystemTime(Date.now() + INACTIVITY_LIMIT);
  emitWorldEvent('link', INBOX);
  await app.settle();
  expect(app.navigator.screens).toEqual([]);

  await app.pass(1000);
  if (!isRenewed) await logInAgain();
  expect(app.navigator.stack()).toEqual(['tabRoot', 'inboxNotifications']);
});

describe.each([
  ['the system', () => jest.spyOn(linking, 'getInitialURL')],
  ['the link service', () => jest.spyOn(dynamicLinks, 'getInitialDynamicLink')],
])('a link from %s that starts the app', (_source, asked) => {
  it('opens after the login', async () => {
    asked().mockResolvedValueOnce(INBOX);
    app = await startApp('jordan', { signedOut: true });
    expect(app.navigator.screens).not.toContain('inboxNotifications');
    await app.logIn();
    expect(app.navigator.stack()).toEqual(['tabRoot', 'inboxNotifications']);
  });

  it('opens the help centre once the help desk knows the consumer', async () => {
    asked().mockResolvedValueOnce(HELP_CENTRE);
    app = await startApp('jordan', { flagSet: 'defaults', signedOut: true });
    await logInIdentifiedLate();
    expect(toldHelpDesk().slice(-2)).toEqual(['identified', 'showHelpCenter']);
  });
});

it('opens the help centre as late for a link of the link service that comes at the log-in', async () => {
  app = await startApp('jordan', { flagSet: 'defaults', signedOut: true });
  emitWorldEvent('link', dynamic(HELP_CENTRE));
  await logInIdentifiedLate();
  expect(toldHelpDesk().slice(-2)).toEqual(['identified', 'showHelpCenter']);
});

it('opens no help centre over the log-in for who signs out before the help desk knows them', async () => {
  jest.spyOn(helpDesk, 'setupIdentity').mockReturnValueOnce(new Promise(() => {}));
  app = await startApp('jordan', { flagSet: 'defaults' });
  emitWorldEvent('link', HELP_CENTRE);
  await app.send(signOut());
  await app.pass(5000);
  expect(toldHelpDesk()).not.toContain('showHelpCenter');
});

it('opens the link and the notice that start a further view while the app runs on', async () => {
  jest.spyOn(linking, 'getInitialURL').mockResolvedValueOnce(INBOX);
  await app.send({ type: APP_DID_MOUNT });
  expect(app.navigator.screens).toEqual(['inboxNotifications']);

  const payload = JSON.stringify({ url: 'https://lumora.example/en-AU/profile' });
  const data = { type: 'SHIPMENT_UPDATE', payload };
  jest.spyOn(pushMessaging, 'getLaunchPush').mockResolvedValueOnce({ data });
  await app.send({ type: APP_DID_MOUNT });
  expect(app.navigator.current()).toBe('profile');
});

it('drops a link that was about to open when the sign-out came', async () => {
  openLinkingURL({ url: INBOX });
  await app.send(signOut(), openDeepLink('https://x.example/?route=settings'));
  expect(app.navigator.screens).not.toContain('inboxNotifications');
  expect(app.navigator.screens).not.toContain('loginSettings');
});

it.each([
  ['', false],
  [', and its consumer in', true],
])('keeps a dynamic link until the app is back from the background%s', async (_, isSignedOut) => {
  AppState.currentState = 'background';
  emitWorldEvent('link', dynamic(INBOX));
  await app.settle();
  expect(app.navigator.screens).toEqual([]);

  if (isSignedOut) await app.send(signOut());
  AppState.currentState = 'active';
  await app.send({ type: deviceActions.APP_DID_ENTER_FOREGROUND });
  if (isSignedOut) await logInAgain();
  expect(app.navigator.current()).toBe('inboxNotifications');
});

describe.each([
  'https://x.example/?route=settings/pin',
  'https://lumora.example/en-AU?screenName=pinCodeEnable',
])('the PIN set-up, opened by %s,', url => {
  beforeEach(() => app.send(openDeepLink(url)));

  it('closes once the PIN is stored', async () => {
    expect(app.navigator.stack()).toEqual(['tabRoot', 'pinCodeEnable']);
    await app.send(navigateToRouteRoutine.trigger({ route: 'tabRoot' }), setPinCode('8520'));
    expect(app.navigator.stack()).toEqual(['tabRoot']);
  });

  it('closes on Cancel', async () => {
    expect(app.navigator.params()).toEqual({ hideCancel: false });
    await app.send(postAuthNext());
    expect(app.navigator.stack()).toEqual(['tabRoot']);
  });
});
