/*
 * Tests the receipt: which texts each kind of order shows, where a return starts, how shipment
 * tracking treats its answers, and how documents open or fail. The first table draws the container
 * alone with a made-up order; the other tests start an app and show an order's whole screen. Each
 * back-end answer has to be set before the step that requests it.
 */
import { screen, userEvent } from '@testing-library/react-native';

import { setLocale } from '#/core/i18n/locale';
import * as crashLog from '#/platform/measuring/crashLog.web';
import { reply } from '#/test/fakeBackEnd';
import { anOrder, dollars } from '#/test/orderFixtures';
import { showOrder } from '#/test/orderScreen';
import { showScreen } from '#/test/showScreen';
import { startApp } from '#/test/startApp';
import type { OrderAnswer } from '../../answers';
import { OrderContainerReceipt } from '../v2/OrderContainerReceipt';

/**
 * The key for both setting the fake answer and counting the calls; the star stands in the place of
 * the order's id.
 */
const SHIPMENT = 'GET shipments/orders/*';

beforeAll(() => setLocale('en-US'));

/**
 * The quantity doubles as the id, so two items in one order need different quantities.
 */
const item = (quantity: number) => ({ id: quantity, name: 'Socks', quantity });

/**
 * Based on an order of 100 dollars: a promo of 10 and a donation of 1 give 100 - 10 + 1, the
 * "$91.00" expected below.
 */
const summary = (promo: number, donation: number) => ({
  owed: dollars(75),
  paid: dollars(25),
  totalPromoDiscountAmount: dollars(promo),
  donation: { amount: dollars(donation) },
  orderAmountAfterPromoDiscount: dollars(100 - promo + donation),
});

// Each case changes some fields of the same fixture. The one without items expects "Subtotal - 1
// item", since a count of 0 is raised to 1, and its zero promo and donation must leave no row, not
// even "-$0.00".
test.each<{ name: string; fields: Partial<OrderAnswer>; shows: string[]; hides: string[] }>([
  {
    name: 'a promo and a donation',
    fields: { orderItems: [item(1), item(2)], orderSummary: summary(10, 1) },
    shows: ['Subtotal - 3 items', 'Donation amount', '$1.00', '-$10.00', '$91.00'],
    hides: ['Delivery address'],
  },
  {
    name: 'no items, promo or donation',
    fields: { orderItems: [], orderSummary: summary(0, 0) },
    shows: ['Quantity', 'Subtotal - 1 item', 'Store contact details', 'Return order'],
    hides: ['Donation amount', '-$0.00', 'Visit website'],
  },
  {
    name: 'an address without a state',
    fields: { shippingAddress: { line1: '4 Mill Lane', suburb: 'Leeds', postcode: 'LS1 4AB' } },
    shows: ['4 Mill Lane', 'Leeds LS1 4AB'],
    hides: ['Quantity'],
  },
  {
    name: 'the money app',
    fields: {
      channel: 'MONEY',
      orderItems: [item(1)],
      shippingAddress: { line1: '4 Mill Lane' },
      merchantInfo: { id: 7, name: 'Tarrow', suburb: 'Fitzroy' },
      lmMoneyTransaction: { amount: dollars(120) },
    },
    shows: ['Original order amount', 'Fitzroy'],
    hides: ['Socks', '4 Mill Lane'],
  },
  { name: 'a monthly plan', fields: { paymentType: 'PCL' }, shows: [], hides: ['Return order'] },
])('the receipt with $name', ({ fields, shows, hides }) => {
  showScreen(<OrderContainerReceipt order={anOrder(fields)} />);
  // One comparison checks both lists: a missing text from shows or a visible one from hides makes
  // the result differ. queryByText throws on more than one match, so each text has to be unique on
  // the screen.
  expect([...shows, ...hides].filter(text => screen.queryByText(text))).toEqual(shows);
});

// The channel decides the route: the money app's return opens without params, the plain one
// carries the order along.
test.each([
  ['plain', 'returnOrder', { order: expect.objectContaining({ id: 3921 }) }],
  ['moneyApp', 'returnMoneyOrder', undefined],
] as const)('the return of a %s order starts at %s', async (kind, route, params) => {
  const app = await startApp('jordan');
  await showOrder(app, kind);
  await userEvent.press(screen.getByText('Return order'));
  expect([app.navigator.current(), app.navigator.params()]).toEqual([route, params]);
});

