import { navigateUnchecked } from '#/core/navigation/actions';
import { NavigationService } from '#/core/navigation/NavigationService';
import { action } from '#/core/state/actions';
import {
  GET_BANK_ACCOUNT_ELIGIBILITY_SUCCESS,
  GET_BANK_ACCOUNTS_SAVED_FAILURE,
  getBankAccountEligibility,
} from '#/features/paying/bankAccounts/actions';
import { startApp } from '#/test/startApp';
import { listCards } from '../actions';
import { navigateToBankAccount, navigateToPaymentMethod } from './actions';

test.each([
  ['paymentMethods', true, true, 'selectPaymentMethodBottomSheet', undefined],
  ['paymentMethods', false, true, 'addCard', { backRouteName: null }],
  ['paymentMethods', true, false, 'addCard', { backRouteName: null }],
  [
    'lumoraCardPaymentList',
    true,
    true,
    'lumoraCardAddNewCard',
    { backRouteName: 'lumoraCardInStore' },
  ],
])(
  'from %s, with a card: %s, with bank accounts: %s, a method is added on %s',
  async (from, hasCard, isBankOn, route, params) => {
    const app = await startApp('jordan', { flags: { 'ach-eligibility-enabled': isBankOn } });
    if (!hasCard) app.backEnd.answers['GET consumers/cards'] = [];
    await app.send(listCards());
    NavigationService.dispatch(navigateUnchecked(from));
    await app.send(navigateToPaymentMethod());
    expect([app.navigator.current(), app.navigator.params()]).toEqual([route, params]);
  },
);

test.each([
  [true, true, 'addBankAccount'],
  [false, true, 'bankAccountErrorAddBank'],
  [false, false, 'bankAccountErrorEligibility'],
])(
  'eligible: %s, after an error: %s, a bank account leads to %s',
  async (eligible, hasError, route) => {
    const app = await startApp('jordan');
    const failed = action(GET_BANK_ACCOUNTS_SAVED_FAILURE, { error: {} });
    const data = { eligible, orderDefault: true, manualPayment: true };
    if (hasError) await app.send(failed);
    await app.send(action(GET_BANK_ACCOUNT_ELIGIBILITY_SUCCESS, { data }), navigateToBankAccount());
    expect(app.navigator.current()).toBe(route);
  },
);

test('who tries again while it is asked anew whether they may link a bank account is not refused', async () => {
  const app = await startApp('jordan');
  await app.send(action(GET_BANK_ACCOUNTS_SAVED_FAILURE, { error: {} }));
  const release = app.backEnd.hold('GET bank-accounts/eligible');
  await app.send(getBankAccountEligibility(), navigateToBankAccount());
  release();
  await app.settle();
  expect(app.navigator.current()).toBe('addBankAccount');
});
