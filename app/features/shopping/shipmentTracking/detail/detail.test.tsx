import { fireEvent, screen } from '@testing-library/react-native';

import { seededShipmentId, type ShipmentKind, shipmentsOf } from '#/backend/state/orders/shipments';
import { NavigationService } from '#/core/navigation/NavigationService';
import { startTracking } from '#/test/shipments';
import { ShipmentDetailScreen } from './ShipmentDetailScreen';

jest.mock('#/core/sharedComponents/sheets/useSheetPackage', () => {
  const { default: StillSheet, ...views } = jest.requireActual('@gorhom/bottom-sheet/mock');
  class BottomSheet extends StillSheet {
    expand = () => this.props.onChange(0);
  }
  return { useSheetPackage: () => ({ ...views, BottomSheet }) };
});

const DELETE = 'DELETE shipments/*';
const SAVE = 'PUT shipments/*/preferences';

type App = Awaited<ReturnType<typeof startTracking>>;

const open = async (app: App, kind: ShipmentKind) => {
  const params = { shipmentTrackingUuid: seededShipmentId(app.consumer, kind) };
  NavigationService.navigate('shipmentTrackingScreen');
  NavigationService.navigate('shipmentTrackingDetailScreen', params);
  await app.show(<ShipmentDetailScreen {...params} />);
};

const openMenu = async (app: App) => {
  fireEvent.press(screen.getByTestId('shipmentMenuButton'));
  await app.settle();
};

test.each([
  ['inTransit', 3, false, true],
  ['outForDelivery', 3, true, true],
  ['announced', 1, false, null],
] as const)('%s shows %d checkpoints', async (kind, rows, hasMore, isMapShown) => {
  const app = await startTracking();
  await open(app, kind);
  expect(screen.getAllByText(/ · .*\d:\d\d[AP]M$/)).toHaveLength(rows);
  expect(!!screen.queryByText('Show more')).toBe(hasMore);
  expect(!!screen.queryByTestId('shipmentMap')).toBe(!!isMapShown);
  expect(app.logged('Shipping Details Viewed')).toMatchObject([{ isMapShown }]);
});

test('on a phone that was asleep, the access token is renewed first', async () => {
  const app = await startTracking();
  jest.setSystemTime(Date.now() + 40 * 60_000);
  await open(app, 'inTransit');
  expect(screen.getByTestId('shipmentMap')).toBeTruthy();
});

test('a shipment that fails to load can be asked for again, or left', async () => {
  const app = await startTracking();
  shipmentsOf(app.consumer).shift();
  await open(app, 'inTransit');
  expect(app.toasts()).toContain('error fetching your shipment details');
  fireEvent.press(screen.getByText('Try again'));
  await app.settle();
  expect(app.backEnd.callsOf('GET shipments/*')).toHaveLength(2);
  fireEvent.press(screen.getByLabelText('Back'));
  expect(app.navigator.current()).toBe('shipmentTrackingScreen');
});

test('without checkpoints and preference it can still be deleted, once', async () => {
  const app = await startTracking();
  app.backEnd.fail('GET shipments/*/events', '500');
  app.backEnd.fail('GET shipments/*/preferences', '500');
  app.backEnd.fail(DELETE, '500');
  await open(app, 'inTransit');
  expect(screen.getByText(/No history available/)).toBeTruthy();
  expect(app.toasts()).toContain('error fetching your shipment events');
  await openMenu(app);
  expect(screen.queryByText('Toggle push notifications')).toBeNull();

  fireEvent.press(screen.getByText('Delete shipment'));
  await app.settle();
  expect(app.toasts()).toContain('error deleting your shipment');
  expect(app.navigator.current()).toBe('shipmentTrackingDetailScreen');

  app.backEnd.mend();
  fireEvent.press(screen.getByText('Delete shipment'));
  fireEvent.press(screen.getByText('Delete shipment'));
  await app.settle();
  expect(app.backEnd.callsOf(DELETE)).toHaveLength(2);
  expect(app.navigator.current()).toBe('shipmentTrackingScreen');
});

test('a delete that ends after its screen closes nothing else', async () => {
  const app = await startTracking();
  await open(app, 'inTransit');
  await openMenu(app);
  const release = app.backEnd.hold(DELETE);
  fireEvent.press(screen.getByText('Delete shipment'));
  fireEvent.press(screen.getByLabelText('Back', { includeHiddenElements: true }));
  screen.unmount();
  release();
  await app.settle();
  expect(app.navigator.current()).toBe('shipmentTrackingScreen');
});

test('a switch sends both flags, and turns back alone when that fails', async () => {
  const app = await startTracking();
  await open(app, 'inTransit');
  await openMenu(app);
  const toggle = async (label: string) => {
    fireEvent(screen.getByLabelText(label), 'valueChange');
    await app.settle();
  };
  app.backEnd.fail(SAVE, 'no connection');
  await toggle('Toggle push notifications');
  expect(app.toasts()).toContain('shipment push preferences');

  app.backEnd.mend();
  await toggle('Toggle email notifications');
  expect(app.backEnd.callsOf(SAVE).map(({ body }) => body)).toEqual([
    { isPushNotificationsEnabled: false, isEmailNotificationsEnabled: false },
    { isPushNotificationsEnabled: true, isEmailNotificationsEnabled: true },
  ]);
});
