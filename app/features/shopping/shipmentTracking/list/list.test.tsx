import { act, fireEvent, screen } from '@testing-library/react-native';

import { shipmentsOf } from '#/backend/state/orders/shipments';
import { startTracking } from '#/test/shipments';
import { ShipmentTrackingScreen } from './ShipmentTrackingScreen';

const LIST = 'GET shipment-tracking/shipments';

const pull = () =>
  act(() => screen.getByTestId('contentScroll').props.refreshControl.props.onRefresh());

test('a filter holds until its status is gone; an empty answer keeps the chips', async () => {
  const app = await startTracking();
  const parcels = shipmentsOf(app.consumer);
  await app.show(<ShipmentTrackingScreen />);
  fireEvent.press(screen.getByRole('tab', { name: 'In Transit' }));
  fireEvent.press(screen.getByRole('tab', { name: 'In Transit' }));
  expect(screen.queryByText('Glow Counter')).toBeNull();
  expect(app.logged('Track Packages Viewed').slice(-3)).toMatchObject([
    { filter: 'All', numberOfPackages: 8, numberOfIntegratedPackages: 4 },
    { filter: 'In Transit', numberOfPackages: 8 },
    { filter: 'In Transit', numberOfPackages: 1, merchants: ['Fern & Thread'] },
  ]);

  parcels.shift();
  const release = app.backEnd.hold(LIST);
  await pull();
  await pull();
  release();
  await app.settle();
  expect(app.backEnd.callsOf(LIST)).toHaveLength(2);
  expect(screen.getByText('Glow Counter')).toBeTruthy();
  expect(screen.queryByRole('tab', { selected: true })).toBeNull();

  parcels.length = 0;
  await pull();
  await app.settle();
  expect(screen.getByText('No shipments found, try a different filter.')).toBeTruthy();
  expect(screen.getAllByRole('tab')).toHaveLength(8);
});

test('a first fetch that fails says so, and a package can still be added', async () => {
  const app = await startTracking();
  app.backEnd.fail(LIST, '500');
  await app.show(<ShipmentTrackingScreen />);
  expect(app.toasts()).toContain('error fetching your shipments');
  expect(screen.getByText('No shipments found')).toBeTruthy();
  fireEvent.press(screen.getByText('Track new package'));
  expect(app.navigator.current()).toBe('shipmentTrackingFormScreen');
});
