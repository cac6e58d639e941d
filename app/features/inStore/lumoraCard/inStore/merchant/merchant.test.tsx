import AsyncStorage from '@react-native-async-storage/async-storage';
import { fireEvent, screen, within } from '@testing-library/react-native';

import { HAS_SHOWN_LOCATION_PERMISSIONS_PROMPT } from '#/core/constants/storageKeys';
import {
  geocodeLocation,
  INITIATE_USER_LOCATION_FLOW,
  listStoreLocationsWithFilters,
  updateUserLocation,
} from '#/features/inStore/locations/actions';
import type { PlaceDetailsResource } from '#/features/inStore/locations/answers';
import { getLocationFilter } from '#/features/inStore/locations/getLocationFilter';
import { regionAround } from '#/features/inStore/locations/mapRegions';
import type { StoreRecord } from '#/features/shopping/stores/types';
import { recordedCalls } from '#/platform/measuring/calls.web';
import { EVERY_FAULT } from '#/test/fakeBackEnd';
import { type RunningApp, startApp } from '#/test/startApp';
import { aStore, eventsNamed } from '#/test/storeCards';
import { locationResource, storeResource } from '#/test/storeResources';
import { LumoraCardInStoreMerchant } from './LumoraCardInStoreMerchant';

const LOCATIONS = 'GET v1/locations';
const DETAILS = 'GET place_details';
const HERE = regionAround({ latitude: 37.77, longitude: -122.42 });

/** Shop n is n km away. They come in no order, one of them another store's. */
const SHOPS = {
  data: [3, 1, 8, 2, 7, 5, 4, 6, 0].map(number => ({
    ...locationResource(`shop-${number}`, number ? '20002' : '999'),
    attributes: {
      shop_name: `Shop ${number}`,
      full_address: `${number} High St, Soho, Town, 1000, Land`,
      distance_to_user: `${number} km`,
      latitude: 30 + number,
      longitude: 10,
    },
  })),
  included: [storeResource('20002', { name: 'Fern' })],
};

const start = async (name = 'ontime', flags = {}) => {
  const app = await startApp(name, { flags });
  await app.send(updateUserLocation(HERE));
  return app;
};

const showStore = async (
  app: RunningApp,
  store: Partial<StoreRecord> = {},
  attributes: PlaceDetailsResource['attributes'] = {},
) => {
  app.backEnd.answers[LOCATIONS] = SHOPS;
  app.backEnd.answers[DETAILS] = { data: { attributes } };
  await app.show(<LumoraCardInStoreMerchant store={aStore(store)} />);
  await app.pass(200);
};

const press = async (app: RunningApp, text: string | RegExp) => {
  fireEvent.press(screen.getByText(text));
  await app.settle();
};

const textOf = ({ children }: ReturnType<typeof screen.getByText>) =>
  children.filter(child => typeof child === 'string').join('');

const textsOf = (testID: string, pattern: RegExp) =>
  within(screen.getByTestId(testID)).queryAllByText(pattern).map(textOf);

const otherShops = () => textsOf('storeLocationList', /^Shop/).map(text => Number(text.at(-1)));

const opened = () => recordedCalls('linking').map(({ details }) => details[0]);

