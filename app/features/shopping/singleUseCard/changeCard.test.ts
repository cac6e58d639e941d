import { getCreditLimit } from '#/features/account/creditLimit/actions';
import { getCreditLimit as selectCreditLimit } from '#/features/account/creditLimit/selectors';
import { newCheckout, openBrowserWithCard, tokensOf, usd } from '#/test/singleUseCard';
import { startApp } from '#/test/startApp';
import { adjustCard, cancelCard, confirmCard } from './changeCard';
import type { SingleUseCardTokens } from './types';

const LIMIT = 'GET consumers/limit';
const ADJUST = 'single_use_cards/adjust';

test.each([
  ['confirmed', confirmCard],
  ['raised', (tokens: SingleUseCardTokens) => adjustCard(tokens, usd('150.00'))],
  ['cancelled', cancelCard],
])('once a card was %s, no old answer tells what is left to spend', async (end, change) => {
  const app = await startApp('ontime');
  const tokens = end === 'confirmed' ? tokensOf(newCheckout(app)) : openBrowserWithCard(app).tokens;
  const arrive = app.backEnd.delay(LIMIT);
  await app.send(getCreditLimit());
  app.backEnd.answers[LIMIT] = { creditLimit: usd('12.00') };
  void change(tokens);
  await app.settle();
  arrive();
  await app.settle();
  expect(selectCreditLimit(app.getState()).amount).toBe(12);
});

test('of two changes at once the later one holds, however long the first takes', async () => {
  const app = await startApp('ontime');
  const { tokens, checkout } = openBrowserWithCard(app);
  const release = app.backEnd.hold(ADJUST);
  const changes = [adjustCard(tokens, usd('150.00')), adjustCard(tokens, usd('120.00'))];
  await app.settle();
  expect(app.backEnd.callsOf(ADJUST)).toHaveLength(1);
  release();
  await app.settle();
  expect(await Promise.all(changes)).toEqual([usd('150.00'), usd('120.00')]);
  expect(checkout.amount).toBe(12_000);

  app.backEnd.fail(ADJUST, '500');
  const failing = adjustCard(tokens, usd('130.00')).catch(() => 'failed');
  const cancelled = cancelCard(tokens);
  await app.settle();
  expect(await failing).toBe('failed');
  await cancelled;
  expect(checkout.status).toBe('CANCELLED');
});
