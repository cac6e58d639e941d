/*
 * Covers the payment method row: the text for each kind of method, what a press leads to, and when
 * a bank account warns. The text cases draw the V1 component through showScreen, while the others
 * show the V2 component in a started app and look at its actions and navigation.
 */
import { screen, userEvent } from '@testing-library/react-native';

import { setLocale } from '#/core/i18n/locale';
import { getBankAccountsSaved } from '#/features/paying/bankAccounts/selectors';
import { LIST_CARDS_REQUEST } from '#/features/paying/cards/actions';
import { showScreen } from '#/test/showScreen';
import { startApp } from '#/test/startApp';
import type { OrderPaymentMethod } from '../../answers';
import { OrderPaymentMethodInfo as MethodInfoV1 } from '../v1/OrderPaymentMethodInfo';
import { OrderPaymentMethodInfo } from '../v2/OrderPaymentMethodInfo';

const order = { orderId: 7, orderTitle: 'ONLINE # 7', orderPaid: false };
const card = { brand: 'VISA', truncatedNumber: '4242', expiry: '2027-04-30' };
const row = () => screen.getByTestId('orderPaymentMethod');

beforeAll(() => setLocale('en-US'));

// The row's texts are joined with nothing between them, so the number 4242 and the expiry 04/2027
// read "424204/2027". The MC case pins the rule that a two-letter brand is dropped.
test.each<[OrderPaymentMethod | undefined, string]>([
  [undefined, 'No payment details'],
  [{ ...card, method: 'CREDIT_CARD' }, '•••• 424204/2027'],
  [{ ...card, method: 'APPLE_PAY' }, 'PayVisa 4242'],
  [{ ...card, method: 'APPLE_PAY', brand: 'MC' }, 'Pay4242'],
  [{ ...card, method: 'TINDLE_PAY', tindletag: '$jo' }, 'Tindle$jo'],
  [{ ...card, method: 'ACH_BANK_ACCOUNT', issuingBank: 'Bay', numberMask: '89' }, 'Bay •••• 89'],
])('%j reads "%s"', (paymentMethod, text) => {
  showScreen(<MethodInfoV1 {...order} paymentMethod={paymentMethod} />);
  expect(row()).toHaveTextContent(text);
});

// No payment method is passed, so this also proves that an order without one can be given one.
// Paid or not decides all three checks: the word "Change", the request for cards and the
// navigation.
test.each([false, true])('the method can be changed unless the order is paid (%s)', async paid => {
  const app = await startApp('jordan');
  await app.show(<OrderPaymentMethodInfo {...order} orderPaid={paid} />);
  await userEvent.press(row());
  expect(!!screen.queryByText('Change')).toBe(!paid);
  expect(!!app.find(LIST_CARDS_REQUEST)).toBe(!paid);
  expect(app.navigator.screens).toEqual(paid ? [] : ['orderChangePaymentMethod']);
});

// Only a saved account that isn't LINKED should warn. For "unknown" no account is found, and the
// id falls back to "other", which should match nothing.
test.each([
  ['UNLINKED', 1],
  ['LINKED', 0],
  ['unknown', 0],
])('a bank account that is %s gives %i warnings', async (status, warnings) => {
  const app = await startApp(status === 'LINKED' ? 'jordan' : 'relink');
  const saved = getBankAccountsSaved(app.getState())?.find(account => account.status === status);
  const paymentMethod = { method: 'ACH_BANK_ACCOUNT', id: saved?.id ?? 'other' } as const;
  await app.show(<OrderPaymentMethodInfo {...order} paymentMethod={paymentMethod} />);
  // Checks the set-up. If the fixture lost its LINKED account, the id would become "other" and the
  // case would still count 0 warnings without testing a linked account.
  expect(!!saved).toBe(status !== 'unknown');
  expect(app.actions.filter(({ type }) => type === 'QUEUE_TOAST')).toHaveLength(warnings);
});
