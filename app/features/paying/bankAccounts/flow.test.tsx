/*
 * Plays the bank account flows through a started app against a fake back end. Actions go in
 * through app.send, then the state, the toasts, the navigator and the recorded calls are checked.
 * Some tests change the wallet on the back end directly, and the app learns of it with the next
 * list. Others make calls fail, or hold their answers back, to check what late, lost and failed
 * answers do to the message, the screen and the account.
 */
import { screen, userEvent } from '@testing-library/react-native';

import { prefer, walletOf } from '#/backend/state/paying/wallet';
import { navigateUnchecked } from '#/core/navigation/actions';
import { NavigationService } from '#/core/navigation/NavigationService';
import { removeAllToasts } from '#/core/sharedComponents/toast/actions';
import { fetchConsumer } from '#/features/account/consumer/actions';
import { getConsumer } from '#/features/account/consumer/selectors';
import { EVERY_FAULT } from '#/test/fakeBackEnd';
import { startApp } from '#/test/startApp';
import {
  deleteBankAccountRequest,
  getBankAccountEligibility,
  getBankAccountsSavedAction,
  getPlaidUpdateToken,
  handlePlaidRelinkSuccess,
  updatePreferredBankRequest,
} from './actions';
import { closePendingScreen } from './closePendingScreen';
import { BankAccountPaymentSuccessPending } from './screens/BankAccountPaymentSuccessPending';
import {
  getBankAccountError,
  getBankAccountPayNowEligibility,
  getBankAccountsSaved,
  getBankAccountUpdateToken,
  getHasUnlinkedAccount,
} from './selectors';
import type { BankAccountRecord } from './types';

type App = Awaited<ReturnType<typeof startApp>>;

const LIST = 'GET consumers/bank-accounts';
const FAILED = { type: 'FAILURE' };

const toasts = (app: App) => app.getState().toast.messages;
/**
 * The fixed id tells the warning about broken links from other toasts.
 */
const warnings = (app: App) => toasts(app).filter(({ id }) => id === 'unlinked-toast');

/** On the details of an account. The first is linked, the link of the second has broken. */
const openDetails = async (index: number) => {
  const app = await startApp('relink');
  // The list has to be loaded first, as the record is then taken from the store.
  await app.send(getBankAccountsSavedAction());
  const bankAccount = getBankAccountsSaved(app.getState())![index];
  // The methods screen lies under the details, so closing the details leads back to it.
  NavigationService.navigate('paymentMethods');
  NavigationService.navigate('paymentDetails', { bankAccount });
  return { app, bankAccount };
};

test('each broken link is warned of once, until it is mended or the list says so itself', async () => {
  const app = await startApp('relink');
  const list = () => app.send(getBankAccountsSavedAction());
  const [linked, broken] = walletOf(app.consumer).bankAccounts;
  await list();
  // Matching against an array checks its length too, so this means exactly one warning.
  expect(warnings(app)).toMatchObject([{ duration: 'INDEFINITE', postion: 'BOTTOM' }]);
  // Mended on the back end alone; the next list must take the warning away.
  broken.status = 'LINKED';
  await list();
  expect(warnings(app)).toHaveLength(0);

  // Now the other account breaks, which is a new reason to warn.
  linked.status = 'UNLINKED';
  await list();
  warnings(app)[0].onCtaPress?.();
  await app.settle();
  expect(app.navigator.stack().slice(-2)).toEqual(['profile', 'paymentMethods']);
  expect(warnings(app)).toHaveLength(0);
  // The methods screen is open by now and shows the accounts itself, so this fresh break gives no
  // toast.
  broken.status = 'UNLINKED';
  await list();
  expect(warnings(app)).toHaveLength(0);
});

test('a failed list keeps the accounts and takes the eligibility away until it is asked again', async () => {
  const { app } = await openDetails(0);
  // Loaded first, so that the missing eligibility below is a loss and not just the starting state.
  await app.send(getBankAccountEligibility());
  app.backEnd.fail(LIST, 'no connection');
  await app.send(getBankAccountsSavedAction());
  expect(getBankAccountsSaved(app.getState())).toHaveLength(2);
  expect(getBankAccountError(app.getState())?.key).toBe('generic_error');
  expect(getBankAccountPayNowEligibility(app.getState())).toBeUndefined();

  await app.send(getBankAccountEligibility());
  expect(getBankAccountError(app.getState())).toBeNull();
  expect(getBankAccountPayNowEligibility(app.getState())).toBe(true);
});

