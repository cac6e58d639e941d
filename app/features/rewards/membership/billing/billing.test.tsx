import { act, fireEvent, screen } from '@testing-library/react-native';

import { findVisit, takeFirstFee } from '#/backend/state/rewards/membership';
import { setLocale } from '#/core/i18n/locale';
import { NavigationService } from '#/core/navigation/NavigationService';
import { pressHardwareBack } from '#/platform/system/backHandler.web';
import { membershipStatus, PLAN } from '#/test/membership';
import { toastsOf } from '#/test/serviceCard';
import { showScreen } from '#/test/showScreen';
import { startApp } from '#/test/startApp';
import * as actions from '../actions';
import { getBillingCheckoutFormURL } from '../selectors';
import { LumoraCardAddCardForMembershipError } from './LumoraCardAddCardForMembershipError';
import { MembershipConfirmation } from './MembershipConfirmation';
import { MembershipConfirmPurchase } from './MembershipConfirmPurchase';

beforeAll(() => setLocale('en-US'));
afterEach(() => jest.restoreAllMocks());

const openReview = async () => {
  const app = await startApp('jordan');
  const url = () => getBillingCheckoutFormURL(app.getState());
  return { ...app, url, visit: () => findVisit(url()!.split('/').at(-1)!) };
};

const isDisabled = () => screen.getByTestId('confirmBtn').props.accessibilityState.disabled;

test('the price is agreed to once it and the page to pay on are known', async () => {
  const app = await openReview();
  app.backEnd.fail('GET billing-checkout-url', '500');
  await app.show(<MembershipConfirmPurchase />);
  expect(isDisabled()).toBe(true);
  expect(toastsOf(app)).toHaveLength(1);

  app.backEnd.mend();
  await app.send(actions.getMembershipCheckoutBillingUrl());
  expect(isDisabled()).toBe(false);
  const unpriced = { ...PLAN, priceValue: { amount: '', currency: 'USD' } };
  for (const eligiblePlans of [undefined, [unpriced]]) {
    await app.send(membershipStatus({ status: 'inactive', eligiblePlans }));
    expect(isDisabled()).toBe(true);
  }
});

test('who pays, and closes the page before it leads back, goes on', async () => {
  const app = await openReview();
  await app.show(<MembershipConfirmPurchase />);
  fireEvent.press(screen.getByTestId('confirmBtn'));
  await app.settle();
  const { onBrowserClose, ...page } = app.navigator.params() as { onBrowserClose: () => void };
  expect(page).toMatchObject({ url: app.url(), hideBrowserMenuAndControls: true });

  takeFirstFee(app.visit(), 'paid');
  onBrowserClose();
  await app.settle();
  expect(app.navigator.current()).toBe('membershipConfirmation');
});

test('a new application is paid on a new page', async () => {
  const app = await openReview();
  await app.show(<MembershipConfirmPurchase />);
  const used = app.url();
  await app.send(actions.createMembershipRequest({ last4Ssn: '1234' }));
  expect(app.url()).toMatch(/checkout/);
  expect(app.url()).not.toBe(used);
});

test.each([
  [MembershipConfirmPurchase, 'Program Opening Disclosure', 'accountDisclosureWebView'],
  [MembershipConfirmPurchase, 'Card Agreement', 'cardAgreementWebView', { plus: false }],
  [MembershipConfirmPurchase, 'Terms of Service', 'termsWebView'],
  [MembershipConfirmation, 'Card Agreement', 'cardAgreementWebView', { plus: true }],
  [
    MembershipConfirmation,
    'Payment Authorization',
    'cardAgreementWebView',
    { plus: true, anchor: 'payment-authorization' },
  ],
])('%p: the small print leads from "%s" to %s', async (Page, link, ...route) => {
  const navigate = jest.spyOn(NavigationService, 'navigate').mockReturnValue(undefined);
  showScreen(<Page />, {
    before: [membershipStatus({ status: 'inactive', eligiblePlans: [PLAN] })],
  });
  fireEvent.press(await screen.findByText(link));
  expect(navigate).toHaveBeenLastCalledWith(...route);
});

test.each([
  [true, 'We’ve issued you a refund on your first month’s fee of $9.99 that has been charged.'],
  [undefined, 'Contact support to get a refund'],
])('refunded %s: "%s", and the back button leads to the shop', (refunded, text) => {
  const dispatch = jest.spyOn(NavigationService, 'dispatch').mockReturnValue(undefined);
  const store = showScreen(<LumoraCardAddCardForMembershipError refunded={refunded} />, {
    before: [membershipStatus({ status: 'active', enrolledPlan: PLAN })],
  });
  // Who was refunded may be offered no other plan.
  act(() => void store.dispatch(membershipStatus({ status: 'refunded' })));
  expect(screen.getByText(text)).toBeTruthy();
  pressHardwareBack();
  expect(dispatch).toHaveBeenCalledWith(expect.objectContaining({ type: 'RESET' }));
});
