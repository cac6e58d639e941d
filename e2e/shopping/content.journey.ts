import assert from 'node:assert/strict';
import type { Locator } from 'playwright-core';

import { browserButton, webPage } from '../support/inAppBrowser';
import { journey } from '../support/journey';
import type { Phone } from '../support/phone';
import { shownRoutes, waitForRoute } from '../support/routes';
import { scrollShopTo } from '../support/shop';

const pageLink = (slug: string, locale = 'en-US') =>
  `https://lumora.example/${locale}/builderPage/${slug}`;

const untilPlaying = (video: Locator) =>
  video.evaluate(
    (element: HTMLVideoElement) =>
      new Promise(resolve => element.addEventListener('timeupdate', resolve)),
  );

const eventsNamed = async (phone: Phone, name: string) =>
  (await phone.calls('productAnalytics'))
    .filter(({ details }) => details[0] === name)
    .map(({ details }) => details[1] as Record<string, unknown>);

/** What a hostile page would try from its frame. Gives what it got at. */
const attack = () => {
  const reached: string[] = [];
  for (const way of ['parent.document', 'localStorage', 'document.cookie', 'top.location.href']) {
    try {
      way.split('.').reduce<object>((holder, name) => Reflect.get(holder, name), window);
      reached.push(way);
    } catch {}
  }
  const link = 'https://lumora.example/en-US/inbox';
  parent.postMessage(
    { kind: 'link', detail: link, appLink: link, webView: { kind: 'asks', url: link } },
    '*',
  );
  parent.postMessage({ kind: 'back' }, '*');
  return reached;
};

journey('a story of the feed opens a page that draws all its blocks', async world => {
  const phone = await world.openPhone(
    {},
    { signedInAs: 'jordan@mail.test', hasWholeFeed: true, flags: { 'in-app-browser': false } },
  );
  const { page } = phone;
  const story = page.getByRole('link', { name: /Summer week/ });
  await scrollShopTo(phone, story);
  await phone.picture('content-section');
  await story.click();

  const content = page.getByTestId('contentPage');
  await phone.see('Seven days of sunshine');
  await content.getByText('The summer edit').waitFor();
  await content.getByText('Women', { exact: true }).waitFor();
  const drawn = await content
    .locator('[data-testid^=block-]')
    .evaluateAll(blocks =>
      blocks.filter(block => block.clientHeight > 20).map(block => block.dataset.testid),
    );
  assert.equal(new Set(drawn).size, 15);

  const [opened] = await Promise.all([
    phone.context.waitForEvent('page'),
    content.getByRole('button', { name: 'Shop swimwear' }).click(),
  ]);
  await opened.waitForURL(/stores\/20024/);
  await opened.close();

  await content.getByTestId('contentVideo').scrollIntoViewIfNeeded();
  await untilPlaying(content.locator('video'));

  const post = content.getByTestId('post');
  await post.scrollIntoViewIfNeeded();
  await post.frameLocator('iframe').getByText('Packed and ready').waitFor();
  await page.waitForFunction(
    element => getComputedStyle(element).opacity === '1',
    await post.elementHandle(),
  );

  for (const player of await content.getByTestId('hostedPlayer').all()) {
    await player.scrollIntoViewIfNeeded();
    await phone.settle();
    await player.frameLocator('iframe').getByLabel('Play').click();
    await untilPlaying(player.frameLocator('iframe').locator('video'));
  }
  await phone.settle();
  const played = await eventsNamed(phone, 'Builder - Editorial - Video Played');
  assert.deepEqual(
    played.map(({ videoType, videoAuthor, pageSlug }) => [videoType, videoAuthor, pageSlug]),
    [
      ['upload', undefined, 'summer-week'],
      ['tiktok', 'tidewater.swim', 'summer-week'],
      ['youtube', 'trail.tarn', 'summer-week'],
    ],
  );

  const frames = await content.locator('iframe').all();
  assert.equal(frames.length, 3);
  for (const frame of frames) {
    const reached = await frame.contentFrame().locator('body').evaluate(attack);
    assert.deepEqual(reached, []);
  }
  await phone.settle();
  assert.equal((await shownRoutes(phone)).at(-1), 'builderPage');

  await content.getByRole('button', { name: 'Enter sweepstakes' }).click();
  await phone.see('successfully entered the sweepstakes');
  await phone.picture('content-entered');
});

journey('odd blocks, a missing page and another locale each leave a way on', async world => {
  const phone = await world.openPhone({}, { signedInAs: 'jordan@mail.test' });
  const { page } = phone;
  await phone.settle();

  await phone.send('link', pageLink('summer-week', 'en-AU'));
  await phone.see('Page not found.');
  await phone.picture('content-not-found');
  await page.getByRole('button', { name: 'Shop now', exact: true }).last().click();
  await page.getByText('Page not found.').waitFor({ state: 'detached' });

  await phone.send('link', pageLink('gift-guide'));
  await waitForRoute(phone, 'inAppBrowser');
  await webPage(phone).getByRole('link').first().waitFor();
  assert.equal(await browserButton(phone, 'Browser menu').count(), 0);
  await phone.pressBack();
  await waitForRoute(phone, 'shopDirectory');
  await phone.settle();

  await phone.send('link', pageLink('odd-blocks'));
  await phone.see('The page still stands.');
  await page.getByRole('button', { name: 'A script as link' }).click();
  await phone.settle();
  await phone.picture('content-odd');
  assert.ok(!(await shownRoutes(phone)).includes('inAppBrowser'));
  // It is then a page of the web site like any other, and its params are nobody's.
  const loading = page.waitForRequest(request => request.resourceType() === 'document');
  await page.getByRole('button', { name: 'A closed screen as link' }).click();
  assert.doesNotMatch(new URL((await loading).url()).hostname, /strayed/);
  assert.doesNotMatch(JSON.stringify(await phone.calls('linking')), /javascript:/);
  assert.notEqual(await page.title(), 'taken');
});