describe('the main location', () => {
  test.each([
    ['the nearest', undefined, 1, [2, 3, 4, 5, 6]],
    ['the one where the store was found', { id: 'shop-3' }, 3, [1, 2, 4, 5, 6]],
  ])('is %s, and is not among the five others', async (_, location, main, others) => {
    const app = await start();
    await showStore(app, { location });
    expect(textsOf('placeInformation', /High St/)).toEqual([`${main} High St, Soho, Town, 1000`]);
    expect(otherShops()).toEqual(others);
    expect(app.backEnd.callsOf(DETAILS).map(({ request }) => request)).toEqual([
      expect.stringContaining(`stores/20002/locations/shop-${main}/place_details`),
    ]);
  });

  test('is left out where the directory lacks it, and nobody asks again', async () => {
    const app = await start();
    await showStore(app, { location: { id: 'closed-down' } });
    await app.send(updateUserLocation({ ...HERE }));
    expect(screen.queryByTestId(/placeInformation/)).toBeNull();
    expect(otherShops()).toEqual([1, 2, 3, 4, 5]);
    expect(app.backEnd.callsOf(LOCATIONS)).toHaveLength(1);
  });

  test('a store without shops says so, and leads to the online stores', async () => {
    const app = await start();
    app.backEnd.answers[LOCATIONS] = { data: [] };
    await app.show(<LumoraCardInStoreMerchant store={aStore()} />);
    await app.pass(200);
    expect(screen.queryByTestId('placeInformationLoading')).toBeNull();
    await press(app, 'Shop online stores');
    expect(app.navigator.current()).toBe('stores');
  });

  test('shops that fail to load can be asked for again', async () => {
    const app = await start();
    app.backEnd.fail(LOCATIONS, '500');
    await app.show(<LumoraCardInStoreMerchant store={aStore({ id: '20001' })} />);
    await app.waitOut();
    app.backEnd.mend();
    await press(app, 'Try again');
    await app.pass(200);
    expect(screen.getByTestId('placeInformation')).toBeOnTheScreen();
  });

  test.each([
    ['another town', 'US-austin', 'Austin'],
    ["a place that can't be looked up", 'lost', 'San Francisco'],
  ])('follows the choice of %s', async (_, place_id, town) => {
    const app = await start();
    const townsOf = async (storeId: string) => {
      await app.show(<LumoraCardInStoreMerchant storeId={storeId} />);
      await app.pass(200);
      const addresses = screen.getAllByText(/, \w\w \d{5}$/).map(textOf);
      screen.unmount();
      return [...new Set(addresses.map(address => address.split(', ').at(-2)))];
    };
    // As the map does.
    await app.send(listStoreLocationsWithFilters(getLocationFilter(HERE)));
    expect(await townsOf('20001')).toEqual(['San Francisco']);
    await app.send(geocodeLocation({ place_id, main_text: town, description: town }));
    expect(await townsOf('20001')).toEqual([town]);
    expect(await townsOf('20058')).toEqual([town]);
  });

  test("has its others after the browser's bar has asked for the nearest alone", async () => {
    const app = await start();
    app.backEnd.answers[LOCATIONS] = { ...SHOPS, data: SHOPS.data.slice(1, 2) };
    await app.send(listStoreLocationsWithFilters(['per_page=1'], '', true, '20002'));
    await showStore(app);
    expect(otherShops()).toEqual([2, 3, 4, 5, 6]);
  });

  test('is asked for once the consumer has been found', async () => {
    const app = await startApp('ontime', { flags: { 'location-permissions-prompt': true } });
    await AsyncStorage.removeItem(HAS_SHOWN_LOCATION_PERMISSIONS_PROMPT);
    await showStore(app);
    expect(app.find(INITIATE_USER_LOCATION_FLOW)).toMatchObject({ fromShop: true });
    expect(app.backEnd.callsOf(LOCATIONS)).toHaveLength(0);

    await app.send(updateUserLocation(HERE));
    expect(decodeURIComponent(app.backEnd.callsOf(LOCATIONS)[0].request)).toContain(
      'by_store[store_id]=20002&by_user_location[latitude]=37.77&by_user_location[longitude]=-122.42&locale',
    );
  });
});

describe('the information', () => {
  const FULL = {
    formatted_phone_number: '(02) 5550 4101',
    open_now: false,
    rating: 3,
    user_ratings_total: 1234,
    price_level: 2,
  };
  const TITLES =
    /^(Rating and reviews|Price level|Opening times|Location|Phone|Store information)$/;

  test.each([
    [false, FULL, 'Location, Opening times, Phone, Store information'],
    [
      true,
      FULL,
      'Rating and reviews, Price level, Opening times, Location, Phone, Store information',
    ],
    [true, { rating: 2.9, user_ratings_total: 5, price_level: 0 }, 'Location'],
    [true, { rating: 5, user_ratings_total: 0, open_now: null as never }, 'Location'],
  ])('with services %s and %j', async (hasServices, details, titles) => {
    await showStore(await start(), { hasServices }, details);
    expect(textsOf('placeInformation', TITLES).join(', ')).toBe(titles);
  });

  test('dials, and opens the maps app where the place has no page', async () => {
    const app = await start();
    await showStore(app, { hasServices: true }, FULL);
    for (const text of ['Phone', '3 (1,234 ratings)', 'Opening times', 'Shop 2'])
      await press(app, text);
    expect(opened()).toEqual([
      'tel:0255504101',
      'maps:0,0?q=Fern@31,10',
      'maps:0,0?q=Fern@31,10',
      'maps:0,0?q=Fern@32,10',
    ]);
    expect(eventsNamed('Open hours - Store - Click')).toMatchObject([
      { merchantID: '20002', isInStoreSetup: 'yes' },
    ]);
    expect(eventsNamed('Address - Store - Click').at(-1)).toEqual({
      merchantName: 'Fern',
      merchantID: 100_002,
      fullAddress: '2 High St, Soho, Town, 1000, Land',
      isInStoreSetup: true,
    });
  });

  test.each(EVERY_FAULT)('%s leaves the address alone', async fault => {
    const app = await start();
    app.backEnd.fail(DETAILS, fault);
    await app.show(<LumoraCardInStoreMerchant storeId="20001" />);
    await app.waitOut();
    expect(textsOf('placeInformation', TITLES)).toEqual(['Location']);
    expect(app.backEnd.callsOf(DETAILS)).toHaveLength(1);
  });
});

