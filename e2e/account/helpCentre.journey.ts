import assert from 'node:assert/strict';

import { journey } from '../support/journey';
import { openRoute } from '../support/routes';

journey('articles are listed, searched and read; messages are read and written', async world => {
  const phone = await world.openPhone({}, { signedInAs: 'jordan@mail.test' });
  const { page } = phone;
  await page.getByRole('tab', { name: 'My Lumora' }).click();
  await page.getByRole('button', { name: 'Help center' }).click();

  await page.getByRole('button', { name: 'Choose a category' }).click();
  const category = page.getByRole('radio', { name: 'Returns and refunds' });
  await category.click();
  await category.waitFor({ state: 'detached' });
  await phone.see('How do I return something?');

  const search = page.getByLabel("Search FAQ's");
  await search.fill('xylophone');
  await phone.see('No results for "xylophone"');
  await phone.picture('help-no-results');
  await search.fill('spending limit');
  await page.getByRole('button', { name: 'How is my spending limit decided?' }).click();
  const article = page.frameLocator('iframe[title^="How is my"]').getByText(/a modest limit/);
  assert.equal(await article.evaluate(() => window.origin), 'null');
  const hasRoom = await article.evaluate(text => {
    text.append(new Image(800, 500));
    return document.documentElement.scrollWidth <= window.innerWidth;
  });
  assert.ok(hasRoom, 'A picture is wider than the phone');
  await phone.pressBack();

  await page.getByRole('tab', { name: 'Messages' }).click();
  await page.getByRole('button', { name: /^New\s*Sam, Me/ }).click();
  const support = page.getByRole('dialog', { name: 'Support' });
  const send = async (text: string) => {
    await support.getByLabel('Your message').fill(text);
    await support.getByRole('button', { name: 'Send' }).click();
  };
  await support.getByText(/the refund has arrived/).waitFor();
  await phone.picture('help-conversation');
  await support.getByRole('button', { name: 'Close' }).click();
  await page.getByRole('button', { name: /^Sam, Me/ }).waitFor();

  await page.getByRole('button', { name: 'Contact us' }).click();
  await send('fail');
  await support.getByText('Your message could not be sent.').waitFor();
  await phone.picture('help-new-request');
  await send('Where is my parcel?');
  await support.getByRole('heading', { name: /^Request \d+/ }).waitFor();
  await support.getByRole('button', { name: 'Close' }).click();
  await page.getByRole('button', { name: /^Me.*Where is my parcel\?\s*Ticket new/ }).waitFor();
});

journey('a guest reads the help; the older flags leave it to the support service', async world => {
  const guest = await world.openPhone({ guest: true });
  await guest.page.getByRole('tab', { name: 'Shop', selected: true }).waitFor();
  await openRoute(guest, 'zendeskHelpCenter', { initSectionId: '203370011' });
  await guest.page.getByRole('button', { name: 'How does Lumora work?' }).waitFor();
  assert.equal(await guest.page.getByRole('tab', { name: 'Messages' }).count(), 0);
  await guest.pressBack();
  await guest.page.getByRole('tab', { name: 'Shop', selected: true }).waitFor();

  const phone = await world.openPhone(
    { country: 'GB', flagSet: 'older' },
    { signedInAs: 'emma@mail.test' },
  );
  await phone.send('link', 'https://varnel.example/hc/en-GB/sections/360004114152');
  const support = phone.page.getByRole('dialog', { name: 'Support' });
  const refund = support.getByRole('button', { name: 'When will I get my refund?' });
  await refund.waitFor();
  await phone.picture('help-service');
  await refund.click();
  await support.frameLocator('iframe').getByText('ten working days').waitFor();
  await phone.picture('help-service-article');
});
