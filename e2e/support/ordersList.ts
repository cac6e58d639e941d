import type { Page } from 'playwright-core';

import type { Phone } from './phone';
import { openRoute } from './routes';

const CHANGE_DATE = 'orderOptionsButton-orders.orderOptionsBottomSheet.changeNextPaymentDate';

const listOf = (page: Page) => page.getByTestId('ordersList').last();

export const scrollOrdersTo = async (phone: Phone, offset: number) => {
  await listOf(phone.page).evaluate((list, top) => {
    list.scrollTop = top;
  }, offset);
  await phone.settle();
};

/** Scrolls on until the back-end has no further order in that state. Gives the ids that came on the way. */
export const pageToEnd = async (phone: Phone, state: 'ACTIVE' | 'COMPLETED') => {
  const { page } = phone;
  const ids: number[] = [];
  let hasEnded = false;
  const lastPage = page.waitForResponse(
    async response => {
      const isPage = response.url().includes(`orderState=${state}&lastOrderId=`);
      if (!isPage || response.request().method() !== 'GET') return false;
      const orders: { id: number }[] = await response.json();
      ids.push(...orders.map(({ id }) => id));
      return orders.length === 0;
    },
    { timeout: 120_000 },
  );
  const scroll = async () => {
    for (let step = 0; ; step += 1) {
      if (hasEnded) return;
      // A list that is at its end already tells of no scroll.
      await listOf(page).evaluate(
        (list, short) => {
          list.scrollTop = list.scrollHeight - list.clientHeight - short;
        },
        (step % 2) * 10,
      );
      await page.waitForTimeout(150);
    }
  };
  await Promise.all([lastPage.finally(() => (hasEnded = true)), scroll()]);
  await phone.settle();
  return ids;
};

/** From the tabs, with the account tab on. */
export const openOrders = async (phone: Phone) => {
  await phone.page.getByRole('tab', { name: /My (Lumora|Varnel)/ }).click();
  await phone.page.getByTestId('ordersCard').getByText('Orders', { exact: true }).click();
  await listOf(phone.page).waitFor();
  await phone.settle();
};

/** Opens an order and chooses the menu entry that moves its next payment. */
export const askForNewDate = async (phone: Phone, orderId: number) => {
  const { page } = phone;
  await openRoute(phone, 'orderMain', { orderId });
  await phone.settle();
  await page.getByTestId('orderOptionsButtonNew').filter({ visible: true }).first().click();
  await page.getByTestId(CHANGE_DATE).click();
};
