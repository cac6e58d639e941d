import AsyncStorage from '@react-native-async-storage/async-storage';

import { serviceCardOf } from '#/backend/state/inStore/serviceCards';
import { environment } from '#/core/config/environment';
import { ID_CHECK_POST_LOGIN_COUNT, LUMORA_CARD_DETAILS_KEY } from '#/core/constants/storageKeys';
import { navigateToOrders, switchTab } from '#/core/navigation/actions';
import { NavigationService } from '#/core/navigation/NavigationService';
import { signOut } from '#/features/comingIn/auth/actions';
import {
  finishIdCheckWorkflow,
  startIdCheckWorkflow,
  verifyLicence,
} from '#/features/comingIn/idCheck/actions';
import { isAnyCheckScreenOpen } from '#/features/comingIn/idCheck/leavingSagas';
import { deviceActions, updateDeviceContactless } from '#/features/service/device/actions';
import type { FlagSetName } from '#/platform/device/phoneChoice.web';
import { LumoraCardHelper } from '#/platform/paying/phoneWallets';
import { EVERY_FAULT, refuse } from '#/test/fakeBackEnd';
import {
  countOf,
  crashReports,
  GET_CARD,
  membershipIs,
  pending,
  toastsOf,
} from '#/test/serviceCard';
import { type RunningApp, startApp } from '#/test/startApp';
import * as actions from '../actions';
import * as selectors from '../selectors';
import { quietFetch } from './getCard';

jest.mock('#/core/helpers/platform', () => ({
  ...jest.requireActual('#/core/helpers/platform'),
  isIOS: false,
  isAndroid: true,
}));

const { loadLumoraCardTab, UPDATE_LUMORA_CARD_ADDED_TO_WALLET: UPDATE } = actions;
const loudFetch = actions.getLumoraCardRoutine.trigger({ showErrorOnFailure: true });
const foreground = { type: deviceActions.APP_DID_ENTER_FOREGROUND };
const GET_IDENTITIES = 'GET consumers/identities';
const NO_CACHE = { flags: { 'lumora-card': true, 'enable-card-cache': false } };

const isInWallet = (app: RunningApp) => selectors.getIsLumoraCardAddedToWallet(app.getState());
const isTabLoaded = (app: RunningApp) => selectors.getIsLumoraCardTabLoaded(app.getState());

const openTab = async (app: RunningApp) => {
  // The check of a log-in covers the tabs.
  if (isAnyCheckScreenOpen()) NavigationService.goBack();
  await app.settle();
  NavigationService.navigate('lumoraCardInStore');
  await app.send(loadLumoraCardTab());
};

beforeEach(() => jest.replaceProperty(environment, 'isDev', false));
afterEach(() => jest.restoreAllMocks());

