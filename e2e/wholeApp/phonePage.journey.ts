import assert from 'node:assert/strict';

import { linksFor } from '#/backend/phonePage/links';
import { seededIn } from '#/backend/state/consumers';
import { journey } from '../support/journey';
import { goHome, markHome, openRoute, shownRoutes, waitForRoute } from '../support/routes';
import type { World } from '../support/world';

const WINDOW = { width: 1366, height: 680 };

const openPage = async (world: World) => {
  const phone = await world.openPhone({}, { open: false });
  const { page } = phone;
  await page.setViewportSize(WINDOW);
  const { origin, search } = new URL(world.appAddress);
  await page.goto(`${origin}/phone.html${search}`);
  const app = page.frameLocator('iframe');
  await app.getByTestId('logIn').waitFor();
  return { phone, page, app, press: (name: string) => page.getByRole('button', { name }).click() };
};

journey('one choice of country gives a log-in, a link and a message that work', async world => {
  const { phone, page, app, press } = await openPage(world);
  const size = await page.evaluate(() => {
    const { scrollWidth, scrollHeight } = document.documentElement;
    return { width: scrollWidth, height: scrollHeight };
  });
  assert.deepEqual(size, WINDOW);

  await page.locator('select[name=country]').selectOption('FR');
  await app.getByText('J’ai déjà un compte').click();
  await app.getByTestId('loginEmail').fill(await page.locator('#email').inputValue());
  await app.getByTestId('loginPassword').fill(await page.locator('#password').inputValue());
  await app.getByTestId('loginButton').click();
  for (const id of ['skipQuickLogin', 'allowAllButton']) {
    await app.getByTestId(id).click();
  }
  await app.getByRole('tab', { name: /Varnel/ }).waitFor();

  const message = app.getByText('Des offres pour vous').first();
  await page.locator('#links').selectOption('Inbox');
  await page.locator('#messages').selectOption('News in the inbox');
  for (const button of ['Open the link', 'Tap its notice']) {
    await press(button);
    await message.waitFor();
    await phone.picture('page-french');
    await press("Android's back button");
    await message.waitFor({ state: 'detached' });
  }

  await page.getByLabel('Address of the link').fill('no link');
  await press('Open the link');
  await phone.see('That is no link');
  await page.getByLabel('Data of the push message').fill('{"type":');
  await press('Let it arrive');
  await phone.see('That is no message');

  // Nothing of the French log-in is left.
  await page.locator('select[name=country]').selectOption('NZ');
  await app.getByText('Log in instead').waitFor();
  assert.equal(await page.locator('#email').inputValue(), 'aroha@mail.test');
});

journey('a new phone starts beside another tab, and adds no step to the history', async world => {
  const { page, app } = await openPage(world);
  const other = await page.context().newPage();
  await other.goto(page.url());
  await other.frameLocator('iframe').getByTestId('logIn').waitFor();
  const countSteps = () => page.evaluate(() => history.length);
  const steps = await countSteps();

  await page.locator('select[name=country]').selectOption('FR');
  await app.getByText('J’ai déjà un compte').waitFor();
  assert.equal(await countSteps(), steps);
});

journey('back from the first screen leaves the app; the other choices reach it', async world => {
  const { phone, page, app, press } = await openPage(world);
  await app.getByText('Log in instead').waitFor();
  await app.getByText('Shop now.').dblclick();
  const markedText = await app.locator('body').evaluate(() => String(getSelection()));
  assert.equal(markedText, '');
  await press("Android's back button");
  await phone.see('The app is in the background');
  await press('Back to the app');

  const shop = app.getByRole('tab', { name: 'Shop', selected: true });
  await page.getByLabel('Guest browsing').check();
  await shop.waitFor();
  await press("Android's back button");
  await phone.see('The app is in the background');
  await phone.picture('page-background');
  await press('Back to the app');

  await page.getByText('iPhone').click();
  await page.getByLabel('Small phone').check();
  const question = page.waitForRequest(request => /"defaults"/.test(request.postData() ?? ''));
  await page.getByText('Defaults').click();
  const answer = await (await question).response();
  assert.equal(answer?.request().postDataJSON().custom.platform, 'ios');
  assert.deepEqual(await answer.json(), { 'browse-for-guest': { enabled: true } });
  await shop.waitFor();
  assert.equal(await app.locator('body').evaluate(() => innerWidth), 320);
  await phone.picture('page-small-iphone');
});

journey('an iPhone keeps clear of its notch, and hides the app in the background', async world => {
  const phone = await world.openPhone({ system: 'ios' }, { signedInAs: 'jordan@mail.test' });
  await openRoute(phone, 'inboxNotifications');
  await phone.settle();
  const title = await phone.page.getByText('Notifications', { exact: true }).last().boundingBox();
  assert.ok(title!.y >= 47);

  await phone.send('appState', 'background');
  await phone.page.getByTestId('privacyCover').waitFor();
  await phone.send('appState', 'active');
  await phone.page.getByTestId('privacyCover').waitFor({ state: 'detached' });
});

journey("Android's line for gestures leaves the tabs and an order's button free", async world => {
  const phone = await world.openPhone({}, { signedInAs: 'jordan@mail.test' });
  const bar = await phone.page.getByTestId('primaryBottomBar').boundingBox();
  const icon = await phone.page
    .getByTestId('shopDirectoryTab')
    .locator('svg')
    .first()
    .boundingBox();
  assert.ok(icon!.y >= bar!.y);

  await openRoute(phone, 'orderMain', { orderId: 3920 });
  await phone.settle();
  const button = await phone.page.getByTestId('makePaymentButton').boundingBox();
  assert.ok(button!.y + button!.height <= 844 - 24);
});

journey('every link on offer opens a screen, and so do the buttons in the inbox', async world => {
  const [consumer] = seededIn('US');
  const phone = await world.openPhone({}, { signedInAs: consumer.email });
  await openRoute(phone, 'inboxNotifications');
  await phone.page.getByText('See your order').first().click();
  await waitForRoute(phone, 'orderMain');
  await openRoute(phone, 'inboxNotifications');
  await phone.page.getByText('Have a look').first().click();
  await phone.page.getByRole('tab', { name: 'Shop', selected: true }).waitFor();

  await phone.settle();
  await markHome(phone);
  const home = await shownRoutes(phone);
  for (const [name, link] of Object.entries(linksFor(consumer))) {
    await phone.send('link', link);
    await phone.settle();
    const shown = await shownRoutes(phone);
    assert.notDeepEqual(shown, home, `"${name}" leads nowhere`);
    // A path that the app doesn't know opens too, as a page of the web site.
    if (!name.startsWith('A content page')) {
      assert.ok(!shown.includes('inAppBrowser'), `"${name}" names no screen`);
    }
    await goHome(phone);
  }
});
