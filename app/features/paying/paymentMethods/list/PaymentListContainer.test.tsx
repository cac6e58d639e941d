import { fireEvent, screen, within } from '@testing-library/react-native';

import { SHOW_APPLE_PAY_TOOL_TIP } from '#/features/paying/applePay/actions';
import { getShowApplePayToolTip } from '#/features/paying/applePay/selectors';
import { updatePreferredBankRequest } from '#/features/paying/bankAccounts/actions';
import { FETCH_CARDS_CONFIGURATION_SUCCESS } from '#/features/paying/cards/actions';
import { eventsNamed } from '#/test/paymentMethods';
import { startApp } from '#/test/startApp';
import { PaymentListContainer } from './PaymentListContainer';

const row = (name: RegExp) => screen.getByRole('button', { name });
const showsBadge = (name: RegExp) => within(row(name)).queryByText('Preferred') !== null;

test('only the method of the preferred kind has the badge', async () => {
  const app = await startApp('jordan');
  await app.show(<PaymentListContainer />);
  expect([showsBadge(/4242/), showsBadge(/6789/)]).toEqual([true, false]);
  await app.send(updatePreferredBankRequest(501));
  expect([showsBadge(/4242/), showsBadge(/6789/)]).toEqual([false, true]);
});

test('cards of unsupported brands open nothing, and American Express says why', async () => {
  const app = await startApp('jordan');
  await app.show(<PaymentListContainer />);
  const onlyVisa = [{ name: 'VISA', regex: '', supported: true }];
  await app.send({ type: FETCH_CARDS_CONFIGURATION_SUCCESS, data: onlyVisa } as never);
  expect(screen.getAllByText(/^Cannot use American Express/)).toHaveLength(1);

  expect(screen.queryByRole('button', { name: /1005/ })).toBeNull();
  fireEvent.press(row(/7719/));
  expect(app.navigator.params()).toMatchObject({ card: { truncatedNumber: '7719' } });
});

test('the view is logged with the cards alone', async () => {
  const app = await startApp('ontime');
  await app.show(<PaymentListContainer />);
  expect(eventsNamed('Viewed Profile Payment Method').at(-1)).toMatchObject({
    financialInstruments: [
      { type: 'DEBIT', provider: 'VISA', lastFour: '4242' },
      { type: 'CREDIT', provider: 'MASTERCARD', lastFour: '0008' },
    ],
  });
});

test.each([true, false])(
  'with bank linking %s, an empty list asks for and speaks of banks or not',
  async isOn => {
    const app = await startApp('first', {
      flags: { 'ach-eligibility-enabled': isOn, 'apple-pay-standard': false },
    });
    await app.show(<PaymentListContainer />);
    expect(screen.getByText(/no active payment methods/)).toBeVisible();
    expect(screen.queryByText(/link checking accounts/) !== null).toBe(isOn);
    expect(app.backEnd.callsOf('GET consumers/bank-accounts').length > 0).toBe(isOn);
  },
);

test('before the cards are known, nothing is listed or added without them', async () => {
  const app = await startApp('jordan');
  const release = app.backEnd.hold('GET consumers/cards');
  await app.show(<PaymentListContainer />);
  expect(app.getState().bankAccount.accountSaved.accounts).toHaveLength(1);
  expect(screen.queryByRole('button')).toBeNull();

  release();
  await app.settle();
  fireEvent.press(row(/Add payment method/));
  expect(app.navigator.current()).toBe('selectPaymentMethodBottomSheet');
});

test('wallet pay alone is a payment method', async () => {
  const app = await startApp('first');
  await app.show(<PaymentListContainer />);
  expect(row(/Apple/)).toBeVisible();
  expect(screen.queryByText(/no active payment methods/)).toBeNull();
});

test('a list that failed is not told as empty', async () => {
  const app = await startApp('olivia', { flags: { 'apple-pay-standard': false } });
  app.backEnd.fail('GET consumers/cards', '500');
  await app.show(<PaymentListContainer />);
  expect(screen.getByText(/^Sorry/)).toBeVisible();
  expect(screen.queryByText(/no active payment methods/)).toBeNull();
  expect(row(/Add payment method/)).toBeEnabled();
});

test("opening the list hides the wallet's tooltip", async () => {
  const app = await startApp('jordan');
  await app.send({ type: SHOW_APPLE_PAY_TOOL_TIP });
  await app.show(<PaymentListContainer />);
  expect(getShowApplePayToolTip(app.getState())).toBe(false);
});

test.each([
  { isOn: true, isEligible: true, isOffered: true },
  { isOn: true, isEligible: false, isOffered: false },
  { isOn: false, isEligible: true, isOffered: false },
])(
  'a pay day with the flag $isOn, eligible $isEligible',
  async ({ isOn, isEligible, isOffered }) => {
    const app = await startApp('ontime', { flags: { 'preferred-payment-day-enabled-app': isOn } });
    app.backEnd.answers['GET consumers/preferred-payment-day'] = { isEligible };
    await app.show(<PaymentListContainer />);
    expect(screen.queryByRole('header', { name: 'Preferred payment day' }) !== null).toBe(
      isOffered,
    );
  },
);
