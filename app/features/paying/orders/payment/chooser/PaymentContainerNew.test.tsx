import { act, fireEvent, screen } from '@testing-library/react-native';

import { walletOf } from '#/backend/state/paying/wallet';
import { action } from '#/core/state/actions';
import {
  GET_APPLE_PAY_PAYMENT_TOKEN_FAILURE,
  SET_APPLE_PAY_AVAILABILITY,
} from '#/features/paying/applePay/actions';
import type { ApplePayAvailability } from '#/features/paying/applePay/constants';
import {
  getBankAccountEligibility,
  getBankAccountsSavedAction,
  HANDLE_PLAID_START,
  type handlePlaidStart,
} from '#/features/paying/bankAccounts/actions';
import { listCards, updateBillingAddress } from '#/features/paying/cards/actions';
import { eventsNamed } from '#/test/orderPayments';
import { type RunningApp, startApp } from '#/test/startApp';
import { getOrderPaymentSchedules } from '../../actions';
import { PaymentContainerNew } from './PaymentContainerNew';
import type { ChooserProps } from './types';

const CARDS = 'GET consumers/cards';
const BY_WALLET = { paymentMethod: 'APPLE_PAY', paymentMethodId: null } as const;
const BY_BANK = { paymentMethod: 'ACH_BANK_ACCOUNT', paymentMethodId: 501 } as const;
const NO_FLAG = {
  isNewCard: false,
  isPayingWithApplePay: false,
  isPayingWithTindlePay: false,
  isPayingWithBankAccount: false,
};

interface Setting extends Partial<ChooserProps> {
  wallet?: ApplePayAvailability;
  before?: (app: RunningApp) => unknown;
}

const withoutCards = (app: RunningApp) => {
  app.backEnd.answers[CARDS] = [];
  return app.send(listCards());
};

/** Jordan pays an order that is on her card 4242. */
const open = async ({ wallet, before, ...props }: Setting = {}) => {
  const app = await startApp('jordan');
  if (wallet) await app.send(action(SET_APPLE_PAY_AVAILABILITY, { applePayAvailability: wallet }));
  await before?.(app);
  const cardOf = (digits: string) =>
    walletOf(app.consumer).cards.find(card => card.truncatedNumber === digits)!;
  const confirmAction = jest.fn();
  await app.show(
    <PaymentContainerNew
      routeName="orderPaymentMain"
      paymentMethod="CREDIT_CARD"
      paymentMethodId={cardOf('4242').token}
      orderPaymentType="PBI"
      confirmAction={confirmAction}
      {...props}
    />,
  );
  const press = async (element: ReturnType<typeof button>) => {
    fireEvent.press(element);
    await app.settle();
  };
  return {
    ...app,
    cardOf,
    confirmAction,
    press,
    choose: (name: string) => press(row(name)),
    confirm: async () => {
      await app.pass(500);
      await press(button());
    },
  };
};

const row = (name: string) => screen.getByRole('radio', { name: new RegExp(name) });
const button = () => screen.getByTestId('confirmPaymentMethodButton');
const expectChosen = (name: string) =>
  expect(screen.getByRole('radio', { checked: true })).toHaveTextContent(new RegExp(name));

const typeCard = () => {
  const fields = {
    cardNumber: '4111111111111111',
    cardHolderName: 'Jordan Reyes',
    cardValidDate: '12/39',
    cardSecurityCode: '737',
  };
  for (const [testID, text] of Object.entries(fields))
    fireEvent.changeText(screen.getByTestId(testID), text);
};

