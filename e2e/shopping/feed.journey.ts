/*
 * Drives the shop's feed through its newer and older layouts, for consumers and for guests,
 * including a feed that fails. The journeys open a phone from their world, act on its page, and
 * wait for routes or texts rather than for fixed times. Requests recorded by the phone are then
 * counted, because a feed that is asked for twice looks the same on the screen as one asked for
 * once. Failures are set up before the app asks for its feed, either by a route on the browser
 * context or by an option of the phone.
 */
import assert from 'node:assert/strict';

import { SEED_PASSWORD } from '#/backend/state/consumers';
import { journey } from '../support/journey';
import { declinePrompts, logIn } from '../support/logIn';
import type { Phone } from '../support/phone';
import { waitForRoute } from '../support/routes';
import { openSearch } from '../support/shop';

/**
 * The path must end or turn into a query right after "feed", so "v1/feed?page=2" matches and
 * "v1/feed/personalized" does not. Without that ending, a consumer's own feed would be counted as
 * a guest's.
 */
const GUEST_FEED = /v1\/feed(\?|$)/;
const OWN_FEED = /v1\/feed\/personalized/;

/**
 * Settles first, so that a late repeated call is counted too. Only GET counts, which keeps out the
 * preflight requests a browser may send to another origin.
 */
const countCalls = async (phone: Phone, feed: RegExp) => {
  await phone.settle();
  return phone.requests.filter(({ method, path }) => method === 'GET' && feed.test(path)).length;
};

/** Until the function that it gives is called. */
const breakFeed = async ({ context }: Phone, feed: RegExp) => {
  await context.route(feed, route => route.abort());
  return () => context.unroute(feed);
};

/**
 * A search bar that isn't visible has no box, so this throws instead of giving a position.
 */
const searchBarTop = async ({ page }: Phone) =>
  (await page.getByTestId('searchBar').boundingBox())!.y;

/**
 * Sets the offset at once, without a gesture; settling afterwards gives the header time to finish
 * moving before it is measured.
 */
const scrollFeedTo = async (phone: Phone, top: number) => {
  await phone.page.getByTestId('shopFeed').evaluate((list, y) => (list.scrollTop = y), top);
  await phone.settle();
};

journey('the feed scrolls under its header, which leads to the search and back', async world => {
  const phone = await world.openPhone({}, { hasWholeFeed: true, hasShopTip: true });
  const { page } = phone;
  await logIn(phone, 'jordan@mail.test');
  await phone.see('Fern & Thread');
  await page.getByTestId('introTooltipCloseBtn').click();
  await phone.picture('feed');

  // The header follows the direction of the scroll, not only the offset. Going down to 900 lifts
  // the search bar by 70 pixels; going back up by 200, to 700, restores it fully although the list
  // is still far from its top.
  const atRest = await searchBarTop(phone);
  await scrollFeedTo(phone, 900);
  assert.equal(await searchBarTop(phone), atRest - 70);
  await phone.picture('feed-scrolled');
  await scrollFeedTo(phone, 700);
  assert.equal(await searchBarTop(phone), atRest);
  // Pressing the tab that is already open takes the list to its top. The offset is polled, since
  // the scroll may take a while.
  await page.getByRole('tab', { name: 'Shop' }).click();
  await page.waitForFunction(
    () => document.querySelector('[data-testid=shopFeed]')?.scrollTop === 0,
  );

  const field = await openSearch(phone);
  await field.pressSequentially('lamp');
  await phone.picture('search-row');
  await page.getByTestId('searchBackButton').click();
  await waitForRoute(phone, 'shopDirectory');
  // Leaving the search drops what was typed, so "lamp" must not come back.
  assert.equal(await (await openSearch(phone)).inputValue(), '');

  await page.getByRole('tab', { name: 'My Lumora' }).click();
  await phone.send('link', 'https://lumora.example/');
  await waitForRoute(phone, 'shopDirectory');
  await page.getByRole('button', { name: 'All Categories' }).click();
  await waitForRoute(phone, 'categoriesMenu');
  // Scrolling, searching, changing tabs and following the link must all be served by the feed that
  // was loaded first.
  assert.equal(await countCalls(phone, OWN_FEED), 1);
});

