import { fireEvent, screen } from '@testing-library/react-native';

import { setLocale } from '#/core/i18n/locale';
import { sizes } from '#/core/styles/tachyons';
import type { LocationRecord } from '#/features/inStore/locations/types';
import { getFavoriteStore } from '#/features/shopping/favorites/selectors';
import { forgetCalls } from '#/platform/measuring/calls.web';
import { showScreen } from '#/test/showScreen';
import { startApp } from '#/test/startApp';
import { aFeedOffer, aFeedStore, aStore, eventsNamed } from '#/test/storeCards';
import { MiniTile } from './MiniTile';
import { ShopItemCard } from './ShopItemCard';
import { StoreCard } from './StoreCard';
import { StoreTile } from './StoreTile';

const V2 = ['storecard-redesign-v2'];
const withOffer = aStore({ offerText: 'Half off', offerOnline: true });
const missing = () => eventsNamed('Shop Metadata Missing');

beforeAll(() => setLocale('en-US'));
beforeEach(forgetCalls);

const tileEnding = (endsAt?: string) => aFeedStore({ offer: aFeedOffer({ endsAt }) });

test.each([
  ['a card with an offer and no handler', <StoreCard key="" item={withOffer} />, [], true],
  ['the same in the second design', <StoreCard key="" item={withOffer} />, V2, false],
  [
    'a card without an offer',
    <StoreCard key="" item={aStore()} offerPress={jest.fn()} />,
    [],
    false,
  ],
  [
    'a card that hides offers',
    <StoreCard key="" item={withOffer} displayOffer={false} />,
    [],
    false,
  ],
  [
    'an in-store card with an online offer',
    <StoreCard key="" item={withOffer} type="in-store" />,
    [],
    false,
  ],
  [
    'an in-store card with an in-store offer',
    <StoreCard key="" item={{ ...withOffer, offerInStore: true }} type="in-store" />,
    V2,
    true,
  ],
  [
    'a tile with an open offer',
    <StoreTile key="" store={tileEnding('2999-01-01')} analytics={{}} />,
    V2,
    true,
  ],
  [
    'a tile whose offer has ended',
    <StoreTile key="" store={tileEnding('2001-01-01')} analytics={{}} />,
    [],
    false,
  ],
  [
    'a mini tile whose offer has no end',
    <MiniTile key="" store={tileEnding()} analytics={{}} position={0} />,
    [],
    false,
  ],
])('"See Offer" on %s', (_, element, flags, isShown) => {
  showScreen(element, { flags });
  expect(screen.queryByText('See Offer') !== null).toBe(isShown);
});

test('a badge hands its store to the list, and is logged', () => {
  const offerPress = jest.fn();
  showScreen(
    <StoreCard item={withOffer} offerPress={offerPress} context="stores" categoryName="Women" />,
    { flags: ['in-app-browser'] },
  );
  fireEvent.press(screen.getByTestId('offerBadge'));
  expect(offerPress).toHaveBeenCalledWith(withOffer, 'stores', true);
  expect(eventsNamed('ShopDirectory - Offer Badge - Click')).toEqual([
    { context: 'stores', title: 'Women' },
  ]);
  expect(eventsNamed('ShopDirectory - Store - Click')).toEqual([]);
});

test.each([
  [false, 'Main image', 'main'],
  [true, 'Featured image', 'featured'],
])('a failed picture is replaced and reported (featured: %p)', (isFeatured, name, file) => {
  showScreen(<StoreCard item={aStore()} isFeatured={isFeatured} categoryName="Women" />);
  const picture = screen.getByTestId('storePicture').findByType('img');
  expect(picture).toHaveProp('src', `https://pictures.test/${file}`);
  fireEvent(picture, 'error');
  expect(screen.getByTestId('storePictureMissing')).toBeOnTheScreen();
  expect(missing()).toMatchObject([
    { attribute_name: name, store_id: '20002', category_name: 'Women' },
  ]);
});

test('a store without a name is reported', () => {
  showScreen(<StoreTile store={aFeedStore({ name: '' })} analytics={{}} />);
  expect(missing()).toMatchObject([{ attribute_name: 'Merchant name', entity_id: '100002' }]);
});

test.each([
  ['Longname', sizes.f8],
  ['Long name', sizes.f7],
])('"%s" on two lines is drawn at size %d', (name, fontSize) => {
  showScreen(<StoreCard item={aStore({ name })} />);
  fireEvent(screen.getByText(name), 'textLayout', { nativeEvent: { lines: [{}, {}] } });
  expect(screen.getByText(name)).toHaveStyle({ fontSize });
});

test.each([
  ['nearby', { fullAddress: '1 Elm St', distanceToUser: '2 mi' }, ['1 Elm St', ' • 2 mi']],
  ['nearby', { distanceToUser: '2 mi' }, ['2 mi']],
  ['recently-viewed-carousel', { fullAddress: '1 Elm St', distanceToUser: '2 mi' }, []],
])('an in-store card in "%s" at %j', (context, location, texts) => {
  const item = aStore({ location: location as LocationRecord });
  showScreen(<StoreCard item={item} type="in-store" context={context} />);
  const shown = screen.queryAllByText(/Elm|mi$/).map(({ children }) => children[0]);
  expect(shown).toEqual(texts);
});

test.each([{ storeUrl: '' }, { organicStoreUrl: 'https://fern.test' }])(
  'a shop item with %j is a store',
  links => {
    const { storeUrl: _, ...store } = aStore();
    showScreen(<ShopItemCard item={{ ...store, ...links }} />);
    expect(screen.getByTestId('storeCard')).toBeOnTheScreen();
  },
);

test("a tile's heart adds the store to the favourites, and takes it out again", async () => {
  const app = await startApp('first');
  const store = aFeedStore();
  await app.show(<StoreTile store={store} analytics={{ categoryName: 'Home' }} />);
  const pressHeart = async () => {
    fireEvent.press(screen.getByTestId('favoriteHeartButton'));
    await app.settle();
    return Boolean(getFavoriteStore(store)(app.getState()));
  };
  expect([await pressHeart(), await pressHeart()]).toEqual([true, false]);
  const logged = [{ merchantName: 'Fern', categoryName: 'Home' }];
  expect(eventsNamed('ShopDirectory - Store - Favorite')).toMatchObject(logged);
  expect(eventsNamed('ShopDirectory - Store - UnFavorite')).toMatchObject(logged);
});