test('each kind of method is handed on alone, whatever was chosen before it', async () => {
  const app = await open({ wallet: 'available' });
  for (const name of ['6789', 'Tindle', 'Apple Pay', '0008']) {
    await app.choose(name);
    expectChosen(name);
    await app.confirm();
  }
  const { token, id } = app.cardOf('0008');
  const noCard = {
    ...NO_FLAG,
    cardParams: { token: '', cardSecurityCode: null },
    selectedBankAccountId: null,
  };
  expect(app.confirmAction.mock.calls.flat()).toEqual([
    { ...noCard, isPayingWithBankAccount: true, selectedBankAccountId: 501 },
    { ...noCard, isPayingWithTindlePay: true },
    { ...noCard, isPayingWithApplePay: true },
    { ...noCard, cardParams: { token, id, cardSecurityCode: null } },
  ]);
  expect(eventsNamed('Change Payment Method - V2')).toEqual(
    ['BankAccount', 'TindlePay', 'ApplePay', 'CreditCard'].map(method => ({ method, context: '' })),
  );
});

test('a double tap confirms once', async () => {
  const app = await open();
  fireEvent.press(button());
  await app.confirm();
  expect(app.confirmAction).toHaveBeenCalledTimes(1);
});

test('a card that needs its security code waits for all of it, and no other card gets that code', async () => {
  const app = await open();
  await app.choose('1005');
  await app.confirm();
  fireEvent.changeText(screen.getByTestId('savedCardSecurityCode'), '123');
  await app.confirm();
  expect(app.confirmAction).not.toHaveBeenCalled();
  fireEvent.changeText(screen.getByTestId('savedCardSecurityCode'), '1234');
  await app.confirm();
  await app.choose('4242');
  await app.confirm();
  expect(
    app.confirmAction.mock.calls.map(([choice]) => choice.cardParams.cardSecurityCode),
  ).toEqual(['1234', null]);
});

test('a card that its bank restricts says so and cannot be confirmed', async () => {
  const app = await open();
  await app.choose('7719');
  expect(screen.getByText(/^Pinecrest Savings has restricted their prepaid/)).toBeOnTheScreen();
  expect(button()).toBeDisabled();
});

test('a monthly plan takes debit cards only', async () => {
  await open({
    routeName: 'orderConsumerLendingPayment',
    orderPaymentType: 'PCL',
    wallet: 'available',
    before: app => app.send(getBankAccountsSavedAction()),
  });
  for (const name of ['Tindle', '0008', '1005', '6789']) expect(row(name)).toBeDisabled();
  expect(screen.queryByText('Apple Pay')).toBeNull();
  for (const note of [
    /only accepts debit cards/,
    /^Checking accounts cannot/,
    /^Cannot use American Express/,
  ]) {
    expect(screen.getByText(note)).toBeOnTheScreen();
  }
  expect(button()).toHaveTextContent('Confirm');
  expect(button()).toBeEnabled();
});

test("cards are judged by this order's schemes, not by those of the order opened before", async () => {
  await open({
    supportedCardTypes: ['VISA', 'AMEX'],
    before: app => app.send(getOrderPaymentSchedules(3903)),
  });
  expect(row('1005')).toBeEnabled();
  expect(row('0008')).toBeDisabled();
});

test('the choice outlives a reload of the order, and returns with a new list or a failed wallet', async () => {
  const app = await open({ wallet: 'available' });
  await app.choose('0008');
  await app.send(getOrderPaymentSchedules(3921));
  expectChosen('0008');
  await app.send(listCards());
  expectChosen('4242');
  await app.choose('Apple Pay');
  await app.send({ type: GET_APPLE_PAY_PAYMENT_TOKEN_FAILURE });
  expectChosen('4242');
  expect(app.getState().order.applePayCardAccepted).toBe(true);
});

test.each<[string, Setting]>([
  ['4242', {}],
  ['6789', BY_BANK],
  ['Tindle', { paymentMethod: 'TINDLE_PAY', paymentMethodId: 'any' }],
  ['Apple Pay', BY_WALLET],
])('a change from %s is confirmed only to another method', async (name, current) => {
  const app = await open({
    ...current,
    wallet: 'available',
    routeName: 'orderChangePaymentMethod',
    buttonDisabledUntilSelectionChanges: true,
  });
  expectChosen(name);
  expect(button()).toBeDisabled();
  await app.choose('0008');
  expect(button()).toBeEnabled();
  await app.choose(name);
  expect(button()).toBeDisabled();
});

