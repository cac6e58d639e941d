import assert from 'node:assert/strict';

import { findByEmail } from '#/backend/state/consumers';
import { ordersOf } from '#/backend/state/orders/orders';
import { loyaltyOf } from '#/backend/state/rewards/loyalty';
import { submitCard, TEST_CARDS } from '../support/cardForm';
import { addCard, turnPage } from '../support/cardSetUp';
import { press } from '../support/disputes';
import { closeBrowser, visitStore, waitForPage, webPage } from '../support/inAppBrowser';
import { journey } from '../support/journey';
import { logIn, passPrompts } from '../support/logIn';
import { chooseAmount, PAID, submitPayment } from '../support/orderPayments';
import { openOrders } from '../support/ordersList';
import type { Phone } from '../support/phone';
import { openRoute, waitForRoute } from '../support/routes';
import { completeProfile, createAccount } from '../support/signUp';
import { holdNearReader, openCheckout, payAtTill, pressPay } from '../support/till';

const ONLINE = 'Fern & Thread';

const openTab = ({ page }: Phone, name: string) => page.getByRole('tab', { name }).click();

const signUp = async (phone: Phone) => {
  const { email } = await createAccount(phone);
  await completeProfile(phone, 'NZ');
  await waitForRoute(phone, 'idCheckModal');
  await phone.see(/Congratulations!|Thank you!/);
  await press(phone, 'Continue');
  await submitCard(phone, TEST_CARDS.plain);
  await phone.page.getByTestId('skipFirstCard').waitFor({ state: 'detached' });
  await passPrompts(phone, ['skipQuickLogin', 'startShopping']);
  return findByEmail(email)!;
};

const buyOnline = async (phone: Phone) => {
  const shop = webPage(phone);
  await visitStore(phone, ONLINE);
  await phone.settle();
  await shop
    .getByRole('link', { name: /Wren tote bag/ })
    .first()
    .click();
  await waitForPage(phone, /Wren tote bag/);
  await shop.getByRole('button', { name: 'Add to bag' }).click();
  await shop.getByRole('link', { name: 'Checkout' }).click();
  await waitForPage(phone, 'Checkout');
  await shop.getByRole('button', { name: 'Pay with Lumora' }).click();
  await shop.frameLocator('iframe').getByRole('button', { name: 'Confirm' }).click();
  await waitForRoute(phone, 'postCheckoutAdsBottomSheet');
  await phone.pressBack();
  await waitForRoute(phone, 'inAppBrowser');
  await closeBrowser(phone);
};

const setCardUp = async (phone: Phone) => {
  await openTab(phone, 'In-Store');
  await turnPage(phone, 'Continue');
  await turnPage(phone, 'Get started');
  await addCard(phone, 'Google Pay', 'Add card');
  await phone.see('Setup complete');
  await press(phone, 'Pay in-store now');
};

const buyInStore = async (phone: Phone) => {
  await openCheckout(phone);
  await pressPay(phone);
  await payAtTill(phone, '80.00');
  await waitForRoute(phone, 'postCheckoutAdsBottomSheet');
  await phone.pressBack();
  await phone.see('$80.00');
  await phone.settle();
  await press(phone, 'Close');
};

const returnInStore = async (phone: Phone, orderId: number) => {
  await openOrders(phone);
  await phone.page.getByRole('tab', { name: 'Active orders' }).click();
  await phone.page.getByTestId(`order-${orderId}`).click();
  await phone.page.getByTestId('returnOrderButton').click();
  await press(phone, 'Returning in-store');
  await phone.page.getByTestId('returnToCardBtn').click();
  const till = await holdNearReader(phone);
  await till.getByRole('button', { name: 'Refund the last purchase' }).click();
  await waitForRoute(phone, 'orderMain');
  await phone.see(/Refund/);
};

journey('a consumer lives with the app, and leaves nothing on the phone', async world => {
  const phone = await world.openPhone({ country: 'NZ', guest: true });
  const { page } = phone;
  await phone.see(ONLINE);
  await openTab(phone, 'My Lumora');
  const consumer = await signUp(phone);
  await buyOnline(phone);
  await setCardUp(phone);
  await buyInStore(phone);

  const [inStore, online] = ordersOf(consumer);
  const { points } = loyaltyOf(consumer);
  await openRoute(phone, 'orderMain', { orderId: online.id });
  await phone.settle();
  await chooseAmount(phone);
  await submitPayment(phone);
  await phone.see(PAID);
  assert.equal(loyaltyOf(consumer).points, points + 10);
  await phone.pressBack();
  await openTab(phone, 'Rewards');
  await phone.see(`${points + 10} points`);
  await returnInStore(phone, inStore.id);

  await openRoute(phone, 'paymentMethods');
  await phone.see(/1111/);
  await openRoute(phone, 'profile');
  await press(phone, 'Log out');
  await logIn(phone, 'first@mail.test');
  await openTab(phone, 'Rewards');
  await phone.see('0 points');
  await openOrders(phone);
  await phone.settle();
  await openRoute(phone, 'paymentMethods');
  await phone.settle();
  const drawn = await page.locator('#root').evaluate(root => root.textContent);
  assert.doesNotMatch(drawn, /1111|Wren tote|80\.00|Sam Sample/);
});
