import { serviceCardOf } from '#/backend/state/inStore/serviceCards';
import { membershipOf } from '#/backend/state/rewards/membership';
import { environment } from '#/core/config/environment';
import * as platform from '#/core/helpers/platform';
import { NavigationService } from '#/core/navigation/NavigationService';
import { shieldHelper } from '#/core/requests/shieldHelper';
import { getToasts } from '#/core/sharedComponents/toast/selectors';
import { signOut } from '#/features/comingIn/auth/actions';
import { POST_AUTH_NEXT } from '#/features/comingIn/launch/actions';
import { REFUND_MEMBERSHIP_REQUEST } from '#/features/rewards/membership/actions';
import { deviceActions } from '#/features/service/device/actions';
import { PHONE_CHOICE_KEY, readPhoneChoice } from '#/platform/device/phoneChoice.web';
import { LumoraCardHelper, SamsungPayModule } from '#/platform/paying/phoneWallets';
import { EVERY_FAULT, reply } from '#/test/fakeBackEnd';
import { playWallet } from '#/test/phoneWallet';
import { countOf, GET_CARD, membershipIs, pending, toastsOf } from '#/test/serviceCard';
import { type RunningApp, startApp } from '#/test/startApp';
import * as actions from '../actions';
import { quietFetch } from '../flows/getCard';
import * as selectors from '../selectors';

jest.mock('#/core/helpers/platform', () => ({
  __esModule: true,
  ...jest.requireActual('#/core/helpers/platform'),
}));

type Wallet = 'Google Pay' | 'Samsung Pay' | 'Apple Wallet';

const GOOGLE_DATA = 'POST pos-card/googlepay';
const NOT_ADDED = expect.stringContaining("couldn't be added to your wallet");
const pay = actions.showWalletToPayInStore();
const rightCode = actions.verifyLumoraCardSMSCode('123456');

let wallet: ReturnType<typeof playWallet>;

beforeEach(() => {
  wallet = playWallet();
  jest.replaceProperty(environment, 'isDev', false);
});
afterEach(() => jest.restoreAllMocks());

const startPhone = async (name: string, own: Wallet = 'Google Pay', flags = {}) => {
  jest.replaceProperty(platform, 'isIOS', own === 'Apple Wallet');
  const app = await startApp(name, { flags: { 'membership-enabled': true, ...flags } });
  const phone = { ...readPhoneChoice(), samsungPay: own === 'Samsung Pay' };
  localStorage.setItem(PHONE_CHOICE_KEY, JSON.stringify(phone));
  return app;
};

/** As far as the press on the wallet's button takes them. */
const pressAdd = async (...phone: Parameters<typeof startPhone>) => {
  const app = await startPhone(...phone);
  NavigationService.navigate('lumoraCardAddToWallet', { fromCardScreen: true });
  await app.send(actions.createNewCard(true));
  await app.send(actions.cardProvisionScanRequest(), actions.cardProvisionScanRequest());
  return app;
};

const texts = (app: RunningApp) => toastsOf(app).map(({ content }) => content);
const isAdded = (app: RunningApp) => selectors.getIsLumoraCardAdded(app.getState());

test.each<[Wallet, string, string]>([
  ['Google Pay', 'googlepay', 'GooglePay'],
  ['Samsung Pay', 'samsungpay', 'SamsungPay'],
  ['Apple Wallet', 'applepay', 'ApplePay'],
])('the card goes into %s, is found there again, and pays', async (own, path, walletProvider) => {
  const app = await pressAdd('nocard', own);
  expect(app.navigator.current()).toBe('lumoraCardSMSVerification');
  await app.send(rightCode, rightCode);

  const { lastFour, walletTokens } = serviceCardOf(app.consumer);
  expect(app.backEnd.calls.map(call => call.path.split('pos-card/')[1]).filter(Boolean)).toEqual([
    'card-provision',
    'code',
    'verify',
    path,
  ]);
  expect(wallet.asked()).toEqual([[own, lastFour]]);
  expect(app.navigator.current()).toBe('lumoraCardAddCardSuccessModal');
  expect(pending(app)).toEqual([]);

  const added = selectors.getLumoraCardWalletToken(app.getState());
  expect(added).toMatchObject({ walletProvider, referenceId: walletTokens[0].referenceId });
  await app.send(quietFetch());
  expect(app.find(actions.UPDATE_LUMORA_CARD_ADDED_TO_WALLET)).toMatchObject({
    isAdded: true,
    walletToken: added,
  });

  await app.send(pay, pay);
  expect(wallet.shown).toEqual([[own, lastFour]]);
});

