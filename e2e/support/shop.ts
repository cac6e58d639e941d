import assert from 'node:assert/strict';
import type { Locator } from 'playwright-core';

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

/** A virtual list only grows as it is scrolled. */
export const scrollToEnd = async (phone: Phone, testId: string) => {
  const scroll = () =>
    phone.page.getByTestId(testId).evaluate(list => {
      list.scrollTop = list.scrollHeight;
      return list.scrollHeight;
    });
  for (let before = 0, height = await scroll(); height !== before; height = await scroll()) {
    before = height;
    await phone.settle();
    await phone.page.waitForTimeout(300);
  }
};

/** Down the shop's list, whose rows are drawn and whose ads are asked for as they come near. */
export const scrollShopTo = async (phone: Phone, target: Locator) => {
  const { page } = phone;
  await phone.settle();
  await page.mouse.move(160, 300);
  for (let step = 0; (await target.count()) === 0; step += 1) {
    assert.ok(step < 40, `The shop has no ${target.toString()}`);
    await page.mouse.wheel(0, 350);
    await page.waitForTimeout(700);
  }
  await target.evaluate(element => element.scrollIntoView({ block: 'center' }));
  return target;
};
