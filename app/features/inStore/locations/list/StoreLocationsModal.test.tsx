import { fireEvent, screen, within } from '@testing-library/react-native';

import { NavigationService } from '#/core/navigation/NavigationService';
import { toggleFilter } from '#/features/shopping/stores/actions';
import { recordedCalls } from '#/platform/measuring/calls.web';
import { MapView } from '#/platform/views/map';
import { type RunningApp, startApp } from '#/test/startApp';
import { geocodeLocation } from '../actions';
import type { MapRegion } from '../types';
import { StoreLocationsModal, type StoreLocationsParams } from './StoreLocationsModal';

const LISTS = /\/locations(\/search)?\?/;
const FERN_AND_THREAD = ['by_store[store_id]=20001'];

const asked = ({ backEnd }: RunningApp) =>
  backEnd.calls.map(({ request }) => request).filter(request => LISTS.test(request));

const show = async (app: RunningApp, params: StoreLocationsParams = {}) => {
  await app.show(<StoreLocationsModal {...params} />);
  await app.pass(200);
  const layout = { x: 0, y: 0, width: 390, height: 717 };
  fireEvent(screen.getByTestId('storeLocationsMap'), 'layout', { nativeEvent: { layout } });
  await app.pass(1);
};

const open = async (params?: StoreLocationsParams, flags?: Record<string, boolean>) => {
  const app = await startApp('jordan', { flags });
  await show(app, params);
  return app;
};

const moveMap = (latitude: number, longitude: number, latitudeDelta = 0.1) => {
  const region: MapRegion = { latitude, longitude, latitudeDelta, longitudeDelta: 0.05 };
  fireEvent(screen.UNSAFE_getByType(MapView), 'regionChangeComplete', region);
};

test.each([
  [{ filters: '' }, /v1\/locations\?by_user/],
  [{ filters: FERN_AND_THREAD }, /v1\/locations\?by_store\[store_id\]=20001&by_user/],
  [{ categorySlug: 'tech' }, /categories\/tech\/locations\?by_user/],
  [{ categorySlug: 'tech', searchQuery: 'a & b' }, /locations\/search\?q=a%20%26%20b&by_user/],
])('opened with %j it finds the consumer and asks once', async (params, address) => {
  const app = await open(params);
  await app.pass(5000);
  expect(asked(app)).toEqual([expect.stringMatching(address)]);
  expect(asked(app)[0]).toContain('[search_radius]=80&has_in_store_offer=false');
});

test("a chosen place and the shop's offer filter each ask anew", async () => {
  const app = await open();
  await app.send(geocodeLocation({ place_id: 'US-austin', main_text: '', description: '' }));
  await app.settle();
  await app.send(toggleFilter('has_offer'));
  await app.settle();
  expect(asked(app).slice(1)).toEqual([
    expect.stringMatching(/latitude\]=30\.2672&.*radius\]=9\.99&has_in_store_offer=false/),
    expect.stringContaining('has_in_store_offer=true'),
  ]);
  expect(screen.getAllByText(/Austin, TX/)).not.toHaveLength(0);
});

test('only a move in both directions offers to search there, as far as the map reaches', async () => {
  const app = await open({ filters: FERN_AND_THREAD });
  moveMap(37.7749, -122.4194, 0.3);
  moveMap(38.5, -122.4194);
  expect(screen.getByText('8 store locations nearby')).toBeOnTheScreen();

  moveMap(30, -130, 0.5);
  fireEvent.press(screen.getByText('Search this area'));
  await app.settle();
  expect(asked(app)[1]).toMatch(/latitude\]=30&.*longitude\]=-130&.*radius\]=55\.5&/);
  expect(screen.getByText('0 store locations nearby')).toBeOnTheScreen();
  expect(screen.getByText("We're not there yet")).toBeOnTheScreen();
});

test('a cluster opens up, and a pin of it heads the list', async () => {
  const app = await open();
  fireEvent.press(screen.getByText('99+'));
  await app.pass(300);
  expect(screen.queryByText('99+')).toBeNull();

  const pin = screen.getAllByTestId('mapPin')[0];
  const name: string = pin.props.accessibilityLabel;
  fireEvent.press(pin);
  await app.pass(300);
  const [first] = screen.getAllByTestId(/^storeLocationRow/);
  expect(first.props.testID).toBe('storeLocationRowSelected');
  expect(within(first).getByText(name)).toBeOnTheScreen();
  expect(within(screen.getByTestId('mapPinSelected')).getByText(name)).toBeOnTheScreen();
});

test('"Pay" names the shop and opens the checkout, and needs the card', async () => {
  const params = { filters: FERN_AND_THREAD, selectLocationsOnly: true };
  const app = await open(params, { 'lumora-card': true });
  expect(screen.getAllByTestId('selectLocationsOnlyMessage')).toHaveLength(1);
  fireEvent.press(screen.getAllByText('Pay')[0]);
  expect(app.navigator.current()).toBe('lumoraCardInStoreCheckout');
  expect(
    recordedCalls().find(({ details }) => details.includes('Pay In-Store - Shop - Click'))
      ?.details[1],
  ).toEqual({
    merchantName: 'Fern & Thread',
    merchantID: 100001,
    fullAddress: expect.stringContaining('San Francisco'),
  });

  screen.unmount();
  await open(params, { 'lumora-card': false });
  expect(screen.queryByText('Pay')).toBeNull();
});

test('a failed search can be repeated, and a link closes to the card tab', async () => {
  const app = await startApp('jordan');
  app.backEnd.fail('GET v1/locations', '500');
  await show(app, { fromDeepLink: true });
  expect(screen.queryByText("We're not there yet")).toBeNull();
  app.backEnd.mend();
  fireEvent.press(screen.getByText('Try again'));
  await app.settle();
  expect(screen.getAllByTestId(/^storeLocationRow/)).not.toHaveLength(0);

  const dispatch = jest.spyOn(NavigationService, 'dispatch');
  fireEvent.press(screen.getByLabelText('Close the map'));
  expect(JSON.stringify(dispatch.mock.calls)).toContain('walletTab');
});