describe('the tab', () => {
  test.each([
    ['ontime', 'lumoraCardInStore', true],
    ['nocard', 'lumoraCardTutorial', false],
    ['card-newphone', 'lumoraCardTutorial', false],
    ['card-fails', 'lumoraCardTryAgainError', false],
  ])('leads %s to %s', async (name, route, isLoaded) => {
    const app = await startApp(name);
    await openTab(app);
    expect(app.navigator.current()).toBe(route);
    expect(isTabLoaded(app)).toBe(isLoaded);
    expect(app.backEnd.callsOf(GET_CARD)).toHaveLength(1);
    expect(pending(app)).toEqual([]);
  });

  test('turns a phone that cannot pay away before any request', async () => {
    const app = await startApp('ontime');
    await app.send(
      updateDeviceContactless({
        isDeviceContactlessCompatible: false,
        isAndroidDeviceContactlessEnabled: false,
      }),
    );
    await openTab(app);
    expect(app.navigator.current()).toBe('lumoraCardIncompatible');
    expect(app.backEnd.callsOf(GET_CARD)).toHaveLength(0);
  });

  test('shows the tutorial once, and then the wallet screen in its place', async () => {
    const app = await startApp('nocard', { flags: { 'in-store-idv': false } });
    await openTab(app);
    await app.send(loadLumoraCardTab());
    expect(app.navigator.stack().slice(-2)).toEqual(['lumoraCardInStore', 'lumoraCardAddToWallet']);
    expect(app.navigator.params()).toEqual({ fromCardScreen: true });
  });

  test('asks an American who comes back from the tutorial for the identity, and then for nothing', async () => {
    const app = await startApp('nocard');
    await openTab(app);
    NavigationService.goBack();
    await app.send(loadLumoraCardTab());
    expect(app.navigator.stack().slice(-2)).toEqual(['lumoraCardInStore', 'idvConfirmInfo']);
    expect(isTabLoaded(app)).toBe(true);
  });

  test.each([
    ['active', 'lumoraCardAddToWallet'],
    ['active_pending_confirmation', 'membershipConfirmation'],
  ])('leads a member who is %s to %s', async (status, route) => {
    const app = await startApp('nocard', { flags: { 'membership-enabled': true } });
    await app.send(membershipIs(status));
    await openTab(app);
    expect(app.navigator.current()).toBe(route);
  });

  describe('right after the log-in', () => {
    const openEarly = async (name: string, flagSet: FlagSetName, call: string) => {
      const app = await startApp(name, { flagSet, signedOut: true });
      const release = app.backEnd.hold(call);
      await app.logIn();
      await openTab(app);
      return { app, release };
    };

    test.each([
      ['member-nocard', 'newest', 'GET membership-status', 'lumoraCardAddToWallet'],
      ['member-nocard', 'older', 'GET membership-waitlist-status', 'lumoraCardAddToWallet'],
      ['nocard', 'newest', 'GET membership-status', 'lumoraCardTutorial'],
      ['check-nz', 'newest', GET_IDENTITIES, 'idCheckModal'],
    ] as const)('leads %s, %s flags, after %s to %s', async (name, flagSet, call, route) => {
      const { app, release } = await openEarly(name, flagSet, call);
      expect(app.navigator.current()).toBe('lumoraCardInStore');
      release();
      await app.settle();
      expect(app.navigator.current()).toBe(route);
    });

    test.each([
      ['check-nz', 'failOnce', '500', 'idCheckModal'],
      ['check-gb', 'fail', '500', 'lumoraCardTryAgainError'],
      ['nocard', 'fail', 'no answer', 'lumoraCardTutorial'],
    ] as const)(
      'leads %s, where the identities %s (%s), to %s',
      async (name, failing, fault, route) => {
        const app = await startApp(name, { signedOut: true });
        app.backEnd[failing](GET_IDENTITIES, fault);
        await app.logIn();
        await openTab(app);
        expect(app.navigator.current()).toBe(route);
      },
    );

    test('opens nothing for who has gone back to the shop before the membership is known', async () => {
      const { app, release } = await openEarly('nocard', 'newest', 'GET membership-status');
      NavigationService.navigate('stores');
      release();
      await app.settle();
      expect(app.navigator.current()).toBe('stores');
    });

    test.each([
      ['ontime', 'GET membership-status'],
      ['till-au', GET_IDENTITIES],
    ])('keeps nobody waiting whose card is in the wallet (%s, %s)', async (name, call) => {
      const { app } = await openEarly(name, 'newest', call);
      expect(isTabLoaded(app)).toBe(true);
    });

    test.each([
      ['log-in', 'POST identities/profile'],
      ['tab', 'POST consumers/pos-card/public-key'],
    ])('begins no second identity check beside that of the %s', async (_, call) => {
      const { app, release } = await openEarly('check-au', 'newest', call);
      release();
      await app.settle();
      expect(app.backEnd.callsOf('POST identities/profile')).toHaveLength(1);
      expect(app.navigator.params()).toMatchObject({ softComplete: true });
    });
  });

  test.each([
    [GET_CARD, GET_IDENTITIES],
    [GET_IDENTITIES, GET_CARD],
  ])(
    'leads who skips the check of the log-in to the shop, and asks no second time (%s came before %s)',
    async (...calls) => {
      const app = await startApp('check-nz', { signedOut: true });
      const releases = calls.map(app.backEnd.hold);
      await app.logIn();
      await openTab(app);
      for (const release of releases) {
        release();
        await app.settle();
      }
      expect(app.navigator.current()).toBe('idCheckModal');
      NavigationService.goBack();
      await app.send(finishIdCheckWorkflow());
      expect(app.navigator.current()).toBe('stores');
      expect(countOf(app, 'idCheck/START_ID_CHECK_WORKFLOW')).toBe(1);
    },
  );

  test('asks for the identity check itself where a log-in no longer does', async () => {
    const app = await startApp('check-au');
    NavigationService.goBack();
    await app.settle();
    await AsyncStorage.setItem(ID_CHECK_POST_LOGIN_COUNT, '3');
    const release = app.backEnd.hold(GET_IDENTITIES);
    await app.send(startIdCheckWorkflow('POST_LOGIN'));
    await openTab(app);
    release();
    await app.settle();
    expect(app.navigator.current()).toBe('auIdCheck');
  });

  test('asks who has not passed it for the identity check, and nothing else', async () => {
    const app = await startApp('check-au');
    await openTab(app);
    expect(app.find('idCheck/START_ID_CHECK_WORKFLOW')).toMatchObject({
      workflowName: 'PRE_ADD_CARD_TO_WALLET',
    });
    expect(app.navigator.screens).not.toContain('lumoraCardTutorial');
    expect(isTabLoaded(app)).toBe(false);
  });

  test.each([false, true])(
    'leads who goes back from the identity check to the shop (the tab loads at once: %s)',
    async isTabFast => {
      const app = await startApp('failed-gb');
      await openTab(app);
      expect(app.navigator.current()).toBe('idCheckModal');
      NavigationService.goBack();
      await (isTabFast ? app.send(loadLumoraCardTab()) : app.settle());
      expect(app.navigator.stack()).toEqual(['tabRoot']);
      expect(countOf(app, 'idCheck/START_ID_CHECK_WORKFLOW')).toBe(1);
    },
  );

  test('goes on for who is back before the identity check has passed', async () => {
    const app = await startApp('check-nz');
    await openTab(app);
    const release = app.backEnd.hold('POST identities/drivers-licence');
    await app.send(verifyLicence({ licenceNumber: 'AB123456', dob: '12/04/1990' }, 'NZ'));
    NavigationService.goBack();
    app.navigator.screens.length = 0;
    await app.send(loadLumoraCardTab());
    release();
    await app.settle();
    expect(app.navigator.screens).toEqual(['lumoraCardTutorial']);
  });

  test.each([
    ['passes unseen', { identityCheckStatus: 'VERIFIED' }, 'lumoraCardTutorial'],
    ['cannot begin', refuse(500, 'internal_error'), 'lumoraCardTryAgainError'],
  ])('leaves its loader when the identity check %s', async (_, answer, route) => {
    const app = await startApp('check-au');
    app.backEnd.answers[GET_IDENTITIES] = answer;
    await openTab(app);
    expect(app.navigator.current()).toBe(route);
  });

  test.each([
    [true, 'stores'],
    [false, 'lumoraCardTryAgainError'],
  ])(
    'whoever was on another tab, while the check began (it opens: %s), ends on %s',
    async (opens, route) => {
      const app = await startApp('failed-gb');
      if (!opens) app.backEnd.answers[GET_IDENTITIES] = refuse(500, 'internal_error');
      const release = app.backEnd.hold(GET_IDENTITIES);
      await openTab(app);
      await app.send(switchTab('shopDirectory'));
      NavigationService.goBack();
      await openTab(app);
      release();
      await app.settle();
      if (opens) {
        NavigationService.goBack();
        await app.send(loadLumoraCardTab());
      }
      expect(app.navigator.current()).toBe(route);
    },
  );

  test.each([true, false])(
    'leaves alone who has gone on to the orders from the identity check (it was open: %s)',
    async isOpen => {
      const app = await startApp('failed-gb');
      if (!isOpen) app.backEnd.fail(GET_IDENTITIES, 'no answer');
      await openTab(app);
      NavigationService.dispatch(navigateToOrders());
      await app.waitOut();
      expect(app.navigator.current()).toBe('ordersManagement');
    },
  );

  test.each<[string, (app: RunningApp) => unknown, string[]]>([
    ['pressed another tab', app => app.send(switchTab('shopDirectory')), []],
    ['gone back to the shop', () => NavigationService.navigate('stores'), ['stores']],
  ])('opens nothing for who has %s meanwhile', async (_, leave, opened) => {
    const app = await startApp('nocard');
    const release = app.backEnd.hold(GET_CARD);
    await openTab(app);
    await leave(app);
    release();
    await app.settle();
    expect(app.navigator.screens).toEqual(['lumoraCardInStore', ...opened]);
  });

  test.each(['nocard', 'card-fails'])(
    'leaves %s alone, who has left the checkout before the card is known',
    async name => {
      const app = await startApp(name);
      const release = app.backEnd.hold(GET_CARD);
      NavigationService.navigate('lumoraCardInStoreCheckout');
      await app.send(loadLumoraCardTab());
      NavigationService.goBack();
      release();
      await app.waitOut();
      expect(app.navigator.stack()).toEqual(['tabRoot']);
    },
  );

  test('does not wait for good for a wallet that breaks', async () => {
    const app = await startApp('ontime');
    jest.spyOn(LumoraCardHelper, 'getTokenStatus').mockRejectedValue(new Error('broken'));
    await openTab(app);
    expect(app.navigator.current()).toBe('lumoraCardTutorial');
    expect(countOf(app, UPDATE)).toBe(1);
    expect(crashReports()).toHaveLength(1);
  });
});