test.each<Wallet>(['Google Pay', 'Apple Wallet'])(
  'the card stays in %s while the back-end has not heard of it',
  async own => {
    const app = await pressAdd('nocard', own);
    app.backEnd.answers[GET_CARD] = { ...serviceCardOf(app.consumer), walletTokens: [] };
    await app.send(rightCode);
    await app.send({ type: deviceActions.APP_DID_ENTER_FOREGROUND });
    expect(app.backEnd.callsOf(GET_CARD)).toHaveLength(1);
    expect(isAdded(app)).toBe(true);
  },
);

describe('the scan and the SMS code', () => {
  test.each([
    ['card-declined', 'cardProvisionScanFailure', []],
    ['card-scan', 'cardScan', []],
    ['card-codes', 'lumoraCardAddToWallet', [expect.stringContaining('too many attempts')]],
  ])('take %s to %s', async (name, route, toasts) => {
    const app = await pressAdd(name);
    expect(app.navigator.current()).toBe(route);
    expect(texts(app)).toEqual(toasts);
    expect(pending(app)).toEqual([]);
  });

  test.each([
    ['POST pos-card/card-provision', 0],
    ['POST pos-card/code', 1],
  ])('open nothing for who has left during %s, and can begin again', async (step, codes) => {
    const app = await startPhone('card-newphone');
    const begin = () => {
      NavigationService.navigate('lumoraCardAddToWallet');
      return app.send(actions.cardProvisionScanRequest());
    };
    const release = app.backEnd.hold(step);
    await begin();
    NavigationService.goBack();
    release();
    await app.settle();
    expect(app.navigator.stack()).toEqual(['tabRoot']);
    expect(app.backEnd.callsOf('POST pos-card/code')).toHaveLength(codes);

    await begin();
    expect(app.navigator.current()).toBe('lumoraCardSMSVerification');
  });

  test('hand the scan the card to ask for, and send no code before it', async () => {
    const app = await pressAdd('card-scan');
    expect(app.navigator.params()).toMatchObject({
      isCardProvision: true,
      data: { lastFour: '4242' },
    });
    expect(app.backEnd.callsOf('POST pos-card/code')).toEqual([]);
  });

  test.each<[string, (app: RunningApp) => unknown]>([
    ['the scan', app => app.backEnd.fail('POST pos-card/card-provision', '500')],
    ['the SMS', app => app.backEnd.fail('POST pos-card/code', '500')],
    [
      'the fraud signals',
      () => jest.spyOn(shieldHelper, 'getHeaders').mockRejectedValue(new Error('broken')),
    ],
  ])('offer the shop when %s fails', async (_, breakIt) => {
    const app = await startPhone('card-newphone');
    breakIt(app);
    await app.send(actions.cardProvisionScanRequest());
    expect(texts(app)).toEqual(['Please try again later']);
    expect(pending(app)).toEqual([]);
    toastsOf(app)[0].onCtaPress?.();
    expect(app.navigator.current()).toBe('stores');
  });

  test('take a result that they do not know for a refusal', async () => {
    const app = await startPhone('card-newphone');
    app.backEnd.answers['POST pos-card/card-provision'] = { provisionResult: 'REVIEW' };
    await app.send(actions.cardProvisionScanRequest());
    expect(app.navigator.current()).toBe('cardProvisionScanFailure');
  });

  test('keep a wrong code from the wallet, and forget it with the next SMS', async () => {
    const app = await pressAdd('nocard');
    await app.send(actions.verifyLumoraCardSMSCode('000000'));
    expect(selectors.getError(app.getState())?.key).toBe('invalid_sms_code');
    expect(wallet.asked()).toEqual([]);
    await app.send(actions.identityVerificationRequest());
    expect(selectors.getError(app.getState())).toBeNull();
  });
});

