/*
 * Checks what a phone shows when it starts: the carousel on a first launch, the launch screen on a
 * later one, and the brand, language and host that its settings call for. The tests share one
 * world, opened before the first and closed after the last, but each opens its own phone.
 */
import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';

import { openWorld } from './support/phone';

let world: Awaited<ReturnType<typeof openWorld>>;

before(async () => {
  world = await openWorld();
});
after(() => world.close());

test('a new phone opens on the carousel, which leads to the log-in and the sign-up', async () => {
  const { page, picture } = await world.openPhone();
  await page.getByText('Pay it in 4.').first().waitFor();
  await picture('launch-carousel');

  await page.getByLabel('existing account').click();
  await page.getByLabel('password').waitFor();
  // A failed step back is ignored, as nothing is checked after it.
  await page.goBack().catch(() => null);
});

test('a phone that was used before opens on the launch screen', async () => {
  const phone = await world.openPhone();
  // The first launch must have drawn its screen before the restart, or the phone might not count
  // as used.
  await phone.page.getByLabel('existing account').waitFor();
  await phone.restart();
  await phone.page.getByText('Shop now. Pay later.').waitFor();
  await phone.picture('launch-screen');

  await phone.page.getByLabel('register').click();
  await phone.page.getByText('register').first().waitFor();
});

test('brand, texts and hosts follow the settings and the phone', async () => {
  const { page, picture } = await world.openPhone(
    { brand: 'Varnel', region: 'EUROPE', languages: ['fr-FR'] },
    { open: false },
  );
  // Collects the first part of each versioned path, so /europe/v1/orders would add europe. The
  // phone is not opened automatically, which lets the listener be in place before the first
  // request.
  const hosts = new Set<string>();
  page.on('request', request => {
    const { pathname } = new URL(request.url());
    if (/v[12]\//.test(pathname)) hosts.add(pathname.split('/')[1]);
  });
  await page.goto(world.address);
  await page.getByText('Se connecter').first().waitFor();
  assert.match(await page.locator('body').innerText(), /Varnel/);
  assert.deepEqual([...hosts], ['europe']);
  await picture('launch-varnel-french');
});