describe('fetching', () => {
  test.each(EVERY_FAULT)('%s: a card that is in the wallet stays there', async fault => {
    const app = await startApp('ontime', NO_CACHE);
    await app.send(quietFetch());
    app.backEnd.fail(GET_CARD, fault);
    await app.send(foreground);
    await app.waitOut();
    expect(countOf(app, UPDATE)).toBe(2);
    expect(selectors.getHasLumoraCardWalletToken(app.getState())).toBe(true);
    expect(isInWallet(app)).toBe(true);
    expect(toastsOf(app)).toEqual([]);
  });

  test('the return to the app notices a card that was taken out of the wallet, and then asks no more', async () => {
    const app = await startApp('ontime', { flags: { 'lumora-card': true } });
    await app.send(quietFetch());
    jest.spyOn(LumoraCardHelper, 'getTokenStatus').mockResolvedValue(false);
    await app.send(foreground);
    await app.send(foreground);
    expect(isInWallet(app)).toBe(false);
    expect(app.backEnd.callsOf(GET_CARD)).toHaveLength(2);
  });

  test('and one that the back-end has taken back, though the wallet still shows it', async () => {
    const app = await startApp('ontime', NO_CACHE);
    await app.send(quietFetch());
    app.backEnd.answers[GET_CARD] = { ...serviceCardOf(app.consumer), walletTokens: [] };
    await app.send(foreground);
    expect(isInWallet(app)).toBe(false);
  });

  test.each([
    ['nocard', "The Lumora Card wasn't found in your Google Pay."],
    ['card-newphone', "The Lumora Card wasn't found in your Google Pay."],
    ['card-fails', 'Please try again later'],
    ['ontime', undefined],
  ])('%s is told, where the caller wants it: %s', async (name, text) => {
    const app = await startApp(name);
    await app.send(loudFetch);
    expect(toastsOf(app).map(({ content }) => content)).toEqual(text ? [text] : []);
  });

  test('a pretended card counts as added, whatever the back-end says', async () => {
    const app = await startApp('nocard');
    await app.send(actions.toggleFakeLumoraCardAdded(), loudFetch);
    expect(app.find(UPDATE)).toMatchObject({ isAdded: true, walletToken: { referenceId: null } });
    expect(selectors.getLumoraCardNotFound(app.getState())).toBe(false);
    expect(toastsOf(app)).toEqual([]);
    await openTab(app);
    expect(isTabLoaded(app)).toBe(true);
  });

  test('what the wallet answers after a sign-out does not reach the next consumer', async () => {
    const app = await startApp('ontime');
    let resolve = (_isLive: boolean) => {};
    const promise = new Promise<boolean>(done => (resolve = done));
    jest.spyOn(LumoraCardHelper, 'getTokenStatus').mockReturnValue(promise);
    await app.send(quietFetch());
    await app.send(signOut());
    resolve(true);
    await app.settle();
    expect(isInWallet(app)).toBe(false);
  });
});

