import { startApp } from '../../../test/startApp';
import { getBankAccountEligibility } from '../../bankAccounts/actions';
import { navigateUnchecked } from '../../navigation/actions';
import { NavigationService } from '../../navigation/NavigationService';
import { listCards } from '../actions';
import { navigateToBankAccount, navigateToPaymentMethod } from './actions';

const ELIGIBLE = 'GET bank-accounts/eligible';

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
    app.backEnd.answers[ELIGIBLE] = { eligible };
    if (hasError)
      await app.send({ type: 'GET_BANK_ACCOUNTS_SAVED_FAILURE', error: {} } as { type: string });
    await app.send(getBankAccountEligibility());
    await app.send(navigateToBankAccount());
    expect(app.navigator.current()).toBe(route);
  },
);
