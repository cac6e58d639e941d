/*
 * Runs the whole app against a simulated phone and checks what the sagas leave in the state. It
 * covers finding the wallet at log-in and after a return to the app, making it the preferred
 * method, and the tooltip that shows only once. The phone is set up before the app starts, because
 * the log-in already runs the first availability check.
 */
import * as platform from '#/core/helpers/platform';
import { NavigationService } from '#/core/navigation/NavigationService';
import { deviceActions } from '#/features/service/device/actions';
import { recordedCalls } from '#/platform/measuring/calls.web';
import { ApplePayHelper } from '#/platform/paying/applePayHelper';
import { startApp } from '#/test/startApp';
import {
  changePreferredPaymentMethodAsApplePay,
  openAppleWallet,
  triggerShowApplePayTooltip,
  updateApplePayAvailability,
} from './actions';
import {
  getApplePayAvailability,
  getIsApplePayPayNowPossibleAndUsable,
  getIsApplePayPreferredPaymentMethod,
  getIsApplePayStandardPossibleAndUsable,
  getIsApplePayStandardPossibleButNotUsable,
  getShowApplePayToolTip,
} from './selectors';

// Spreading the real module into a plain object gives playPhone an isIOS property that it can
// replace.
jest.mock('#/core/helpers/platform', () => ({
  ...jest.requireActual('#/core/helpers/platform'),
  __esModule: true,
}));

/**
 * By default the phone is an iPhone that can pay and holds a card; each test names only what
 * differs. Calling it again in mid-test changes the phone under the running app.
 */
const playPhone = ({ isIOS = true, canPay = true, hasCard = true } = {}) => {
  jest.replaceProperty(platform, 'isIOS', isIOS);
  jest.spyOn(ApplePayHelper, 'canMakePayments').mockImplementation(tell => tell(canPay));
  jest
    .spyOn(ApplePayHelper, 'canMakePaymentsUsingNetworks')
    .mockImplementation(tell => tell(hasCard));
};

beforeEach(() => playPhone());

// The flag matters as much as the device: an able iPhone with the flag off is still
// "notAvailable". The four flags of phone and app give "available" only when all agree.
test.each([
  [{ isIOS: false }, true, 'notAvailable'],
  [{}, false, 'notAvailable'],
  [{ canPay: false }, true, 'notAvailable'],
  [{ hasCard: false }, true, 'availableNoUsablePaymentMethod'],
  [{}, true, 'available'],
])('on %j with the flag %s, the log-in finds the wallet %s', async (phone, isOn, availability) => {
  playPhone(phone);
  const app = await startApp('jordan', { flags: { 'apple-pay-servicing': isOn } });
  expect(getApplePayAvailability(app.getState())).toBe(availability);
  // Off iOS the native helper must not be asked at all.
  expect(jest.mocked(ApplePayHelper).canMakePayments.mock.calls.length > 0).toBe(platform.isIOS);
});

test('a card that is added to the wallet is found on the way back, for the uses that are on', async () => {
  playPhone({ hasCard: false });
  jest.spyOn(ApplePayHelper, 'openAppleWallet').mockImplementation(done => done());
  const app = await startApp('jordan', { flags: { 'apple-pay-pay-now': false } });
  expect(getIsApplePayStandardPossibleButNotUsable(app.getState())).toBe(true);

  // The current route decides the context that is logged with the press, so the test goes to a
  // known screen first.
  NavigationService.navigate('lumoraCardPaymentList');
  await app.send(openAppleWallet());
  expect(recordedCalls('productAnalytics').map(({ details }) => details)).toContainEqual([
    'Pressed Setup Apple Pay',
    expect.objectContaining({ context: 'lumoraCardPaymentMethods' }),
  ]);

  // The card now exists, but the state learns of it only through the check that the foreground
  // action starts.
  playPhone();
  await app.send({ type: deviceActions.APP_DID_ENTER_FOREGROUND });
  expect(getIsApplePayStandardPossibleAndUsable(app.getState())).toBe(true);
  // The card is found for this use as well, yet its own flag is off.
  expect(getIsApplePayPayNowPossibleAndUsable(app.getState())).toBe(false);
});

test('the wallet counts as preferred only while it holds a card', async () => {
  const app = await startApp('jordan');
  await app.send(changePreferredPaymentMethodAsApplePay('profile'));
  expect(getIsApplePayPreferredPaymentMethod(app.getState())).toBe(true);
  expect(app.getState().consumer.preferredPaymentMethod).toBe('APPLE_PAY');

  // The stored preference isn't undone here; the selector stops honouring it once the check finds
  // no card.
  playPhone({ hasCard: false });
  await app.send(updateApplePayAvailability());
  expect(getIsApplePayPreferredPaymentMethod(app.getState())).toBe(false);
});

test('the tooltip shows once, for 15 seconds, however often it is triggered', async () => {
  const app = await startApp('jordan', { flags: { 'direct-to-wallet': false } });
  await app.send(triggerShowApplePayTooltip());
  await app.pass(14_000);
  // This comes at 14 seconds and must neither extend the first run nor end it. The next second
  // completes the 15, and the tooltip goes.
  await app.send(triggerShowApplePayTooltip());
  expect(getShowApplePayToolTip(app.getState())).toBe(true);
  await app.pass(1000);
  expect(getShowApplePayToolTip(app.getState())).toBe(false);

  // The first run has left its mark in storage, so this trigger shows nothing.
  await app.send(triggerShowApplePayTooltip());
  expect(getShowApplePayToolTip(app.getState())).toBe(false);
});

// Each case breaks one condition of the tooltip and leaves the others as they are.
test.each([
  ['the wallet is preferred already', false, [changePreferredPaymentMethodAsApplePay()]],
  ['the card goes straight to the wallet', true, []],
])('no tooltip where %s', async (_reason, isDirect, before) => {
  const app = await startApp('jordan', { flags: { 'direct-to-wallet': isDirect } });
  await app.send(...before);
  await app.send(triggerShowApplePayTooltip());
  expect(getShowApplePayToolTip(app.getState())).toBe(false);
});