journey('a feed that fails waits to be tried again, and then shows its tip', async world => {
  const phone = await world.openPhone(
    {},
    { signedInAs: 'jordan@mail.test', hasCardTips: true, open: false },
  );
  // The app is still closed here (open: false), so the route is in place before the first request;
  // opened earlier, the app could get its feed.
  const mend = await breakFeed(phone, OWN_FEED);
  await phone.openApp();
  await phone.see('Whoops');
  const asked = await countCalls(phone, OWN_FEED);
  // One automatic repeat is allowed, but not a loop of them. The number is kept because the later
  // check builds on it: after 2 failed calls, the press must make it 3.
  assert.ok(asked <= 2, `asked ${asked} times`);

  await mend();
  await phone.page.getByRole('button', { name: 'Try again' }).click();
  await phone.see('Fern & Thread');
  assert.equal(await countCalls(phone, OWN_FEED), asked + 1);

  await phone.see('Start shopping in-store');
  await phone.page.getByRole('button', { name: 'Shop now' }).last().click();
  // The services' sheet may lie over the tab by now.
  await phone.page.getByTestId('inStoreHome').waitFor();
});

journey('the older shop leads to the profile, and tells of a refund to match', async world => {
  const phone = await world.openPhone({ flagSet: 'older' }, { signedInAs: 'refund@mail.test' });
  const { page } = phone;
  await page.getByTestId('shopFeedList').waitFor();
  await page.getByRole('button', { name: 'Complete refund' }).waitFor();
  await phone.picture('older-shop');

  const list = page.getByTestId('shopFeedList');
  // A locator is looked up anew at each use, so the same helper finds the row again after the
  // visit to the category.
  const header = (name: string) => list.getByRole('button', { name, exact: true }).last();
  // Sections that are still loading would push the row down again.
  await list.getByText('Summer week').first().waitFor();
  await phone.settle();
  await header('Home').evaluate(row => row.scrollIntoView({ block: 'center' }));
  await phone.settle();
  // Both boxes are measured in the same settled position. A story that starts at 100 and is 120
  // high ends at 220, so the row may start at 220 or lower.
  const story = (await list.getByText('Summer week').first().boundingBox())!;
  const { y } = (await header('Home').boundingBox())!;
  assert.ok(story.y + story.height <= y, 'the first row covers the stories');
  await header('Home').click();
  await waitForRoute(phone, 'categoryScreen');
  await phone.settle();
  await page.getByRole('tab', { name: 'Shop' }).click();
  await waitForRoute(phone, 'shopDirectory');
  // Compares with the position measured before the category was opened; a list that was built anew
  // or scrolled to its top would put the row elsewhere.
  assert.equal((await header('Home').boundingBox())?.y, y, 'the list has lost its place');

  await page.getByRole('button', { name: 'Profile', exact: true }).click();
  await waitForRoute(phone, 'profile');
  // The older shop has to do without the personalized feed, even for a consumer who is signed in.
  assert.equal(await countCalls(phone, OWN_FEED), 0);
});

journey('a guest browses, signs in from the header, and gets a feed of their own', async world => {
  const phone = await world.openPhone({ guest: true }, { hasWholeFeed: true });
  const { page } = phone;
  await phone.see('Create your Lumora account today');
  await phone.see('Fern & Thread');
  await page.getByTestId('guestSignIn').click();
  await page.getByTestId('loginEmail').fill('jordan@mail.test');
  await page.getByTestId('loginPassword').fill(SEED_PASSWORD);
  await page.getByTestId('loginButton').click();
  await declinePrompts(phone);
  await phone.see('All Categories');
  // The guest's invitation must be gone before the sections are counted, as the count doesn't wait
  // for anything.
  await page.getByText('Create your Lumora account today').waitFor({ state: 'detached' });
  assert.equal(await page.getByTestId('shopFeed').getByText('Women', { exact: true }).count(), 2);
  assert.equal(await countCalls(phone, GUEST_FEED), 1);
});

// The flag alone decides where the guest lands, so both outcomes run through the same steps.
for (const [screen, flags] of [
  ['onboarding', {}],
  ['launchRoot', { 'remove-onboarding': true }],
] as const) {
  journey(`a guest whose feed fails is led to ${screen}, and left there`, async world => {
    const phone = await world.openPhone({ guest: true }, { flags, failing: /GET .*v1\/feed/ });
    await waitForRoute(phone, screen);
    await phone.page.getByTestId('logIn').last().click();
    await waitForRoute(phone, 'login');
    assert.equal(await countCalls(phone, GUEST_FEED), 1);
    // Counting has settled the phone in between, so this second look shows that no late reaction
    // to the failed feed has moved the guest away from the login.
    await waitForRoute(phone, 'login');
  });
}