/**
 * The merchant's name is the text that the test below looks for, to tell whether the row is shown.
 */
const parcel = (isActive: boolean) => ({
  message: 'OK',
  success: true,
  payload: {
    shipmentTrackingUuid: 'parcel-1',
    consumerId: '3',
    providerId: '1',
    orderId: '3921',
    merchantId: '7',
    merchantName: 'Parcel from Fern',
    trackingNumber: 'TN1',
    courier: 'post',
    deliveryStatus: 'In Transit',
    estimatedArrival: null,
    latitude: null,
    longitude: null,
    countryIsoCode: null,
    isActive,
  },
});

// reports is the number of crash log entries for each request, not in total. The odd answer has
// status 200 but a shape the client doesn't know, and is the one case that should be recorded.
test.each([
  { name: 'active', isOn: true, answer: parcel(true), row: true, reports: 0 },
  { name: 'inactive', isOn: true, answer: parcel(false), row: false, reports: 0 },
  { name: 'of another shape', isOn: true, answer: reply(200, { odd: 1 }), row: false, reports: 1 },
  { name: 'switched off', isOn: false, answer: parcel(true), row: false, reports: 0 },
])('a parcel that is $name', async ({ isOn, answer, row, reports }) => {
  const app = await startApp('jordan', { flags: { 'shipment-tracking': isOn } });
  // Set before the order is shown, so that reports from the first request are counted too.
  const recordError = jest.spyOn(crashLog, 'recordError');
  app.backEnd.answers[SHIPMENT] = answer;
  await showOrder(app, 'plain');
  await app.pass(3000);

  // The number of requests isn't fixed, because a new order record makes the section ask again.
  // The test allows one or two when switched on, and multiplies the expected reports by the count:
  // two requests with the odd answer must give two reports.
  const asked = app.backEnd.callsOf(SHIPMENT).length;
  expect(asked > 0).toBe(isOn);
  expect(asked).toBeLessThan(3);
  expect(!!screen.queryByText('Parcel from Fern')).toBe(row);
  expect(recordError).toHaveBeenCalledTimes(reports * asked);
  recordError.mockRestore();
});

test('a document opens when it has arrived, and one that fails says so', async () => {
  const app = await startApp('jordan');
  await showOrder(app, 'monthlyPlan');
  // Set once the screen is up, so it is the fetch started by the press that fails.
  app.backEnd.fail('GET consumers/ppa/*', '500');
  await userEvent.press(screen.getByText('Loan Agreement'));
  await app.settle();
  // A failed document must leave the user where they are, with a toast as the only sign.
  expect(app.navigator.screens).toEqual([]);
  expect(JSON.stringify(app.find('QUEUE_TOAST'))).toContain('we had trouble');

  // With the back end working again, the same screen must open another document, which shows that
  // the earlier failure doesn't block it.
  app.backEnd.mend();
  await userEvent.press(screen.getByText('Credit Score Disclosure'));
  await app.settle();
  expect(app.navigator.screens).toEqual(['orderPpaWebview']);
  // The dot doesn't match a line break, so the title and "Loop Cycles" must stand in that sequence
  // on one line of the HTML.
  expect(app.navigator.params()).toEqual({
    renderedHtml: expect.stringMatching(/Credit Score Disclosure.*Loop Cycles/),
  });
});

test('documents that can’t be listed are asked for again; an unknown kind is the agreement', async () => {
  const app = await startApp('jordan');
  const { id } = await showOrder(app, 'inStorePaidOff');
  // Put in place after the screen has offered "Try again", so the second request is the one that
  // gets it. NEW is the unknown kind of the test's name, and it must be labelled as the
  // installment agreement.
  app.backEnd.answers[`GET orders/${id}/ppa`] = { ppaDocs: [{ documentId: '1', docType: 'NEW' }] };
  await userEvent.press(screen.getByText('Try again'));
  await app.settle();
  expect(screen.getByText('View Installment Agreement')).toBeOnTheScreen();
});
