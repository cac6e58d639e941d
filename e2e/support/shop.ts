import type { Phone } from './phone';
import { waitForRoute } from './routes';

/** From the feed. Gives the field. */
export const openSearch = async (phone: Phone) => {
  await phone.page.getByTestId('searchBar').click();
  await waitForRoute(phone, 'searchContainer');
  return phone.page.getByTestId('searchBarInput');
};

/** The shop stays in the page under every other screen, and with it the names of its stores. */
export const countOutsideShop = async ({ page }: Phone, text: string | RegExp) =>
  page
    .getByText(text)
    .evaluateAll(found => found.filter(one => !one.closest('[data-testid^=shopFeed]')).length);
