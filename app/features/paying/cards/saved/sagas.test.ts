import { walletOf } from '#/backend/state/paying/wallet';
import { navigateUnchecked } from '#/core/navigation/actions';
import { NavigationService } from '#/core/navigation/NavigationService';
import { signOut } from '#/features/comingIn/auth/actions';
import { refuse } from '#/test/fakeBackEnd';
import { type RunningApp, startApp } from '#/test/startApp';
import { deleteCard, listCards, updatePreferredCard } from '../actions';
import { getCards, getDefaultCard, getErrorKey } from '../selectors';

const DELETE = 'DELETE cards/*';
const PREFER = 'POST cards/*/preferred';
const REMOVE_SHEET = 'removePaymentMethodBottomSheet';
const PREFER_SHEET = 'preferredPaymentMethodBottomSheet';

const open = (...names: string[]) =>
  names.forEach(name => NavigationService.dispatch(navigateUnchecked(name)));

/** Jordan's first card pays orders; the last one doesn't. */
const start = async (...routes: string[]) => {
  const app = await startApp('jordan');
  await app.send(listCards());
  open('paymentMethods', 'paymentDetails', ...routes);
  const { cards } = walletOf(app.consumer);
  return { app, paying: cards[0].token, spare: cards.at(-1)!.token };
};
const toast = (app: RunningApp): string | undefined => app.find('QUEUE_TOAST')?.message.content;
const isListed = (app: RunningApp, token: string) =>
  getCards(app.getState()).some(card => card.token === token);

describe('removing a card', () => {
  test.each([
    ['profile', 'paymentMethods', 'You successfully removed My card'],
    ['in-store', REMOVE_SHEET, undefined],
  ] as const)('in the context %s ends on %s', async (context, route, text) => {
    const { app, spare } = await start(REMOVE_SHEET);
    await app.send(deleteCard(context, spare, 'My card'));
    expect([app.navigator.current(), toast(app), isListed(app, spare)]).toEqual([
      route,
      text,
      false,
    ]);
  });

  it('that pays an order puts the refusal in the place of the question', async () => {
    const { app, paying } = await start(REMOVE_SHEET);
    await app.send(deleteCard('profile', paying));
    expect(app.navigator.stack().slice(-2)).toEqual([
      'paymentDetails',
      'removePaymentMethodFailureBottomSheet',
    ]);
    expect(isListed(app, paying)).toBe(true);
  });

  it('that fails otherwise closes the question and says so', async () => {
    const { app, spare } = await start(REMOVE_SHEET);
    app.backEnd.fail(DELETE, 'no connection');
    await app.send(deleteCard('profile', spare));
    expect(app.navigator.current()).toBe('paymentDetails');
    expect(toast(app)).toMatch(/unable to complete/);
  });

  test.each(['paying', 'spare'] as const)(
    '(%s) leaves alone the screen that the consumer has gone to',
    async which => {
      const { app, ...tokens } = await start(REMOVE_SHEET);
      const release = app.backEnd.hold(DELETE);
      await app.send(deleteCard('profile', tokens[which], 'My card'));
      NavigationService.popToTop();
      open('profile');
      release();
      await app.settle();
      expect(app.navigator.current()).toBe('profile');
      expect(toast(app)).toBeDefined();
    },
  );
});

test('beside another removal whose answer is lost, both are told as made', async () => {
  const { app, spare } = await start();
  const { token } = walletOf(app.consumer).cards.at(-2)!;
  const arrive = app.backEnd.delay('GET consumers/cards');
  await app.send(listCards());
  app.backEnd.fail(DELETE, 'lost after accepted');
  await app.send(deleteCard('profile', spare, 'One'), deleteCard('profile', token, 'Two'));
  arrive();
  await app.settle();
  expect([isListed(app, spare), isListed(app, token)]).toEqual([false, false]);
  const texts = app.getState().toast.messages.map(({ content }) => content);
  expect(new Set(texts)).toEqual(
    new Set(['You successfully removed One', 'You successfully removed Two']),
  );
});

test.each([
  ['a removal that is read back', DELETE, 'GET consumers/cards', deleteCard],
  ['a preference that waits for another', PREFER, PREFER, updatePreferredCard],
] as const)('%s says nothing to who has signed out', async (_name, lost, held, change) => {
  const { app, paying, spare } = await start();
  app.backEnd.fail(lost, 'lost after accepted');
  app.backEnd.hold(held);
  await app.send(change('profile', spare), change('profile', paying));
  await app.send(signOut());
  await app.waitOut();
  expect(toast(app)).toBeUndefined();
  expect(getErrorKey(app.getState())).toBeFalsy();
});

describe('preferring a card', () => {
  it('is told as done where only the answer was lost', async () => {
    const { app, spare } = await start(PREFER_SHEET);
    app.backEnd.fail(PREFER, 'lost after accepted');
    await app.send(updatePreferredCard('profile', spare, 'My card', true));
    expect(getDefaultCard(app.getState())?.token).toBe(spare);
    expect(toast(app)).toBe('Your preferred payment is now My card');
  });

  it('in the profile returns to the list, and the kind follows', async () => {
    const { app, spare } = await start(PREFER_SHEET);
    walletOf(app.consumer).preferredMethod = 'TINDLE_PAY';
    await app.send(updatePreferredCard('profile', spare, 'My card', true));
    expect(app.navigator.current()).toBe('paymentMethods');
    expect(toast(app)).toBe('Your preferred payment is now My card');
    expect(getDefaultCard(app.getState())?.token).toBe(spare);
    expect(app.find('consumer/FETCH_CONSUMER_SUCCESS')?.data.preferredPaymentMethod).toBe(
      'CREDIT_CARD',
    );
  });

  it('that is refused stays on the question, and the old card stays preferred', async () => {
    const { app, paying, spare } = await start(PREFER_SHEET);
    app.backEnd.answers[PREFER] = refuse(412, 'precondition_failed');
    await app.send(updatePreferredCard('profile', spare, 'My card', true));
    expect(app.navigator.current()).toBe(PREFER_SHEET);
    expect(getDefaultCard(app.getState())?.token).toBe(paying);
    expect(toast(app)).toMatch(/unable to complete/);
  });

  it('in place of a bank account, in a store, says why and stays', async () => {
    const { app, spare } = await start('lumoraCardInStoreCheckout');
    await app.send(updatePreferredCard('in-store', spare, undefined, false, true));
    expect(app.navigator.current()).toBe('lumoraCardInStoreCheckout');
    expect(toast(app)).toMatch(/^Checking accounts can't be used with Lumora Card/);
  });
});