describe('an attempt that ends without a card', () => {
  type Ending = [
    how: string,
    Wallet,
    (app: RunningApp) => unknown,
    toasts: unknown[],
    refunds: number,
  ];

  const endings: Ending[] = [
    ['cancelled', 'Google Pay', () => wallet.answer('cancelled'), [], 0],
    ['cancelled', 'Apple Wallet', () => wallet.answer('cancelled'), [], 0],
    ['refused', 'Samsung Pay', () => wallet.answer('refused'), [NOT_ADDED], 1],
    [
      'without ids',
      'Google Pay',
      () => jest.spyOn(LumoraCardHelper, 'getActiveWalletId').mockRejectedValue(new Error('none')),
      [NOT_ADDED],
      1,
    ],
    [
      'without a word',
      'Samsung Pay',
      () => jest.spyOn(SamsungPayModule, 'addCard').mockResolvedValue(null),
      [],
      0,
    ],
    [
      'without data',
      'Google Pay',
      app => (app.backEnd.answers[GOOGLE_DATA] = reply(200, null)),
      [],
      0,
    ],
    ...EVERY_FAULT.map((fault): Ending => [
      fault,
      'Google Pay',
      app => app.backEnd.fail(GOOGLE_DATA, fault),
      [NOT_ADDED],
      0,
    ]),
  ];

  test.each(endings)('%s in %s: it can begin again', async (_, own, breakIt, toasts) => {
    const app = await pressAdd('nocard', own);
    breakIt(app);
    await app.send(rightCode);
    await app.waitOut();
    expect(app.navigator.current()).toBe('lumoraCardAddToWallet');
    expect(app.navigator.params()).toEqual({ fromCardScreen: true });
    expect(texts(app)).toEqual(toasts);
    expect(pending(app)).toEqual([]);
    expect(isAdded(app)).toBe(false);

    await app.send(actions.cardProvisionScanRequest());
    expect(getToasts(app.getState())).toEqual([]);
  });

  test.each(endings.slice(1, 7))(
    '%s in %s: only the wallet’s refusal refunds a member',
    async (_, own, breakIt, _toasts, refunds) => {
      const app = await pressAdd('nocard', own);
      breakIt(app);
      await app.send(membershipIs('active'), rightCode);
      expect(countOf(app, REFUND_MEMBERSHIP_REQUEST)).toBe(refunds);
    },
  );
});

test.each([
  ['nocard', 'phone'],
  ['nocard', 'cancelled'],
  ['nocard', 'refused'],
  ['card-wallet', 'phone'],
] as const)('a sign-up moves on, once: %s, %s', async (name, answer) => {
  const app = await pressAdd(name);
  wallet.answer(answer);
  await app.send(actions.setFromRegistration(), rightCode);
  expect(countOf(app, POST_AUTH_NEXT)).toBe(1);
  expect(selectors.getFromRegistration(app.getState())).toBe(false);
  expect(app.navigator.screens).not.toContain('lumoraCardAddCardSuccessModal');
});

test('a member is welcomed', async () => {
  const app = await pressAdd('nocard');
  await app.send(membershipIs('active'), rightCode);
  expect(app.navigator.current()).toBe('membershipWelcome');
});

test('a card that the wallet takes after the sign-out is not the next consumer’s', async () => {
  const app = await pressAdd('nocard');
  let resolve = (_device: 'phone') => {};
  const promise = new Promise<'phone'>(done => (resolve = done));
  wallet.answer(promise);
  await app.send(rightCode);
  await app.send(signOut());
  resolve('phone');
  await app.settle();
  expect(isAdded(app)).toBe(false);
  expect(app.navigator.screens).not.toContain('lumoraCardAddCardSuccessModal');
});

