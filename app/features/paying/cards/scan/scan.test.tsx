import { fireEvent, screen } from '@testing-library/react-native';

import type { ScreenProps } from '#/core/navigation/lazyScreen';
import { NavigationService } from '#/core/navigation/NavigationService';
import { action } from '#/core/state/actions';
import { recordedCalls } from '#/platform/measuring/calls.web';
import { isCardScanSupported, scanCard } from '#/platform/paying/cardScanner';
import { reply } from '#/test/fakeBackEnd';
import { type RunningApp, startApp } from '#/test/startApp';
import { CARD_SCAN_REQUEST, listCards } from '../actions';
import { CardScanResultScreen } from '../screens/CardScanResultScreen';
import { CardScanScreen } from '../screens/CardScanScreen';
import type { ScanPurpose } from '../types';

jest.mock('#/platform/paying/cardScanner', () => ({
  isCardScanSupported: jest.fn(),
  scanCard: jest.fn(),
}));

const CHECK = 'POST card-scan/check';
const payload = { number: '4242424242424242', isCardValid: true, cvc: '737' };
const ADDITION = { isCompleteCardAdd: true, traceId: 'trace' };

/** Tells the screen of its removal, as a stack does. */
const navigationOf = () => {
  let beforeRemove = () => {};
  const navigation = {
    isFocused: () => true,
    addListener: (_event: string, listener: () => void) => {
      beforeRemove = listener;
      return () => {};
    },
    goBack: () => {
      beforeRemove();
      NavigationService.goBack();
    },
  } as ScreenProps['navigation'];
  return { navigation, remove: () => beforeRemove() };
};

const start = async (answer: object = { isMatched: true }) => {
  const app = await startApp('olivia');
  app.backEnd.answers[CHECK] = answer;
  await app.send(listCards());
  NavigationService.navigate('cardScan');
  return app;
};
const check = (app: RunningApp, purpose: ScanPurpose) =>
  app.send(action(CARD_SCAN_REQUEST, { payload, ...purpose }));
const scanEvents = () =>
  recordedCalls('productAnalytics')
    .map(({ details }) => details.filter(Boolean))
    .filter(([name]) => String(name).startsWith('Scan Payment'));
const typesOf = ({ actions }: RunningApp) =>
  actions
    .map(({ type }) => type)
    .filter(type => /^(GO_BACK|QUEUE_TOAST|ID_VERIFICATION_REQUEST|.*SCAN_DONE)$/.test(type));

test.each([
  [{ isCardProvision: true, traceId: 'trace' }, { checkpoint: 'CARD_PROVISION' }],
  [ADDITION, { checkpoint: 'ADD_PAYMENT_MOBILE', traceId: 'trace' }],
  [
    { ...ADDITION, isPayNow: true },
    { checkpoint: 'PAYNOW_MOBILE', traceId: 'trace' },
  ],
  [{}, { checkpoint: 'OTB_CONFIRM' }],
])('a scan for %j is sent masked', async (purpose, fields) => {
  const app = await start();
  await check(app, purpose);
  expect(app.backEnd.callsOf(CHECK)[0].body).toEqual({
    ...fields,
    physicalCard: { maskedPan: '424242******4242', verified: true },
  });
});

describe('the prompt', () => {
  test.each([
    [{}, true],
    [ADDITION, false],
  ])('for %j names the preferred wallet in place of a card: %s', async (purpose, isWallet) => {
    const app = await start();
    await app.send(action('SET_APPLE_PAY_AVAILABILITY', { applePayAvailability: 'available' }), {
      type: 'CHANGE_PREFERRED_PAYMENT_METHOD_TO_APPLE_PAY_SUCCESS',
    });
    await app.show(<CardScanScreen navigation={navigationOf().navigation} {...purpose} />);
    expect(screen.queryByText(/••••/) === null).toBe(isWallet);
    expect(screen.queryByText('Apple Pay') !== null).toBe(isWallet);
  });

  test.each([
    ['is closed', true, async () => ({ action: 'canceled' }), 'cardScan', undefined],
    ['fails', true, () => Promise.reject(new Error('No camera')), 'cardScan', undefined],
    ['is missing', false, async () => ({ action: 'scanned', payload }), 'cardScanResult', true],
  ])('sends nothing when the scanner %s', async (_name, isSupported, scan, route, failed) => {
    jest.mocked(isCardScanSupported).mockResolvedValue(isSupported);
    jest.mocked(scanCard).mockImplementation(scan);
    const app = await start();
    await app.show(<CardScanScreen navigation={navigationOf().navigation} />);
    expect(screen.getByText(/•••• +4242/)).toBeTruthy();
    fireEvent.press(screen.getByText('Scan card'));
    await app.settle();
    expect([app.navigator.current(), Object(app.navigator.params()).failed]).toEqual([
      route,
      failed,
    ]);
    expect(app.backEnd.callsOf(CHECK)).toEqual([]);
    expect(scanEvents()).toEqual([['Scan Payment Clicked']]);
  });

  test.each([
    [true, []],
    [false, ['GO_BACK']],
  ])('removed after a scan: %s, tells %j', async (hasScanned, told) => {
    jest.mocked(isCardScanSupported).mockResolvedValue(true);
    jest.mocked(scanCard).mockResolvedValue({ action: 'scanned', payload });
    const app = await start();
    const { navigation, remove } = navigationOf();
    await app.show(<CardScanScreen navigation={navigation} {...ADDITION} />);
    if (hasScanned) fireEvent.press(screen.getByText('Scan card'));
    await app.settle();
    remove();
    await app.settle();
    expect(typesOf(app)).toEqual(told);
  });
});

describe('the result', () => {
  const show = (app: RunningApp, props: object) =>
    app.show(<CardScanResultScreen navigation={navigationOf().navigation} {...props} />);

  test.each([
    [ADDITION, ['COMPLETE_CARD_ADD_SCAN_DONE', 'GO_BACK'], 'tabRoot'],
    [
      { isCardProvision: true },
      ['ID_VERIFICATION_REQUEST', 'GO_BACK'],
      'lumoraCardSMSVerification',
    ],
    [{}, ['QUEUE_TOAST', 'GO_BACK'], 'tabRoot'],
  ])('of a match for %j closes itself with %j, and leads to %s', async (purpose, told, next) => {
    const app = await start();
    await check(app, purpose);
    await show(app, purpose);
    expect(typesOf(app)).toEqual(told);
    expect(app.navigator.current()).toBe(next);
    expect(scanEvents()).toEqual([['Scan Payment Matched']]);
  });

  test.each([
    [
      { isMatched: false, isRetryable: true },
      'Not Matched',
      /•••• 4242, or go back to Lumora Card/,
    ],
    [{ isMatched: false }, 'Rate Limit', /weren't able/],
    [reply(500), 'Other Reasons', /weren't able/],
  ])('of the answer %j waits for the consumer', async (answer, reason, text) => {
    const app = await start(answer);
    await check(app, {});
    await show(app, {});
    expect(screen.getByText(text)).toBeTruthy();
    expect(scanEvents()).toEqual([['Scan Payment Failed', { reason }]]);
    expect(typesOf(app)).toEqual([]);
  });

  it("without a scanner doesn't take an earlier match for its own", async () => {
    const app = await start();
    await check(app, ADDITION);
    await show(app, { ...ADDITION, failed: true });
    expect(screen.getByText(/weren't able/)).toBeTruthy();
    expect(typesOf(app)).toEqual([]);
  });
});
