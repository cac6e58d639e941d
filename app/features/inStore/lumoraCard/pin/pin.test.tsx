/*
 * Runs the PIN flow in a started app against a fake back-end and checks requests, toasts, screens
 * and state. One group covers the app's own screen: startNative makes a real key pair, spies on
 * encryptPayload and returns sendPin, which a test calls after spoiling whatever it wants to fail.
 * The other group covers the issuer's page, where the fake web view shows which address was opened
 * and lets a test pretend that a page loads. The consumer's sync mark in AsyncStorage decides
 * between the two screens, so tests set or remove it before they send the first action.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { fireEvent, screen } from '@testing-library/react-native';

import { addPhoneKey, isPinOf } from '#/backend/state/inStore/cardPins';
import { settings } from '#/core/config/settings';
import { NavigationService } from '#/core/navigation/NavigationService';
import * as encryption from '#/platform/security/encryption.web';
import { EVERY_FAULT } from '#/test/fakeBackEnd';
import { webView } from '#/test/fakeWebView';
import { countOf, GET_CARD, pending, toastsOf } from '#/test/serviceCard';
import { type RunningApp, startApp } from '#/test/startApp';
import * as actions from '../actions';
import { quietFetch } from '../flows/getCard';
import { keyForMobileKeypair, keyForSyncedMobilePublicKey } from '../pinKeyNames';
import { getLumoraCardPinToken, getPinSet } from '../selectors';
import { LumoraCardPinNativeContainer } from './LumoraCardPinNativeContainer';
import { LumoraCardPinWebViewContainer } from './LumoraCardPinWebViewContainer';

jest.mock('#/platform/pages/webView', () => jest.requireActual('#/test/fakeWebView'));
// The map is created inside the factory because jest hoists this call above the imports. Keys that
// are stored here stay in memory for the whole test file.
jest.mock('idb-keyval', () => {
  const held = new Map<string, unknown>();
  return {
    createStore: () => {},
    get: async (key: string) => held.get(key),
    set: async (key: string, value: unknown) => held.set(key, value),
  };
});

const NATIVE = 'lumoraCardPinNativeContainer';
const WEB = 'lumoraCardPinWebViewContainer';
const TOKEN = 'POST pos-card/pin';
const SERVER_KEY = 'GET pin/encryption-key';
const SET_PIN = 'POST pos-card/set-pin';
const CHANGED = 'Your PIN has been changed successfully';
const FAILED = 'Sorry, something went wrong. Please try again later.';

// Takes the spy off encryptPayload again, so that a rejection set by one test doesn't reach the
// next.
afterEach(() => jest.restoreAllMocks());

const told = (app: RunningApp) => toastsOf(app).map(({ content }) => content);

/**
 * Removes only the mark. The key pair stays, yet isKeySynced now answers false.
 */
const forgetSync = ({ consumer }: RunningApp) =>
  AsyncStorage.removeItem(keyForSyncedMobilePublicKey(consumer.id));

/** On the app's own screen, with a real key pair. */
const startNative = async ({ isKeyKnown = true } = {}) => {
  const app = await startApp('ontime');
  jest.mocked(encryption.generateKey).mockRestore();
  // The alias must be the one that the saga's sendPin gives to encryptPin, or the encryption would
  // look for another pair.
  const key = await encryption.generateKey(keyForMobileKeypair(app.consumer.id));
  // Without this the back-end has no key for the consumer, although the phone believes that it is
  // synced.
  if (isKeyKnown) addPhoneKey(app.consumer, key);
  const encrypt = jest.spyOn(encryption, 'encryptPayload');
  await app.send(actions.setLumoraCardPin());
  const sendPin = async () => {
    // The PIN is sent twice in a row on purpose. The saga takes the leading request only, so one
    // set-pin call is expected.
    await app.send(actions.lumoraCardPinSetup('7391'), actions.lumoraCardPinSetup('7391'));
    // It runs on another thread.
    await Promise.allSettled(encrypt.mock.results.map(({ value }) => value));
    // The promises above are awaited with allSettled because a test can make the encryption
    // reject. Only after they settle can the saga go on to its request and its toast.
    await app.waitOut();
  };
  return { app, encrypt, sendPin };
};

