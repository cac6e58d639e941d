import { openBrowserWithCard, usd } from '#/test/singleUseCard';
import { startApp } from '#/test/startApp';
import { adjustCard, cancelCard } from './changeCard';

const ADJUST = 'single_use_cards/adjust';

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
