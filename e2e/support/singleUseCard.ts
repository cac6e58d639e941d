import { waitForPage, webPage } from './inAppBrowser';
import type { Phone } from './phone';
import { waitForRoute } from './routes';

export const CARD_STORE = 'Volt Corner';

/** The sheets of the browser stay in the page when they are closed, but unseen by its roles. */
export const cardButton = ({ page }: Phone, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true });

/** Presses what closes a sheet, once that has risen, and waits until it is down. */
export const pressInSheet = async (phone: Phone, name: string | RegExp) => {
  const control = cardButton(phone, name).or(phone.page.getByRole('link', { name, exact: true }));
  await control.waitFor();
  await phone.settle();
  await control.click();
  await control.waitFor({ state: 'detached' });
};

/** From the shop's feed. */
export const visitCardStore = async (phone: Phone) => {
  const { page } = phone;
  await phone.settle();
  await page
    .getByTestId('storeCard')
    .and(page.getByLabel(CARD_STORE, { exact: true }))
    .first()
    .click();
  await waitForRoute(phone, 'ghostCardBrowser');
  await waitForPage(phone, CARD_STORE);
};

const follow = async (phone: Phone, link: string | RegExp, heading: string | RegExp) => {
  // By key: a click is now and then lost while a panel slides away over the frame.
  await webPage(phone).getByRole('link', { name: link }).first().press('Enter');
  await waitForPage(phone, heading);
};

const waitForBag = async (phone: Phone) => {
  await waitForPage(phone, /bag/i);
  await webPage(phone).locator('[data-cart-product]').first().waitFor();
  await phone.settle();
};

/** From any page of the shop. */
export const addToBag = async (phone: Phone, product: RegExp) => {
  await follow(phone, CARD_STORE, CARD_STORE);
  await follow(phone, product, product);
  await webPage(phone).getByRole('button', { name: 'Add to bag' }).click();
  await waitForBag(phone);
};

export const editBag = async (phone: Phone) => {
  await webPage(phone).getByRole('link', { name: 'Edit bag' }).press('Enter');
  await waitForBag(phone);
};

export const goToCheckout = async (phone: Phone) => {
  await follow(phone, 'Checkout', 'Checkout');
  await webPage(phone).locator('[data-cart-product]').first().waitFor();
  await phone.settle();
};

/** From the checkout page to the card's announcement. Without an amount, the proposed one is taken. */
export const createCard = async (phone: Phone, amount?: string) => {
  const { page } = phone;
  await page.getByTestId('buyNowPayLater').click();
  await phone.see("We've included shipping and tax in this amount");
  await phone.settle();
  if (amount) await page.getByTestId('purchaseAmount').fill(amount);
  await cardButton(phone, 'Continue').click();
  const portal = page.getByTestId('portalRedirectWebView');
  await portal.frameLocator('iframe').getByRole('link', { name: 'Confirm' }).click();
  await portal.waitFor({ state: 'detached' });
  await page.getByTestId('optionsButton').waitFor();
  await phone.settle();
};

/** Keys and screen readers reach it only while the announcement shows. */
export const announcementCloser = ({ page }: Phone) =>
  page.getByTestId('superToast.title').locator('..').getByRole('button');

export const closeAnnouncement = async (phone: Phone) => {
  await announcementCloser(phone).click();
  await announcementCloser(phone).waitFor({ state: 'detached' });
};