// The native screen needs both the flag and the mark; with either one missing the issuer's page
// opens.
test.each([
  [true, true, NATIVE],
  [true, false, WEB],
  [false, true, WEB],
])('with the flag %s and the key synced %s, %s opens', async (isOn, isSynced, route) => {
  const app = await startApp('ontime', { flags: { 'use-native-card-pin-flow': isOn } });
  await AsyncStorage.setItem(keyForSyncedMobilePublicKey(app.consumer.id), 'true');
  if (!isSynced) await forgetSync(app);
  // Two presses must open one screen and, on the web route, ask for one token.
  await app.send(actions.setLumoraCardPin(), actions.setLumoraCardPin());
  expect(app.navigator.screens).toEqual([route]);
  expect(app.backEnd.callsOf(TOKEN)).toHaveLength(route === WEB ? 1 : 0);
});

test("the issuer's page opens over nothing that was opened meanwhile", async () => {
  const app = await startApp('ontime', { flags: { 'use-native-card-pin-flow': false } });
  // Holding the answer keeps the saga waiting while the user goes elsewhere. When it is released,
  // hasLeft() is true and the navigation is skipped.
  const release = app.backEnd.hold(TOKEN);
  await app.send(actions.setLumoraCardPin());
  NavigationService.navigate('stores');
  release();
  await app.settle();
  expect(app.navigator.current()).toBe('stores');
});

describe("on the app's own screen", () => {
  test.each([
    ['fetched', true],
    ['not fetched', false],
  ])('the PIN of a card that is %s arrives, and only encrypted', async (_, isFetched) => {
    const { app, encrypt, sendPin } = await startNative();
    // Without this fetch the state has no card token, and encryptPin fills in its placeholder.
    if (isFetched) await app.send(quietFetch());
    await sendPin();
    expect(isPinOf(app.consumer, '7391')).toBe(true);
    // The first argument of encryptPayload is the plain JSON text, so the card token can be read
    // here before it is encrypted.
    expect(JSON.parse(encrypt.mock.calls[0][0]).card_token).toMatch(
      isFetched ? /^card-/ : /^0{8}-/,
    );
    expect(app.backEnd.callsOf(SET_PIN)).toHaveLength(1);
    // The payload consists of parts joined by dots. Each is decoded from base64 before the search,
    // since a PIN that was merely encoded would not show in the raw text.
    const { payload } = app.backEnd.callsOf(SET_PIN)[0].body as { payload: string };
    expect(
      payload
        .split('.')
        .map(part => atob(part))
        .join(),
    ).not.toContain('7391');
    expect([told(app), app.navigator.current()]).toEqual([[CHANGED], 'tabRoot']);
    expect(getPinSet(app.getState())).toBe(true);
  });

  type Native = Awaited<ReturnType<typeof startNative>>;
  // Each row breaks one step of sendPin: the mark, the server key's request, its decoding, the
  // encryption or the final post. The '?' is not base64, so atob throws, and that must end like a
  // refused request.
  test.each<[string, (native: Native) => unknown]>([
    ['no synced key', ({ app }) => forgetSync(app)],
    ['no server key', ({ app }) => app.backEnd.fail(SERVER_KEY, '500')],
    [
      'an unreadable server key',
      ({ app }) => (app.backEnd.answers[SERVER_KEY] = { publicKey: '?' }),
    ],
    ['a failed encryption', ({ encrypt }) => encrypt.mockRejectedValue(new Error('no key'))],
    ...EVERY_FAULT.filter(fault => fault !== 'expired token').map(
      (fault): [string, (native: Native) => unknown] => [
        fault,
        ({ app }) => app.backEnd.fail(SET_PIN, fault),
      ],
    ),
  ])('%s is told, and leaves the screen ready for another try', async (_, spoil) => {
    const native = await startNative();
    const { app } = native;
    await spoil(native);
    await native.sendPin();
    // All failures give the same single toast, keep the native screen open and leave nothing
    // pending, so a second try can start.
    expect([told(app), app.navigator.current(), pending(app)]).toEqual([[FAILED], NATIVE, []]);
    expect(getPinSet(app.getState())).toBe(false);
  });

  test("the back-end refuses a key that isn't the consumer's", async () => {
    const { app, sendPin } = await startNative({ isKeyKnown: false });
    await sendPin();
    expect([told(app), isPinOf(app.consumer, '7391')]).toEqual([[FAILED], false]);
  });

  test('a success closes no other screen', async () => {
    const { app, sendPin } = await startNative();
    // Another screen now lies on top. Success closes the PIN screens by name, so this one must
    // stay current.
    NavigationService.navigate('inboxNotifications');
    await sendPin();
    expect([told(app), app.navigator.current()]).toEqual([[CHANGED], 'inboxNotifications']);
  });

  // The PIN 1234 is weak, but as a confirmation of 1235 it is only compared, hence the mismatch
  // message. In the last row 1357 is chosen, then confirmed and sent; 135 is too short to do
  // anything, and the fourth entry confirms and sends again.
  test.each([
    [['0000'], 'PIN is invalid', []],
    [['7890'], 'PIN is invalid', []],
    [['2015'], 'PIN is invalid', []],
    [['1235', '1234'], 'PIN does not match', []],
    [['1357', '1357', '135', '1357'], 'Confirm the PIN for your card', ['1357', '1357']],
  ])('typing %j shows "%s" and sends %j', async (entries, shown, sent) => {
    const app = await startApp('ontime');
    // With no mark sendPin gives up before any request, so the screen stays open for the repeated
    // confirmation.
    await forgetSync(app);
    await app.show(<LumoraCardPinNativeContainer />);
    for (const entry of entries) {
      fireEvent.changeText(screen.getByLabelText(/^(Choose|Confirm)/), entry);
      await app.settle();
    }
    fireEvent.press(screen.getByRole('button', { name: 'Continue' }));
    expect(screen.getByText(shown)).toBeOnTheScreen();
    // A refused PIN empties the cells and returns to the choosing step. A confirmed one stays in
    // the cells, as confirm doesn't clear them.
    expect(screen.getByLabelText(sent[0] ? /^Confirm/ : /^Choose/)).toHaveDisplayValue(
      sent[0] ?? '',
    );
    // The requests are collected after the press on Continue, so the button must not add one in
    // these cases.
    const requests = app.actions.filter(
      ({ type }) => type === actions.LUMORA_CARD_PIN_SETUP_REQUEST,
    );
    expect(requests.map(({ pin }) => pin)).toEqual(sent);
  });
});