test('where a bank account may not pay, its order opens on the preferred card', async () => {
  await open({
    ...BY_BANK,
    before: app => {
      app.backEnd.answers['GET bank-accounts/eligible'] = {
        eligible: true,
        orderDefault: true,
        manualPayment: false,
      };
      return app.send(getBankAccountEligibility());
    },
  });
  expectChosen('4242');
  expect(row('6789')).toBeDisabled();
});

test('an order on wallet pay has no button on a phone without it', async () => {
  const app = await open({ ...BY_WALLET, wallet: 'notAvailable' });
  expect(screen.getByText(/^This device does not support/)).toBeOnTheScreen();
  expect(screen.queryByTestId('confirmPaymentMethodButton')).toBeNull();
  await app.choose('4242');
  expect(button()).toBeEnabled();
});

test('beside an empty wallet, a bank account still pays as one and the wallet does not', async () => {
  const app = await open({ ...BY_WALLET, wallet: 'availableNoUsablePaymentMethod' });
  expect(button()).toBeDisabled();
  await app.choose('6789');
  await app.confirm();
  expect(app.confirmAction.mock.lastCall[0]).toMatchObject({ isPayingWithBankAccount: true });
});

test('after a new card, the next payment starts at the saved methods', async () => {
  const app = await open();
  await app.press(screen.getByRole('tab', { name: 'New payment method' }));
  screen.unmount();
  expect(app.getState().cards.newCardTabSelected).toBe(false);
});

describe('without saved cards', () => {
  test('the form stands alone and gives a new card, with the address picked last', async () => {
    const app = await open({ before: withoutCards });
    expect(screen.queryByRole('tab')).toBeNull();
    typeCard();
    await app.send(
      updateBillingAddress({
        street1: '7 Elm Street',
        city: 'Austin',
        state: 'TX',
        postcode: '73301',
        country: 'US',
      }),
    );
    await app.press(screen.getByTestId('submitCardBtn'));
    expect(app.confirmAction.mock.lastCall[0]).toMatchObject({
      ...NO_FLAG,
      isNewCard: true,
      cardParams: { cardNumber: '4111111111111111', address: { street1: '7 Elm Street' } },
    });
    screen.unmount();
    expect(app.getState().cards.newCard.cardNumber).toBeUndefined();
  });

  test('the bank account that an order is charged to can pay', async () => {
    const app = await open({ ...BY_BANK, before: withoutCards });
    expectChosen('6789');
    await app.confirm();
    expect(app.confirmAction.mock.lastCall[0]).toMatchObject({ selectedBankAccountId: 501 });
  });

  test('an account that was just linked can pay', async () => {
    const app = await open({ before: withoutCards });
    await app.press(screen.getByTestId('addBankAccountButton'));
    const { callback } = app.find(HANDLE_PLAID_START) as ReturnType<typeof handlePlaidStart>;
    const [account] = app.getState().bankAccount.accountSaved.accounts!;
    act(() => callback!({ data: { account } }));
    await app.confirm();
    expect(app.confirmAction.mock.lastCall[0]).toMatchObject({
      ...NO_FLAG,
      isPayingWithBankAccount: true,
      selectedBankAccountId: 501,
    });
  });

  test('a list that failed says so and can be asked for again', async () => {
    const app = await open({
      before: async running => {
        await withoutCards(running);
        delete running.backEnd.answers[CARDS];
        running.backEnd.fail(CARDS, '500');
        await running.send(listCards());
      },
    });
    app.backEnd.mend();
    await app.press(screen.getByRole('button', { name: /refresh|try again/i }));
    expect(row('4242')).toBeChecked();
  });
});