test('a card on the watch pays from the phone only once it is added there too', async () => {
  const app = await pressAdd('nocard', 'Apple Wallet');
  wallet.answer('watch');
  await app.send(rightCode);
  expect(app.navigator.params()).toEqual({ isCardAddedToWatch: true });
  await app.send(quietFetch());
  expect(isAdded(app)).toBe(true);
  await app.send(pay);
  expect(toastsOf(app)).toMatchObject([
    { content: expect.stringContaining('Apple Watch'), postion: 'BOTTOM', duration: 5000 },
  ]);
  expect(wallet.shown).toEqual([]);

  wallet.answer('refused');
  await app.send(actions.setUpLumoraCardOnPhone());
  expect(app.navigator.current()).toBe('lumoraCardAddCardSuccessModal');

  wallet.answer('phone');
  await app.send(actions.setUpLumoraCardOnPhone());
  expect(getToasts(app.getState())).toEqual([]);
  await app.send(pay);
  expect(wallet.shown).toHaveLength(1);
});

describe('on Android', () => {
  test('Google Pay gets the card in the order that its module takes', async () => {
    const app = await pressAdd('nocard');
    const tokenize = jest.spyOn(LumoraCardHelper, 'startTokenization');
    const fields = [
      'name',
      'address1',
      'address2',
      'city',
      'state',
      'postalCode',
      'country',
      'phone',
    ];
    const rest = ['displayName', 'lastDigits', 'network', 'tokenServiceProvider'];
    const named = (names: string[]) => Object.fromEntries(names.map(name => [name, name]));
    app.backEnd.answers[GOOGLE_DATA] = {
      opaquePaymentCard: 'card',
      pushTokenizeRequestData: { userAddress: named(fields), ...named(rest) },
    };
    await app.send(rightCode);
    expect(tokenize).toHaveBeenCalledWith(...fields, 'card', ...rest);
  });

  test.each([
    ['its flag is off', { 'samsung-pay': false }, 2, 'SamsungPay', 'GooglePay'],
    ['it is not ready', {}, 1, 'SamsungPay', 'GooglePay'],
    ['it is not the default', {}, 2, 'GooglePay', 'SamsungPay'],
  ])('Samsung Pay takes no card when %s', async (_, flags, status, defaultApp, foundIn) => {
    const app = await startPhone('ontime', 'Google Pay', flags);
    const [{ referenceId }] = serviceCardOf(app.consumer).walletTokens;
    jest.spyOn(SamsungPayModule, 'getSamsungPayStatus').mockResolvedValue(status);
    jest.spyOn(SamsungPayModule, 'getCards').mockResolvedValue([{ cardId: referenceId }]);
    jest.spyOn(LumoraCardHelper, 'getDefaultNFCPaymentMethod').mockResolvedValue(defaultApp);
    await app.send(quietFetch());
    expect(selectors.getWalletProvider(app.getState())).toBe(foundIn);
    await app.send(actions.addLumoraCardToWallet());
    expect(wallet.asked()[0][0]).toBe('Google Pay');
  });

  test('Google Pay’s card is found after one that another phone has', async () => {
    const app = await startPhone('ontime');
    const { walletTokens } = serviceCardOf(app.consumer);
    const elsewhere = { ...walletTokens[0], referenceId: 'elsewhere' };
    const card = { ...serviceCardOf(app.consumer), walletTokens: [elsewhere, ...walletTokens] };
    app.backEnd.answers[GET_CARD] = card;
    jest
      .spyOn(LumoraCardHelper, 'getTokenStatus')
      .mockRejectedValueOnce(new Error('15003'))
      .mockResolvedValueOnce(true);
    await app.send(quietFetch());
    expect(selectors.getLumoraCardWalletToken(app.getState())).toMatchObject(walletTokens[0]);
  });

  test('the wallet opens also without the card', async () => {
    const app = await startPhone('nocard');
    await app.send(pay);
    expect(wallet.shown).toEqual([['Google Pay', undefined]]);
  });
});

test('a new member pays only once the card has been upgraded', async () => {
  const app = await startPhone('ontime');
  await app.send(quietFetch());
  await app.send(membershipIs('active'), pay);
  expect(texts(app)).toEqual([expect.stringContaining('still upgrading you to the Lumora Crest')]);
  expect(wallet.shown).toEqual([]);

  membershipOf(app.consumer).status = 'active';
  await app.send(pay);
  expect(app.backEnd.callsOf(GET_CARD)).toHaveLength(3);
  expect(texts(app)).toHaveLength(1);
  expect(wallet.shown).toHaveLength(1);
});
