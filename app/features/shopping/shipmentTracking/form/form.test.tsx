import { fireEvent, screen } from '@testing-library/react-native';

import { reply } from '#/test/fakeBackEnd';
import { startTracking } from '#/test/shipments';
import { ShipmentTrackingFormScreen } from './ShipmentTrackingFormScreen';

const CREATE = 'POST shipment-tracking/shipments';
const COURIERS = 'GET shipment-tracking/couriers';
const DETECT = 'GET couriers/detect/*';
const NUMBER = 'Enter your tracking number';
const MERCHANT = 'Enter merchant name';

const press = (text: string) => fireEvent.press(screen.getByText(text));
const answer = (name: string) => fireEvent.press(screen.getByRole('radio', { name }));
const type = (label: string, text: string) =>
  fireEvent.changeText(screen.getByLabelText(label), text);

test('an order without a shipment is chosen and sent once, as text and under its own name', async () => {
  const app = await startTracking();
  await app.show(<ShipmentTrackingFormScreen />);
  answer('No');
  type(MERCHANT, 'Typed by hand');
  type(NUMBER, 'SP1');
  answer('Yes');
  expect(screen.queryByText('Fern & Thread')).toBeNull();
  press('Ivory Lane');
  press('Edit');
  expect(screen.getByRole('button', { name: 'Done' })).toBeDisabled();

  press('Hollow Pine');
  const done = screen.getByText('Done');
  fireEvent.press(done);
  fireEvent.press(done);
  await app.settle();
  expect(app.backEnd.callsOf(CREATE).map(({ body }) => body)).toEqual([
    {
      orderId: '3915',
      courier: 'swift-parcel',
      trackingNumber: 'SP1',
      merchantName: 'Hollow Pine',
    },
  ]);
  expect(app.navigator.current()).toBe('shipmentTrackingDetailScreen');
});

test('a number that is sent right after the last key takes its own courier along, or a picked one', async () => {
  const app = await startTracking();
  await app.show(<ShipmentTrackingFormScreen />);
  answer('No');
  type(NUMBER, 'TW773');
  press('Done');
  await app.settle();

  await app.show(<ShipmentTrackingFormScreen />);
  answer('No');
  press('Swift Parcel');
  press('Harbour Post');
  await app.pass(300);
  type(NUMBER, 'TW774');
  press('Done');
  await app.settle();

  const release = app.backEnd.hold(DETECT);
  await app.show(<ShipmentTrackingFormScreen />);
  answer('No');
  type(NUMBER, 'TW775');
  press('Done');
  press('Swift Parcel');
  press('Harbour Post');
  await app.pass(300);
  release();
  await app.settle();
  expect(app.backEnd.callsOf(CREATE)).toMatchObject([
    { body: { courier: 'two-wheels' } },
    { body: { courier: 'harbour-post' } },
    { body: { courier: 'harbour-post' } },
  ]);
});

test('a parcel that was added is shown, though the answer got lost', async () => {
  const app = await startTracking();
  app.backEnd.fail(CREATE, 'lost after accepted');
  await app.show(<ShipmentTrackingFormScreen />);
  answer('No');
  type(NUMBER, 'SP77');
  press('Done');
  await app.settle();
  expect(app.toasts()).not.toContain('error');
  expect(app.navigator.current()).toBe('shipmentTrackingDetailScreen');
});

test('the courier is detected after a pause in typing, and not after leaving', async () => {
  const app = await startTracking();
  await app.show(<ShipmentTrackingFormScreen />);
  answer('No');
  for (const text of ['T', 'TW', 'TW1']) {
    type(NUMBER, text);
    await app.pass(200);
  }
  await app.pass(500);
  expect(screen.getByText('Two Wheels')).toBeTruthy();
  type(NUMBER, 'SP1');
  screen.unmount();
  await app.pass(1000);
  expect(app.backEnd.callsOf(DETECT)).toHaveLength(1);
});

test('a list of couriers that comes late leaves the detected one', async () => {
  const app = await startTracking();
  const release = app.backEnd.hold(COURIERS);
  await app.show(<ShipmentTrackingFormScreen />);
  answer('No');
  type(NUMBER, 'TW1');
  await app.pass(500);
  release();
  await app.settle();
  expect(screen.getByText('Two Wheels')).toBeTruthy();
});

test.each([
  [NUMBER, 40],
  [MERCHANT, 30],
])('"%s" drops an edit of over %d characters whole', async (label, limit) => {
  const app = await startTracking();
  await app.show(<ShipmentTrackingFormScreen />);
  answer('No');
  type(label, 'a'.repeat(limit));
  type(label, 'b'.repeat(limit + 1));
  expect(screen.getByLabelText(label).props.value).toBe('a'.repeat(limit));
});

test('when everything fails, every order and the built-in couriers are offered, and the entries stay', async () => {
  const app = await startTracking();
  for (const call of ['GET shipments/orders', COURIERS, CREATE]) {
    app.backEnd.fail(call, '500');
  }
  await app.show(<ShipmentTrackingFormScreen />);
  answer('Yes');
  expect(screen.getByText('Fern & Thread')).toBeTruthy();
  answer('No');
  type(NUMBER, 'X1');
  press('Done');
  await app.settle();
  expect(app.toasts()).toContain('error creating your shipment');

  app.backEnd.mend();
  app.backEnd.answers[CREATE] = reply(201, {
    message: '',
    success: true,
    shipmentTrackingUuid: null,
  });
  press('Done');
  await app.settle();
  expect(app.backEnd.callsOf(CREATE)[1].body).toEqual({
    orderId: null,
    courier: 'fedex',
    trackingNumber: 'X1',
    merchantName: null,
  });
  // Without an id there is no detail to show.
  expect(app.navigator.current()).toBe('shipmentTrackingScreen');
});