// Both changes go through the same tests. The last field tells what is left: after deleting
// Bayside Bank, one of two accounts remains and the preferred kind falls back to the card.
describe.each([
  {
    call: 'PUT bank-accounts/*/preferred',
    index: 0,
    toAction: ({ id }: BankAccountRecord) => updatePreferredBankRequest(id),
    toast: /^Your preferred payment is now Bayside Bank •••• 6789/,
    after: { preferredKind: 'ACH_BANK_ACCOUNT', accounts: 2 },
  },
  {
    call: 'DELETE bank-accounts/*',
    index: 0,
    toAction: deleteBankAccountRequest,
    toast: /Bayside Bank •••• 6789/,
    after: { preferredKind: 'CREDIT_CARD', accounts: 1 },
  },
])('$call', ({ call, index, toAction, toast, after }) => {
  test('is sent once, told, and closes the details', async () => {
    const { app, bankAccount } = await openDetails(index);
    // Sent twice at once, like a double press; the second must not reach the back end.
    await app.send(toAction(bankAccount), toAction(bankAccount));
    expect(app.backEnd.callsOf(call)).toHaveLength(1);
    expect(toasts(app)[0]).toMatchObject({
      type: 'SUCCESS',
      content: expect.stringMatching(toast),
    });
    expect(app.navigator.current()).toBe('paymentMethods');
    expect({
      preferredKind: getConsumer(app.getState()).preferredPaymentMethod,
      accounts: getBankAccountsSaved(app.getState())?.length,
    }).toEqual(after);
  });

  test.each(EVERY_FAULT)('%s is told as it really ended', async fault => {
    const { app, bankAccount } = await openDetails(index);
    app.backEnd.fail(call, fault);
    // Clearing the toasts first keeps the warning about the broken link from being taken for the
    // outcome.
    await app.send(removeAllToasts(), toAction(bankAccount));
    await app.waitOut();
    // With this fault the back end has made the change and only its answer is lost, so the
    // consumer must be told of a success.
    const isDone = fault === 'lost after accepted';
    expect(toasts(app)[0]).toMatchObject(isDone ? { type: 'SUCCESS' } : FAILED);
    expect(app.navigator.current()).toBe(isDone ? 'paymentMethods' : 'paymentDetails');
  });

  test('beside the same for another account, with old answers under way', async () => {
    const { app, bankAccount } = await openDetails(index);
    const { bankAccounts } = walletOf(app.consumer);
    // A third account with an id of its own, known at first to the back end only.
    const other = { ...bankAccounts[0], id: 503, numberMask: '0503' };
    bankAccounts.push(other);
    // The list and the consumer are asked for before the changes but arrive after them, and must
    // not bring the old state back.
    const arrive = app.backEnd.delay(LIST, 'GET v1/consumers');
    await app.send(getBankAccountsSavedAction(), fetchConsumer());
    // The other account's fields lie over a full record, so this one has id 503 and still
    // everything a record needs.
    await app.send(toAction({ ...bankAccount, ...other }), toAction(bankAccount));
    arrive();
    await app.settle();
    // The rule of sending once holds per account, so two accounts make two calls.
    expect(app.backEnd.callsOf(call)).toHaveLength(2);
    // Compared with the back end's own wallet, so the app has to agree with it on order, ids and
    // the preferred mark.
    expect(getBankAccountsSaved(app.getState())).toMatchObject(
      walletOf(app.consumer).bankAccounts.map(({ id, preferred }) => ({ id, preferred })),
    );
    expect(getConsumer(app.getState()).preferredPaymentMethod).toBe(after.preferredKind);
  });

  test('closes no other screen once the details were left', async () => {
    const { app, bankAccount } = await openDetails(index);
    // Holding the answer lets the consumer leave the details before the change is done.
    const release = app.backEnd.hold(call);
    await app.send(toAction(bankAccount));
    NavigationService.goBack();
    release();
    await app.settle();
    // Going back once more on success would have closed the methods screen as well.
    expect(app.navigator.current()).toBe('paymentMethods');
  });
});

test('a change of the preferred account that fails is told so, though another account pays', async () => {
  const { app, bankAccount } = await openDetails(0);
  const wallet = walletOf(app.consumer);
  // The preferred kind is already a bank account, though the second one. Looking at the kind alone
  // would take the failed change for done.
  wallet.preferredMethod = 'ACH_BANK_ACCOUNT';
  prefer(wallet.bankAccounts, wallet.bankAccounts[1]);
  app.backEnd.fail('PUT bank-accounts/*/preferred', 'no connection');
  await app.send(removeAllToasts(), updatePreferredBankRequest(bankAccount.id));
  expect(toasts(app)).toMatchObject([FAILED]);
});

