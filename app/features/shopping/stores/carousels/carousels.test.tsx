import { fireEvent, screen } from '@testing-library/react-native';
import { FlatList, ScrollView } from 'react-native';

import type { FeedCategory } from '#/features/shopping/feed/types';
import { startApp } from '#/test/startApp';
import { aFeedStore, aStore, eventsNamed, storeClicks } from '#/test/storeCards';
import type { CategoryRecord } from '../categories/types';
import { CategoryStoresCarousel } from './CategoryStoresCarousel';
import { DoubleStackStoresCarousel } from './DoubleStackStoresCarousel';
import { GhostCardCategoryStores } from './GhostCardCategoryStores';
import { HorizontalStoresList } from './HorizontalStoresList';
import { StoresScrollView } from './StoresScrollView';
import { withSponsoredFirst } from './withSponsoredFirst';

const category = (slug: string, names: string) =>
  ({
    id: '912',
    slug,
    name: 'Picks',
    stores: names.split('').map(name => aFeedStore({ id: name, name })),
  }) as FeedCategory;

const start = () => startApp('jordan', { flagSet: 'defaults', flags: { 'in-app-browser': true } });
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

test('sponsored stores come first, and once', () => {
  const ad = { id: 'B', isAd: true };
  const own = ['A', 'B', 'C'].map(id => ({ id, isAd: false }));
  expect(withSponsoredFirst([undefined, ad], own)).toEqual([ad, own[0], own[2]]);
  expect(withSponsoredFirst([ad], undefined)).toEqual([]);
});

test("a feed's row tags its links, and its header opens the category", async () => {
  const app = await start();
  await app.show(
    <CategoryStoresCarousel categoryStores={category('picks', 'AB')} analytics={{}} />,
  );
  press('B');
  await app.settle();
  expect(app.navigator.params()).toMatchObject({ url: 'https://fern.test/?category_id=912' });
  press('Picks');
  expect(app.navigator.current()).toBe('categoryScreen');
  expect(app.navigator.params()).toEqual({ categorySlug: 'picks', context: 'category-preview' });
});

test.each([
  ['app-only', [{ hasScrolled: false }, { hasScrolled: true }]],
  ['picks', []],
])('five stores of "%s" stand in three columns; the views told are %j', async (slug, views) => {
  const app = await start();
  await app.show(
    <DoubleStackStoresCarousel categoryStores={category(slug, 'ABCDE')} analytics={{}} />,
  );
  const list = screen.UNSAFE_getByType(FlatList);
  expect(list.props.data.map((column: unknown[]) => column.length)).toEqual([2, 2, 1]);
  fireEvent(list, 'scrollEndDrag');
  fireEvent(list, 'scrollEndDrag');
  expect(eventsNamed('Single Use Card - Viewed Carousel')).toEqual(views);
  press('D');
  expect(storeClicks()).toMatchObject([{ merchantName: 'D', position: 3 }]);
});

test("the older home's offers are pressed with their category's name and position", async () => {
  const app = await start();
  const [store, onOfferPress] = [aStore({ offerText: 'Half off' }), jest.fn()];
  const pinned = { id: '912', slug: 'app-only', name: 'Picks', position: 4 } as CategoryRecord;
  await app.show(
    <GhostCardCategoryStores category={pinned} stores={[store]} onOfferPress={onOfferPress} />,
  );
  press('See Offer');
  expect(onOfferPress).toHaveBeenCalledWith(store, 'homepage-tile', true, 'Picks', 4);
});

test.each([
  ['default', undefined, 'homepage-tile'],
  ['default', 'homepage-tile', 'homepage-tile'],
  ['default', 'category-preview', 'card-tab-carousel'],
  ['in-store', undefined, 'instore-card-tab-carousel'],
] as const)('a %s list in %p logs the context "%s"', async (type, context, logged) => {
  const app = await start();
  await app.show(<HorizontalStoresList stores={[aStore()]} type={type} analytics={{ context }} />);
  press('Fern');
  expect(storeClicks()).toMatchObject([{ context: logged }]);
});

test('the animated strip turns two pages and stays', async () => {
  const app = await startApp('jordan');
  const scrollTo = jest.spyOn(ScrollView.prototype, 'scrollTo').mockClear();
  await app.show(<StoresScrollView animated visible />);
  expect(screen.getAllByTestId('storeCard')).toHaveLength(6);
  for (let turn = 0; turn < 4; turn += 1) await app.pass(1500);
  expect(scrollTo.mock.calls).toMatchObject([[{ x: 0 }], [{ x: 750 }], [{ x: 1500 }]]);
});