describe('the cache', () => {
  test.each<[string, (entry: object) => string, number]>([
    ['their own card', entry => JSON.stringify(entry), 0],
    ["somebody else's", entry => JSON.stringify({ ...entry, consumerId: 'other' }), 1],
    ['one without a type', entry => JSON.stringify({ ...entry, cardType: null }), 1],
    ['one that no wallet holds', entry => JSON.stringify({ ...entry, walletTokens: [] }), 1],
    ['one that cannot be read', () => '{"tok', 1],
  ])('with %s', async (_, change, requests) => {
    const app = await startApp('ontime');
    await app.send(quietFetch());
    const entry = await AsyncStorage.getItem(LUMORA_CARD_DETAILS_KEY);
    await AsyncStorage.setItem(LUMORA_CARD_DETAILS_KEY, change(JSON.parse(entry!)));

    await app.send(quietFetch());
    expect(app.backEnd.callsOf(GET_CARD)).toHaveLength(1 + requests);
    expect(countOf(app, UPDATE)).toBe(2);
    expect(isInWallet(app)).toBe(true);
    expect(app.getState().lumoraCard).not.toHaveProperty('consumerId');
    expect(await AsyncStorage.getItem(LUMORA_CARD_DETAILS_KEY)).toBe(entry);
  });

  test('is not written without its flag', async () => {
    const app = await startApp('ontime', NO_CACHE);
    await app.send(quietFetch());
    expect(await AsyncStorage.getItem(LUMORA_CARD_DETAILS_KEY)).toBeNull();
  });
});