test.each([
  {
    fails: false,
    toast: { type: 'SUCCESS', content: expect.stringContaining('Harbor Credit Union •••• 2048') },
  },
  { fails: true, toast: { ...FAILED, content: expect.stringContaining("couldn't re-link") } },
])('a renewed link whose check fails: $fails', async ({ fails, toast }) => {
  const { app, bankAccount } = await openDetails(1);
  NavigationService.navigate('updateBankAccountBottomSheet', { bankAccount });
  // Only the check after the relink fails; the renewed link itself has been handed over.
  if (fails) app.backEnd.fail('POST bank-accounts/validate', '500');
  await app.send(handlePlaidRelinkSuccess({ publicToken: 'renewed' }, bankAccount));
  // The sheet and the details under it are closed in both cases, even when the check fails.
  expect(app.navigator.current()).toBe('paymentMethods');
  expect(toasts(app)[0]).toMatchObject(toast);
  // The account counts as unlinked exactly when its check failed.
  expect(getHasUnlinkedAccount(app.getState())).toBe(fails);
});

test("a second relink never starts with the first account's token", async () => {
  const { app } = await openDetails(1);
  await app.send(getPlaidUpdateToken('501'));
  expect(getBankAccountUpdateToken(app.getState())).toMatch(/^update-/);
  // No new token can arrive while this is held, so the null below shows that the request itself
  // clears the old one.
  app.backEnd.hold('POST create-update-token');
  await app.send(getPlaidUpdateToken('502'));
  expect(getBankAccountUpdateToken(app.getState())).toBeNull();
});

test('nor with its token that comes late', async () => {
  const { app } = await openDetails(1);
  const TOKEN = 'POST create-update-token';
  // Each token is the id of the account it was asked for, which shows whose token ends up in the
  // state.
  app.backEnd.answers[TOKEN] = ({ body }) => ({ plaidLinkToken: Object(body).achBankAccountId });
  const release = app.backEnd.hold(TOKEN);
  await app.send(getPlaidUpdateToken('501'));
  // The second request is answered while the first still waits, so the token for 501 arrives last
  // and must be dropped.
  app.backEnd.mend();
  await app.send(getPlaidUpdateToken('502'));
  release();
  await app.settle();
  expect(getBankAccountUpdateToken(app.getState())).toBe('502');
});

test.each([
  { paidFrom: 'orderMain', stack: ['tabRoot', 'orderMain'] },
  { paidFrom: 'ordersManagement', stack: ['tabRoot', 'ordersManagement', 'orderMain'] },
])(
  "paid from $paidFrom, the pending screen's cross leads to the order, and never back to itself",
  async ({ paidFrom, stack }) => {
    const app = await startApp('jordan');
    const order = { orderId: 1001, orderPaid: true };
    NavigationService.dispatch(navigateUnchecked(paidFrom));
    NavigationService.navigate('bankAccountPaymentSuccessPending', { ...order, amount: '$35.50' });
    closePendingScreen(order);
    // The second press finds the pending screen gone and does nothing, hence the single toast
    // below.
    closePendingScreen(order);
    // From the order, going back uncovers the order already there; from the list, the order is
    // opened on top of it. The amount isn't passed on in either case.
    expect([app.navigator.stack(), app.navigator.params()]).toEqual([stack, order]);
    expect(toasts(app)).toMatchObject([{ content: 'Your payment is now pending' }]);
  },
);

test('closing the pending screen tells so and returns to the order', async () => {
  const app = await startApp('jordan');
  const params = { amount: '$35.50', orderId: 1001, orderPaid: false };
  NavigationService.navigate('orderMain', { orderId: 1001 });
  NavigationService.navigate('bankAccountPaymentSuccessPending', params);
  // Rendered with the same params as the route, so the press on its button acts on the stack built
  // above.
  await app.show(<BankAccountPaymentSuccessPending {...params} />);
  await userEvent.press(screen.getByTestId('closePendingScreenButton'));
  expect(toasts(app)).toMatchObject([{ type: 'SUCCESS', content: 'Your payment is now pending' }]);
  expect(app.navigator.current()).toBe('orderMain');
});
