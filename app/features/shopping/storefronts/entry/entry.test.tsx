/*
 * Runs the storefront row and the sheet inside a started app with a fake back end, and checks what
 * is on screen, where a press leads, what is logged and what is requested. Each test starts its
 * own app, so changed answers, flags and state don't leak into the next.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { screenNavigation } from '#/test/screenNavigation';
import { startApp } from '#/test/startApp';
import { AD, eventsNamed } from '#/test/storeCards';
import { fetchStorefrontIdList } from '../actions';
import { getCombinedStorefront } from '../selectors';
import { StorefrontEntryContainer } from './StorefrontEntryContainer';
import { StorefrontsBottomSheet } from './StorefrontsBottomSheet';

const entryClicks = () => eventsNamed('ShopDirectory - Storefront Entry - Click');
/**
 * The cards' accessibility labels, in the order in which they are drawn.
 */
const cards = () =>
  screen.queryAllByTestId('storefrontEntryCard').map(({ props }) => props.accessibilityLabel);

test("the row keeps the stores on the manager's list, and a card opens its own", async () => {
  const app = await startApp('jordan');
  // From here on the list names one store. Its id is a number, while the store's own id is the
  // string '20007', so the row has to convert before it compares.
  app.backEnd.answers['GET storefronts/storefronts'] = { data: [{ id: 20_007 }] };
  await app.show(<StorefrontEntryContainer />);
  expect(cards().length).toBeGreaterThan(1);
  await app.send(fetchStorefrontIdList());
  expect(cards()).toEqual(['Glow Counter']);
  // Still one request for the stores: the new list narrows those already held and doesn't ask for
  // them again.
  expect(app.backEnd.callsOf('GET exclusive-shops/stores_personalized')).toHaveLength(1);

  fireEvent.press(screen.getByText('Glow Counter'));
  expect(app.navigator.params()).toMatchObject({ store: { id: '20007' } });
  expect(entryClicks()).toMatchObject([{ context: 'homepage-tile', position: 0 }]);
});

test("the header takes the flag's title and opens the category", async () => {
  const flags = { 'shop-dedicated-storefront-category': { title: 'Our windows' } };
  const app = await startApp('jordan', { flags });
  await app.show(<StorefrontEntryContainer />);
  fireEvent.press(screen.getByText('Our windows'));
  expect(app.navigator.params()).toMatchObject({ categorySlug: 'exclusive-shops' });
});

test('a country without the category has no row and asks for none', async () => {
  const app = await startApp('camille');
  await app.show(<StorefrontEntryContainer />);
  expect(screen.queryByTestId('storefrontEntry')).toBeNull();
  // Without a category the effect in `useStorefrontStores` dispatches nothing.
  expect(app.backEnd.calls).toEqual([]);
});

test("the sheet names the ad's merchant; only closing it empties the slice", async () => {
  const app = await startApp('jordan');
  const adEvent = { ...AD, singleUsePayment: { storeId: 1, merchantId: 1, name: 'Stride' } };
  const navigation = screenNavigation(jest.fn());
  await app.show(<StorefrontsBottomSheet {...{ navigation, adEvent }} storeId="20003" />);
  expect(screen.getByText('A curated shop from Stride')).toBeTruthy();

  fireEvent.press(screen.getByText('Check out the Storefront!'));
  // The sheet's text says 'Stride', from the ad, but the event carries 'Stride Yard'.
  expect(entryClicks()).toMatchObject([{ adId: AD.adId, merchantName: 'Stride Yard' }]);
  // Pressing the button must leave the fetched storefront in the state.
  expect(getCombinedStorefront(app.getState())).not.toBeNull();
  fireEvent.press(screen.getByLabelText('Close'));
  expect(getCombinedStorefront(app.getState())).toBeNull();
});
