import { fireEvent, screen } from '@testing-library/react-native';

import { stores } from '#/backend/shop/stores';
import { NavigationService } from '#/core/navigation/NavigationService';
import { getStoreOffer } from '#/features/shopping/offers/actions';
import { startApp } from '#/test/startApp';
import { addFavoriteRequest, FETCH_FAVORITES_REQUEST } from '../actions';
import { FavoritesScreen } from './FavoritesScreen';
import { FavoriteStores } from './FavoriteStores';
import { useFavoriteStores } from './useFavoriteStores';

const Stores = () => <FavoriteStores stores={useFavoriteStores()} />;

test('an unfavourited store keeps its place, and can be taken back there', async () => {
  const app = await startApp('jordan');
  await app.show(<Stores />);
  const hearts = () => screen.getAllByRole('checkbox');
  const filled = () => hearts().map(heart => heart.props.accessibilityState.checked);

  fireEvent.press(hearts()[1]);
  await app.settle();
  expect(filled()).toEqual([true, false, true, true]);
  fireEvent.press(hearts()[1]);
  await app.settle();
  expect(filled()).toEqual([true, true, true, true]);
  expect(screen.getAllByTestId('storeCard')[1]).toHaveAccessibleName(stores[1].name);
});

test("a store saved in the shop's feed is there at the first look", async () => {
  const app = await startApp('jordan');
  const { id, name } = stores[9];
  await app.send(addFavoriteRequest({ id: String(id) }, 'SHOP'));
  await app.show(<FavoritesScreen tab="stores" />);
  expect(screen.getAllByTestId('storeCard')[0]).toHaveAccessibleName(name);
});

test('a store whose single-use card is switched off is left out', async () => {
  const app = await startApp('jordan', {
    flags: { [`ghost-card-rollout-${stores[1].id}`]: false },
  });
  await app.show(<Stores />);
  expect(screen.getAllByTestId('storeCard')).toHaveLength(3);
  expect(screen.queryByLabelText(stores[1].name)).toBeNull();
});

test.each([
  ['favourites', 'GET favorite/v1/favorite'],
  ['records', 'GET stores'],
])('stores whose %s failed to load at the log-in are asked for again', async (_, call) => {
  const app = await startApp('jordan', { signedOut: true });
  app.backEnd.failOnce(call, '500');
  await app.logIn();
  await app.show(<FavoritesScreen tab="stores" />);
  expect(screen.getAllByTestId('storeCard')).toHaveLength(4);
});

test.each([
  ['favourites', 'GET favorite/v1/favorite'],
  ['records', 'GET stores'],
])('while the %s are on their way, nobody is told that there are none', async (_, call) => {
  const app = await startApp('jordan', { signedOut: true });
  const release = app.backEnd.hold(call);
  await app.logIn();
  await app.show(<FavoritesScreen tab="stores" />);
  expect(screen.queryByText('No favorites yet')).toBeNull();
  release();
  await app.settle();
  expect(screen.getAllByTestId('storeCard')).toHaveLength(4);
});

test.each([
  ['favourites', 'GET favorite/v1/favorite'],
  ['records', 'GET stores'],
])('where the %s fail, nobody is told that there are none', async (_, call) => {
  const app = await startApp('jordan', { signedOut: true });
  app.backEnd.fail(call, '500');
  await app.logIn();
  await app.show(<FavoritesScreen tab="stores" />);
  expect(screen.queryByText('No favorites yet')).toBeNull();
  app.backEnd.mend();
  fireEvent.press(screen.getByText('Try again'));
  await app.settle();
  expect(screen.getAllByTestId('storeCard')).toHaveLength(4);
});

test('who has none is told so', async () => {
  const app = await startApp('first');
  await app.show(<FavoritesScreen tab="stores" />);
  expect(screen.getByText('No favorites yet')).toBeOnTheScreen();
});

test('a linked offer opens once, and leaving fetches the favourites anew', async () => {
  const app = await startApp('jordan');
  const { id, name } = stores.find(({ offer }) => offer)!;
  await app.show(<FavoritesScreen tab="stores" offerId={String(id)} />);
  expect(app.navigator.current()).toBe('offerBottomSheet');
  expect(app.navigator.params()).toMatchObject({
    store: { id: String(id), name, offerEndDate: expect.any(String) },
  });

  NavigationService.goBack();
  await app.send(getStoreOffer(String(id)));
  expect(app.navigator.current()).not.toBe('offerBottomSheet');

  screen.unmount();
  expect(app.find(FETCH_FAVORITES_REQUEST)).toBeDefined();
});
