import assert from 'node:assert/strict';
import type { Locator } from 'playwright-core';

import { inboxOf } from '#/backend/families/account/inbox';
import { findByEmail } from '#/backend/state/consumers';
import { journey } from '../support/journey';

const INBOX = 'https://lumora.example/en-US/inbox';

const getWeight = (text: Locator) => text.evaluate(element => getComputedStyle(element).fontWeight);

journey(
  'the inbox loads all its messages page by page, counts them as read and deletes one',
  async world => {
    const phone = await world.openPhone({}, { signedInAs: 'jordan@mail.test' });
    const { page } = phone;
    const { length } = inboxOf(findByEmail('jordan@mail.test')!);
    const loaded = new Set<string>();
    page.on('response', async response => {
      if (!/inbox\/messages\?/.test(response.url())) return;
      const { messages } = await response.json();
      messages.forEach(({ id }: { id: string }) => loaded.add(id));
    });
    await phone.send('link', INBOX);
    const due = page.getByText('Your next payment is due soon').first();
    const weight = Number(await getWeight(due));

    await page.getByTestId('inboxList').hover();
    while (loaded.size < length) await page.mouse.wheel(0, 1000);
    await page.mouse.wheel(0, -100_000);

    // A swipe uncovers the bin of an offer alone.
    const offer = page.getByText('Offers for you');
    await offer.hover();
    const { x, y } = (await offer.boundingBox())!;
    await page.mouse.down();
    await page.mouse.move(x - 150, y, { steps: 10 });
    await page.mouse.up();
    await phone.picture('inbox-swiped');
    await page.getByRole('button', { name: 'Delete' }).first().click();
    await offer.waitFor({ state: 'detached' });

    const read = page.waitForResponse(/inbox\/messages\/readAll/);
    await page.getByRole('button', { name: 'Shop', exact: true }).click();
    await read;
    await phone.send('link', INBOX);
    await due.waitFor();
    assert.equal(await offer.count(), 0);
    assert.ok(Number(await getWeight(due)) < weight);
  },
);
