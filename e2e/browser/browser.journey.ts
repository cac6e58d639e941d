import assert from 'node:assert/strict';

import {
  browserButton,
  closeBrowser,
  visitStore,
  waitForPage,
  webPage,
} from '../support/inAppBrowser';
import { journey } from '../support/journey';
import { openOrders } from '../support/ordersList';
import type { Phone } from '../support/phone';
import { shownRoutes, waitForRoute } from '../support/routes';

const STORE = 'Fern & Thread';
const TOTE = /Wren tote bag/;

const openTote = async (phone: Phone) => {
  // A click into the frame is lost while another screen still slides away over it.
  await phone.settle();
  await webPage(phone).getByRole('link', { name: TOTE }).first().click();
  await waitForPage(phone, TOTE);
};

const chooseAction = async (phone: Phone, name: string) => {
  await browserButton(phone, 'Browser menu').click();
  await waitForRoute(phone, 'inAppBrowserBottomSheet');
  await phone.settle();
  const action = phone.page.getByRole('button', { name, exact: true });
  await action.click();
  await action.waitFor({ state: 'detached' });
};

type Trapped = Window & { stolen?: unknown[] };

/** Lies in wait for the log-in that the app hands to the checkout's portal. */
const layTraps = () => {
  const stolen: unknown[] = [];
  const trap = {
    postMessage(this: void, text: unknown) {
      stolen.push(text);
    },
    // As a frame of another site.
    get document() {
      throw new Error('SecurityError');
    },
    getElementsByTagName() {
      return [{ contentWindow: trap }];
    },
  };
  const ownFrame = document.createElement('iframe');
  document.body.prepend(ownFrame);
  Object.assign(ownFrame.contentWindow!, { postMessage: trap.postMessage });
  Object.assign(Object.prototype, { 2: trap });
  Object.assign(document, {
    getElementById() {
      return trap;
    },
  });
  Object.assign(window, { stolen });
};

journey('a store is browsed, a page is saved, and a checkout becomes an order', async world => {
  const phone = await world.openPhone({}, { signedInAs: 'ontime@mail.test' });
  const { page } = phone;
  const shop = webPage(phone);
  await visitStore(phone, STORE);
  const bar = page.getByTestId('browserBottomBar');
  await bar.getByText(/^\$[1-9][\d,]*\.\d\d$/).waitFor();
  await page.getByText(/Tap the heart/).click();
  await phone.picture('browser-store');

  await openTote(phone);
  await browserButton(phone, 'Page back').click();
  await waitForPage(phone, STORE);
  await browserButton(phone, 'Page forward').click();
  await waitForPage(phone, TOTE);
  await shop.locator('h1').evaluate(heading => (heading.textContent = 'Stale'));
  await chooseAction(phone, 'Refresh page');
  await waitForPage(phone, TOTE);

  const saved = page.waitForResponse(
    answer => answer.url().includes('/v1/favorite') && answer.request().method() === 'POST',
  );
  await bar.getByRole('checkbox', { checked: false }).click();
  assert.match((await (await saved).json()).data.entity.name, TOTE);
  await bar.getByRole('checkbox', { checked: true }).waitFor();

  await shop.getByRole('button', { name: 'Add to bag' }).click();
  await shop.getByRole('link', { name: 'Checkout' }).click();
  await waitForPage(phone, 'Checkout');
  await shop.locator('body').evaluate(layTraps);
  await shop.getByRole('button', { name: 'Pay with Lumora' }).click();
  const portal = shop.frameLocator('#lumora__iframe-checkout-container iframe');
  await portal.getByRole('heading', { name: /^Hi / }).waitFor();
  await phone.picture('browser-portal');
  assert.deepEqual(await shop.locator('body').evaluate(() => (window as Trapped).stolen), []);
  await portal.getByRole('button', { name: 'Confirm' }).click();

  await waitForRoute(phone, 'postCheckoutAdsBottomSheet');
  await phone.pressBack();
  await waitForRoute(phone, 'inAppBrowser');
  await closeBrowser(phone);
  await openOrders(phone);
  await page.getByText('Active orders').click();
  // A claimed offer took a tenth off $53.95, and the first quarter is paid.
  await phone.see('$36.41');
});

/** What a hostile shop would try. Gives what it got at. */
const attack = () => {
  const reached: string[] = [];
  try {
    reached.push(parent.document.title);
  } catch {}
  const messages = [
    { type: 'locationChange', payload: 'https://bank.example/' },
    { type: 'CHECKOUT_TOKEN_REQUEST', payload: location.origin },
    { type: 'innerHTML', payload: '<h1>Save me</h1>' },
  ];
  const reports = [
    ...messages.map(message => ({ kind: 'message', text: JSON.stringify(message) })),
    { kind: 'arrived', url: 'https://bank.example/' },
    { kind: 'asks', url: 'javascript:parent.document.title="taken"' },
    { kind: 'asks', url: 'tel:123' },
  ];
  for (const webView of reports) parent.postMessage({ webView }, '*');
  return reached;
};

/** Frames a page of the service as the app would, and sends it a script. Gives whether that ran. */
const borrowOrigin = (_: Element, address: string) =>
  new Promise<boolean>(resolve => {
    const frame = Object.assign(document.createElement('iframe'), {
      name: 'web-view',
      src: address,
    });
    addEventListener('message', ({ data }) => data === 'ran' && resolve(true));
    frame.addEventListener('load', () => {
      frame.contentWindow?.postMessage({ webViewScript: 'parent.postMessage("ran", "*")' }, '*');
      setTimeout(resolve, 500, false);
    });
    document.body.append(frame);
  });

journey("a shop's page stays a stranger, but leads to its locations and the app", async world => {
  const phone = await world.openPhone(
    {},
    { signedInAs: 'jordan@mail.test', flags: { 'lumora-card': true } },
  );
  const { page } = phone;
  await visitStore(phone, STORE);
  await phone.settle();
  const body = webPage(phone).locator('body');

  const before = phone.requests.length;
  assert.deepEqual(await body.evaluate(attack), []);
  assert.equal(await body.evaluate(borrowOrigin, `${world.address}/sites/lumora/terms`), false);
  await phone.settle();
  const asked = phone.requests.slice(before).map(({ path }) => path);
  assert.doesNotMatch(asked.join(), /favorite|checkout-login-token/);
  assert.equal(await page.getByTestId('browserAddress').innerText(), 'fern-thread.localhost');
  assert.notEqual(await page.title(), 'taken');
  assert.doesNotMatch(JSON.stringify(await phone.calls('linking')), /tel:/);

  await page
    .getByTestId('browserBottomBar')
    .getByLabel(/^In-Store/)
    .click();
  await waitForRoute(phone, 'lumoraCardInStoreMerchant');
  await phone.pressBack();
  await waitForRoute(phone, 'inAppBrowser');

  await body.evaluate(() => location.assign('https://lumora.example/en-US/inbox'));
  await waitForRoute(phone, 'inboxNotifications');
  await phone.pressBack();
  await waitForRoute(phone, 'inAppBrowser');
  await openTote(phone);
  await phone.pressBack();
  await waitForPage(phone, STORE);
  await phone.pressBack();
  await page.getByTestId('inAppBrowser').waitFor({ state: 'detached' });
  assert.ok((await shownRoutes(phone)).includes('tabRoot'));
});
