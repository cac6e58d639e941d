import assert from 'node:assert/strict';

import { findByEmail } from '#/backend/state/consumers';
import { findOrder, ordersOf, outstandingOf, sumOver } from '#/backend/state/orders/orders';
import { type OrderKind, seededOrderId } from '#/backend/state/orders/seeds/kinds';
import { submitCard } from './cardForm';
import type { Phone } from './phone';
import { openRoute, shownRoutes, waitForRoute } from './routes';

/** In the rewards program's words where the payment has earned something. */
export const PAID = /^(.+: )?(Your payment was successfully made!|You've made a payment)/;

export const byId = ({ page }: Phone, testId: string) =>
  page.getByTestId(testId).filter({ visible: true }).last();

export const chooseMethod = ({ page }: Phone, name: RegExp) =>
  page.getByRole('radio', { name }).click();

export const submitPayment = (phone: Phone) => byId(phone, 'confirmPaymentMethodButton').click();

export const typeNewCard = async (phone: Phone, number: string) => {
  await phone.page.getByRole('tab', { name: 'New payment method' }).click();
  await submitCard(phone, number);
};

export const closeFailure = ({ page }: Phone) =>
  page.getByRole('dialog').getByLabel('Close', { exact: true }).click();

/** The cents of the one amount in a text, however its country writes it. */
export const centsOf = async (phone: Phone, testId: string) => {
  const [amount] = /\d[\d\s.,]*[.,]\d\d/.exec(await byId(phone, testId).innerText()) ?? [''];
  return Number(amount.replace(/\D/g, '') || NaN);
};

/** The back-end's own record of a seeded order. */
export const booksOf = (email: string, kind: OrderKind) => {
  const consumer = findByEmail(email)!;
  const order = findOrder(consumer, seededOrderId(consumer, kind));
  return {
    order,
    owed: () => sumOver(order, outstandingOf),
    /** Arrived, or on its way from a bank. */
    sent: () => sumOver(order, ({ paid, pending }) => paid + pending),
    owedInAll: () =>
      ordersOf(consumer).reduce((sum, held) => sum + sumOver(held, outstandingOf), 0),
  };
};

export type Books = ReturnType<typeof booksOf>;

export const openOrder = async (phone: Phone, { order }: Books) => {
  await openRoute(phone, 'orderMain', { orderId: order.id });
  await byId(phone, 'orderAmountOwed').waitFor();
  await phone.settle();
};

/** Presses an instalment's button in the list of upcoming payments. */
export const payUpcoming = async (phone: Phone, instalmentId: number) => {
  await openRoute(phone, 'ordersManagement');
  await phone.page.getByTestId(`instalment-${instalmentId}`).getByRole('button').last().click();
};

/** From the order to the confirmation, with the amount that is offered first or with `option`. */
export const chooseAmount = async (phone: Phone, option?: string) => {
  await byId(phone, 'makePaymentButton').click();
  if (option) await byId(phone, option).click();
  await byId(phone, 'confirmAmountButton').click();
  await byId(phone, 'confirmPaymentMethodButton').waitFor();
};

/**
 * From the confirmation: `pay` takes the consumer to the end of the payment. The back-end must have taken what the
 * confirmation showed, and the order must show what the back-end holds.
 */
export const payAndCheck = async (phone: Phone, books: Books, pay: () => Promise<void>) => {
  const shown = await centsOf(phone, 'orderPaymentHeader');
  const before = books.sent();
  await pay();
  await waitForRoute(phone, 'orderMain');
  await phone.settle();
  assert.equal((await shownRoutes(phone)).at(-1), 'orderMain');
  assert.equal(books.sent() - before, shown);
  if (books.owed() > 0) assert.equal(await centsOf(phone, 'orderAmountOwed'), books.owed());
  else assert.equal(await byId(phone, 'makePaymentButton').count(), 0);
  return shown;
};
