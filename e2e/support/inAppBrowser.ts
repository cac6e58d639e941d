import type { Phone } from './phone';
import { waitForRoute } from './routes';

/** The page that the web view shows. */
export const webPage = ({ page }: Phone) => page.frameLocator('iframe[name="web-view"]');

export const browserButton = ({ page }: Phone, name: string) =>
  page.getByTestId('inAppBrowser').getByRole('button', { name, exact: true });

/** Until the page with this heading is there, and the browser knows that it is. */
export const waitForPage = async (phone: Phone, heading: string | RegExp) => {
  await webPage(phone).getByRole('heading', { name: heading, level: 1 }).waitFor();
  await phone.page.getByLabel('Loading the page').waitFor({ state: 'detached' });
};

/** From the shop's feed. */
export const visitStore = async (phone: Phone, name: string) => {
  const { page } = phone;
  await phone.settle();
  // An ad may go by the store's name too.
  await page
    .getByTestId('storeCard')
    .and(page.getByLabel(name, { exact: true }))
    .first()
    .click();
  await waitForRoute(phone, 'inAppBrowser');
  await waitForPage(phone, name);
};

export const closeBrowser = async (phone: Phone) => {
  await browserButton(phone, 'Close browser').click();
  await phone.page.getByTestId('inAppBrowser').waitFor({ state: 'detached' });
};
