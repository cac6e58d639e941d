import type { Phone } from './phone';
import { waitForRoute } from './routes';

export const press = ({ page }: Phone, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).last().click();

/** From the shop's first screen. */
export const openFavorites = async (phone: Phone) => {
  await phone.page.getByTestId('favoritesHeaderButton').click();
  await waitForRoute(phone, 'favorites');
};

export const openWishlist = async (phone: Phone, name: string) => {
  await press(phone, new RegExp(`^${name}`));
  await phone.page.getByLabel(/^(plan budget|planifier un budget)$/).waitFor();
};

export const isTabBarInSight = ({ page }: Phone, isInSight: boolean) =>
  page.waitForFunction(expected => {
    const bar = document.querySelector('[data-testid=primaryBottomBar]')!.getBoundingClientRect();
    return expected ? bar.bottom <= innerHeight + 1 : bar.top >= innerHeight - 1;
  }, isInSight);

/** Ticks the first products of the open wishlist, and waits for the bar that adds them up. */
export const tickProducts = async ({ page }: Phone, count: number) => {
  await page.getByLabel(/^(plan budget|planifier un budget)$/).click();
  for (let index = 0; index < count; index++)
    await page.getByTestId('productSelectionToggle').nth(index).click();
  await page.waitForFunction(
    () =>
      document.querySelector('[data-testid=secondaryBottomBar]')!.getBoundingClientRect().bottom <=
      innerHeight + 1,
  );
};