describe("in the issuer's page", () => {
  const start = (name = 'ontime') => startApp(name, { flagSet: 'older' });
  // Reads the token from the address that the web view was given, not from the state, so the two
  // can be compared.
  const shownToken = () =>
    new URL((webView.props.source as { uri: string }).uri).searchParams.get('one_time_token');

  test('without a token nothing opens', async () => {
    const app = await start();
    // The failed token request shows its own toast, and the saga skips the navigation.
    app.backEnd.fail(TOKEN, '500');
    await app.send(actions.setLumoraCardPin());
    expect(app.navigator.screens).toEqual([]);
    expect(told(app)).toEqual(['An unexpected error occurred. Please try again later.']);
  });

  test("only the web site's own host ends it, once; the next visit has a new token", async () => {
    const app = await start();
    settings.siteHosts.lumora = 'https://lumora.example';
    await app.send(actions.setLumoraCardPin());
    await app.show(<LumoraCardPinWebViewContainer />);
    const first = shownToken();
    expect(first).toBe(getLumoraCardPinToken(app.getState()));
    expect(app.backEnd.callsOf(TOKEN)).toHaveLength(1);

    const load = async (url: string) => {
      // True lets the page load. The success page is not blocked either; it is only noticed.
      expect(webView.props.onShouldStartLoadWithRequest?.({ url })).toBe(true);
      await app.settle();
    };
    // A subdomain has another hostname, and about:blank has an empty one, so neither counts as
    // success.
    await load('https://help.lumora.example/');
    await load('about:blank');
    expect(told(app)).toEqual([]);
    await load('https://lumora.example/');
    await load('https://lumora.example/en-US');
    expect([told(app), app.navigator.current()]).toEqual([[CHANGED], 'tabRoot']);
    // One action starts doSetPinSuccess and the other is put by that saga itself. The second page
    // on the host adds none.
    expect(countOf(app, actions.SET_LUMORA_CARD_PIN_SUCCESS)).toBe(2);

    // Mounting the container again must not reuse the token of the first visit.
    screen.unmount();
    await app.show(<LumoraCardPinWebViewContainer />);
    expect(shownToken()).not.toBe(first);
    expect(shownToken()).toBe(getLumoraCardPinToken(app.getState()));
  });

  test.each([
    ['nocard', 'walletTab'],
    ['card-fails', 'tabRoot'],
  ])('opened by a link, %s asks for the card once and ends on %s', async (name, route) => {
    const app = await start(name);
    // The container is shown directly, without the saga that would have fetched the card first, so
    // the container has to see to that itself.
    await app.show(<LumoraCardPinWebViewContainer />);
    await app.pass(5000);
    expect([app.backEnd.callsOf(GET_CARD).length, app.navigator.current()]).toEqual([1, route]);
  });
});