describe('creating the card', () => {
  test.each([
    ['inactive', 'IN_STORE'],
    ['active', 'ANYWHERE'],
  ])('makes one card for a membership that is %s', async (status, cardType) => {
    const app = await startApp('nocard', { flags: { 'membership-enabled': true } });
    await app.send(membershipIs(status), actions.createNewCard(true), actions.createNewCard(true));
    expect(app.backEnd.callsOf('POST consumers/pos-card')).toHaveLength(1);
    expect(selectors.getLMCardType(app.getState())).toBe(cardType);
  });

  test.each([
    [false, 'lumoraCardTryAgainError'],
    [true, 'stores'],
  ])('offers another try when it fails; to who has left: %s', async (hasLeft, route) => {
    const app = await startApp('card-unmade');
    const release = app.backEnd.hold('POST consumers/pos-card');
    await app.send(actions.createNewCard(true));
    if (hasLeft) NavigationService.navigate('stores');
    release();
    await app.settle();
    expect(app.navigator.current()).toBe(route);
  });
});

describe('the tip and the tab’s dot', () => {
  test.each([false, true])(
    'the tip shows until it is closed; direct to wallet: %s',
    async isDirect => {
      const app = await startApp('ontime', { flags: { 'direct-to-wallet': isDirect } });
      await app.send(actions.shouldShowInStoreToolTip());
      expect(selectors.getShowInStoreToolTip(app.getState())).toBe(!isDirect);
      await app.send(actions.shouldHideInStoreToolTip());
      await app.send(actions.shouldShowInStoreToolTip());
      expect(selectors.getShowInStoreToolTip(app.getState())).toBe(false);
    },
  );

  test('the dot comes with the log-in, until it has been seen', async () => {
    const app = await startApp('ontime', { flags: { 'card-linked-offers': true } });
    const notices = () => JSON.stringify(app.getState().notification);
    expect(notices()).toContain('"channel":"in-store"');
    await app.send(actions.shouldHideInStoreSoftNotification());
    await app.send(actions.shouldShowInStoreSoftNotification());
    expect(notices()).not.toContain('"channel":"in-store"');
  });
});