describe('the buttons', () => {
  test.each([
    [false, 'payInstoreBtn', 'card-tab-merchant'],
    [true, 'primaryBtn', 'card-tab-merchant-bottom-nav'],
  ])('with services %s, %s leads to the checkout', async (hasServices, button, context) => {
    const app = await start();
    await showStore(app, { hasServices });
    expect(app.backEnd.callsOf(DETAILS)[0].request.includes('atmosphere=true')).toBe(hasServices);
    expect(eventsNamed('In-Store Services Profile Viewed')).toHaveLength(Number(hasServices));
    expect(Boolean(screen.queryByText('Book online'))).toBe(hasServices);

    fireEvent.press(screen.getByTestId(button));
    expect(app.navigator.current()).toBe('lumoraCardInStoreCheckout');
    expect(eventsNamed('Ready to pay - Card - Click')).toMatchObject([{ context }]);
  });

  test.each(['ontime', 'first'])('the bar shows what %s has to spend', async name => {
    await showStore(await start(name), { hasServices: true });
    expect(textsOf('merchantBottomBar', /^\$/)).toEqual([expect.stringMatching(/^\$[1-9]/)]);
  });

  test('without the card the bar leads to its set-up', async () => {
    const app = await start('first');
    await showStore(app, { hasServices: true });
    await press(app, 'Pay in-store');
    expect(app.navigator.current()).toBe('lumoraCardAddToWallet');
  });

  test('a website opens in the app under the token of its event', async () => {
    const app = await start('ontime', { 'in-app-browser': true });
    await showStore(app);
    await press(app, 'Website');
    const [{ iab_token: sessionId }] = eventsNamed('Merchant Page - Website - Click');
    expect(sessionId).toHaveLength(36);
    expect(app.navigator.params()).toMatchObject({ url: aStore().storeUrl, sessionId });
  });

  test('a store that sells nothing online opens outside', async () => {
    const app = await start('ontime', { 'in-app-browser': true });
    await showStore(app, { inStoreOnly: true, hasServices: true });
    await press(app, 'Book online');
    expect(opened()).toEqual([aStore().storeUrl]);
    expect(eventsNamed('Merchant Book Online - Click')).toHaveLength(1);
  });
});

test('the tip about selected locations shows until it is closed for that store', async () => {
  const TIP = 'Limited in-store availability';
  const app = await start();
  await AsyncStorage.setItem('SelectLocationsTooltip:20001', 'true');
  await showStore(app, { selectLocationsOnly: true });
  expect(screen.getByText(TIP)).toBeOnTheScreen();
  fireEvent.press(screen.getByTestId('closeSelectLocationsTooltip'));
  expect(screen.queryByText(TIP)).toBeNull();

  screen.unmount();
  await showStore(app, { selectLocationsOnly: true });
  expect(screen.queryByText(TIP)).toBeNull();
  expect(screen.getByTestId('selectLocationsOnlyHeading')).toBeOnTheScreen();
  fireEvent.press(screen.getByTestId('selectLocationsOnlyMessage'));
  expect(app.navigator.current()).toBe('selectLocationsOnlyBottomSheet');
  expect(app.navigator.params()).toEqual({ name: 'Fern' });
});

describe('a link', () => {
  test.each([{ storeId: '404' }, { store: 'text' as never }])('with %j fails', async params => {
    const app = await start();
    await app.show(<LumoraCardInStoreMerchant {...params} />);
    expect(screen.getByText('Sorry, something went wrong.')).toBeOnTheScreen();
  });

  test("can't overwrite the consumer's position with a collection", async () => {
    const app = await start();
    await app.show(<LumoraCardInStoreMerchant collectionKey="userLocation" storeId="20001" />);
    await app.pass(200);
    expect(app.getState().locations.userLocation).toEqual(HERE);
    expect(screen.getByText(/^\(415\) 555-01\d\d$/)).toBeOnTheScreen();
  });
});
