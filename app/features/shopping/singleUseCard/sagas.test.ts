import { placeOrder } from '#/backend/state/orders/placeOrder';
import { sendPush } from '#/backend/state/push';
import { issueCard } from '#/backend/state/shopping/checkouts';
import { NavigationService } from '#/core/navigation/NavigationService';
import { ZENDESK_SHOW_HELP_CENTER } from '#/features/service/helpCentre/actions';
import { reply } from '#/test/fakeBackEnd';
import { merchant, newCheckout, openBrowserWithCard, usd } from '#/test/singleUseCard';
import { type RunningApp, startApp } from '#/test/startApp';
import { cancelCard } from './changeCard';
import { forgetCard, keepCard } from './keptCard';
import type { SingleUseCardTokens } from './types';

const HOUR = 3_600_000;
const SHEET = 'ghostCardInsufficientAmount';

const push = async (app: RunningApp, type: string, payload?: object) => {
  sendPush(app.consumer, `SINGLE_USE_CARD_${type}`, payload);
  await app.settle();
};

const toasts = (app: RunningApp) => app.getState().toast.messages;

test('a decline opens its sheet only for a charge above the card that is on show', async () => {
  const app = await startApp('ontime');
  const { tokens } = openBrowserWithCard(app);
  const decline = {
    auth_amount: usd('120.50'),
    token: tokens.token,
    reason: 'AUTH_AMOUNT_EXCEEDS_CARD_AMOUNT',
  };

  await push(app, 'AUTH_DECLINED');
  for (const odd of [
    { reason: 'OTHER' },
    { token: 'another' },
    { auth_amount: null },
    { auth_amount: usd('much') },
  ]) {
    await push(app, 'AUTH_DECLINED', { ...decline, ...odd });
  }
  NavigationService.navigate('inboxNotifications');
  await push(app, 'AUTH_DECLINED', decline);
  NavigationService.goBack();
  expect(app.navigator.screens).not.toContain(SHEET);

  await push(app, 'AUTH_DECLINED', decline);
  await push(app, 'AUTH_DECLINED', decline);
  expect(app.navigator.screens.filter(name => name === SHEET)).toHaveLength(1);
  expect(app.navigator.params()).toMatchObject({ tokens, updateVirtualCardAmount: usd('120.50') });
});

afterEach(() => forgetCard());

const CARD = '4111111111110005';

const payWith = (cardNumber: string) => (app: RunningApp) => {
  const checkout = newCheckout(app);
  issueCard(checkout).cardNumber = cardNumber;
  checkout.order = placeOrder(app.consumer, checkout.store, 9000, { source: 'SINGLE_USE_CARD' });
};

const payUnheard = (app: RunningApp) => {
  payWith(CARD)(app);
  app.backEnd.fail('single_use_cards/order_details/*', 'no connection');
};

const cancel = ({ backEnd }: RunningApp, tokens: SingleUseCardTokens) => {
  backEnd.answers['single_use_cards/cancel'] = reply(204);
  return cancelCard(tokens);
};

test.each<[string, boolean, string, (app: RunningApp, tokens: SingleUseCardTokens) => unknown]>([
  ['again and again', true, 'ontime', () => {}],
  ['whatever another card has paid', true, 'ontime', payWith('4111111111111881')],
  ['also where nobody knows what has paid', true, 'ontime', payUnheard],
  ['not once it has paid its order', false, 'ontime', payWith(CARD)],
  ['not once it was cancelled', false, 'ontime', cancel],
  ['not once it has run out', false, 'ontime', () => jest.setSystemTime(Date.now() + HOUR)],
  ['not to another consumer', false, 'jordan', () => {}],
])('a start tells of a card that went with the app, %s', async (_, isTold, name, happen) => {
  const { tokens, virtualCard } = openBrowserWithCard(await startApp('ontime'));
  await keepCard(merchant, tokens, {
    paymentDetails: { virtualCard: { ...virtualCard, cardNumber: CARD } },
    cardValidUntil: new Date(Date.now() + HOUR).toISOString(),
  });
  await startApp('ontime');
  const app = await startApp(name, { signedOut: true });
  await happen(app, tokens);
  await app.logIn();
  const content = expect.stringContaining('at Volt Corner is still');
  expect(toasts(app)).toMatchObject(isTold ? [{ content }] : []);
  if (!isTold) return;
  toasts(app)[0].onCtaPress?.();
  expect(app.navigator.current()).toBe('ghostCardCancelScreen');
  expect(app.navigator.params()).toEqual({ merchant, tokens });
});

test('repeated declines are told once, with the way to the help', async () => {
  const app = await startApp('ontime');
  const declines = { authAmount: usd('64'), createdDate: '2026-03-05T12:00:00' };
  for (const payload of [undefined, { merchantName: 'No amount' }, declines, declines]) {
    await push(app, 'CONSECUTIVE_AUTH_DECLINED', payload);
  }
  expect(toasts(app)).toMatchObject([
    {
      type: 'FAILURE',
      headline: 'Single-Use Payment purchase declined',
      content: expect.stringContaining('purchase for $64.00 on March 5 was declined'),
    },
  ]);
  toasts(app)[0].onCtaPress?.();
  expect(app.find(ZENDESK_SHOW_HELP_CENTER)).toMatchObject({ articleId: '4407266467993' });
});

test.each([
  [{ merchantName: 'Volt Corner' }, 'Volt Corner order received'],
  [undefined, 'Single-Use Payment order received'],
])('a pending order is told (%j)', async (payload, headline) => {
  const app = await startApp('ontime');
  await push(app, 'ZERO_AUTH_CONFIRM', payload);
  expect(toasts(app)).toMatchObject([{ headline, duration: 'INDEFINITE' }]);
});
