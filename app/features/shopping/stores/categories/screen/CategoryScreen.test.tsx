import { fireEvent, screen } from '@testing-library/react-native';

import { setSelectedLocation } from '#/features/inStore/locations/actions';
import { openInStoreCategory } from '#/features/inStore/lumoraCard/inStore/openInStoreCategory';
import {
  clearCategoryFilters,
  listCategoryProducts,
  listCollectionProducts,
  setActiveProductCategoryFilters,
} from '#/features/shopping/products/actions';
import { openSearchPlace } from '#/features/shopping/search/shopAndInStore';
import { type RunningApp as App, startApp } from '#/test/startApp';
import { eventsNamed } from '#/test/storeCards';
import { clearFilters, toggleFilter } from '../../actions';
import { getCategories } from '../selectors';
import { CategoryScreen } from './CategoryScreen';

jest.mock('#/core/sharedComponents/sheets/useSheetPackage', () => ({
  useSheetPackage: () => ({ BottomSheet: jest.requireActual('@gorhom/bottom-sheet/mock').default }),
}));
jest.mock('#/core/sharedComponents/text/LMHtmlText', () => ({ LMHtmlText: () => null }));

const STORES = 'GET categories/*/stores';
const PRODUCTS = 'POST categories/*/products';
const OLDER = { flagSet: 'older' } as const;

const open = async (app: App, props: Parameters<typeof CategoryScreen>[0]) => {
  app.backEnd.calls.length = 0;
  await app.show(<CategoryScreen {...props} />);
  await app.settle();
};
const callsWith = (app: App, part: RegExp) =>
  app.backEnd.calls.map(({ request }) => request).filter(request => part.test(request));
const listings = (app: App) => callsWith(app, /\/stores(?!.*per_page=1\b)/);
const productListings = (app: App) => callsWith(app, /\/products/);
const cells = () => screen.queryAllByTestId(/^store-grid-item-/);
/** The sheet that introduces products covers the screen. */
const covered = { includeHiddenElements: true };
const press = async (app: App, element: Parameters<typeof fireEvent.press>[0]) => {
  fireEvent.press(element);
  await app.settle();
};

test('a failed further page leaves the stores in sight, and is not asked for again unbidden', async () => {
  const app = await startApp('jordan', OLDER);
  await open(app, { categorySlug: 'last-chance' });
  fireEvent(screen.getByTestId('storeGrid'), 'endReached');
  fireEvent(screen.getByTestId('storeGrid'), 'endReached');
  await app.settle();

  expect(app.getState().store.errorMessage).toBeTruthy();
  expect(listings(app)).toHaveLength(2);
  expect(cells().length).toBeGreaterThan(0);
  expect(screen.queryByText('Try again')).toBeNull();
});

test('stores that do not answer the filter give way to the error, and trying again lists them', async () => {
  const app = await startApp('jordan', OLDER);
  await open(app, { categorySlug: 'gifts' });
  app.backEnd.fail(STORES, '500');
  await press(app, screen.getByText('Offers'));
  expect(cells()).toHaveLength(0);
  expect(listings(app)).toHaveLength(2);

  app.backEnd.mend();
  await press(app, screen.getByText('Try again'));
  expect(cells().length).toBeGreaterThan(0);
  expect(listings(app)).toHaveLength(3);
});

test('a page that comes after a change of the filters does not join the filtered stores', async () => {
  const app = await startApp('jordan', OLDER);
  await open(app, { categorySlug: 'gifts' });
  const release = app.backEnd.hold(STORES);
  fireEvent(screen.getByTestId('storeGrid'), 'endReached');
  await app.settle();
  app.backEnd.mend();
  await press(app, screen.getByText('Offers'));
  const { fetchedIds } = app.getState().store;
  release();
  await app.settle();
  expect(listings(app)).toHaveLength(3);
  expect(app.getState().store.fetchedIds).toEqual(fetchedIds);
});

test('products that fail offer to try again', async () => {
  const app = await startApp('jordan', OLDER);
  app.backEnd.fail(PRODUCTS, '500');
  await open(app, { categorySlug: 'women', tab: 'products' });
  expect(eventsNamed('ShopDirectory - Product Chip - Pressed')).toMatchObject([{ slug: 'women' }]);

  app.backEnd.mend();
  await press(app, screen.getByText('Try again'));
  expect(screen.getAllByTestId('productCard').length).toBeGreaterThan(0);
});

test('a category is listed once, and again only when a filter has changed', async () => {
  const app = await startApp('jordan');
  await open(app, { categorySlug: 'gifts' });
  screen.unmount();
  await open(app, { categorySlug: 'gifts' });
  expect([...listings(app), ...productListings(app)]).toEqual([]);

  await app.send(toggleFilter('has_offer'));
  expect(listings(app)).toHaveLength(1);
  expect(productListings(app)).toEqual([]);
});

test('an in-store category is listed again once the consumer looks for stores elsewhere', async () => {
  const app = await startApp('till');
  const timesListed: number[] = [];
  for (const latitude of [37.77, 37.77, 30.27]) {
    const place = { place_id: '', main_text: '', description: '', latitude, longitude: -97.74 };
    await app.send(openSearchPlace('in-store'), setSelectedLocation(place), clearFilters());
    openInStoreCategory({ id: 'Women', name: 'Women', slug: 'women' }, { backTitle: '' });
    await open(app, app.navigator.params() as Parameters<typeof CategoryScreen>[0]);
    timesListed.push(listings(app).length);
    screen.unmount();
  }
  expect(timesListed).toEqual([1, 0, 1]);
});

test.each([
  [6, false],
  [7, true],
])('with %i products, tabs: %s', async (count, hasTabs) => {
  const app = await startApp('jordan');
  const data = Array.from({ length: count }, (_, id) => ({ id: `${id}`, attributes: {} }));
  app.backEnd.answers[`${PRODUCTS}/`] = { data };
  await open(app, { categorySlug: 'gifts', tab: 'products' });
  expect(screen.queryAllByText('Products', covered).length > 0).toBe(hasTabs);
  expect(app.getState().categories.screenTabItemType).toBe(hasTabs ? 'products' : 'stores');
});

test.each([{ categorySlug: 'women', context: 'in-store' }, { categorySlug: 'exclusive-shops' }])(
  'no products are asked for %j',
  async props => {
    const app = await startApp('jordan');
    await open(app, props);
    expect(cells().length).toBeGreaterThan(0);
    expect(productListings(app)).toEqual([]);
  },
);

test('an unknown slug shows the first category: the recommended one, unlisted and without controls', async () => {
  const app = await startApp('jordan');
  await open(app, { categorySlug: 'nothing', selectedCategory: 'from a link' as never });
  expect(screen.getByText(getCategories(app.getState())[0].name)).toBeTruthy();
  expect(cells().length).toBeGreaterThan(0);
  expect(listings(app)).toEqual([]);
  expect(screen.queryByLabelText(/^(Filters|Map)$/)).toBeNull();
});

test.each([
  ['the filters were cleared in another category', () => clearCategoryFilters()],
  [
    'a collection of the same id was listed',
    (id: string) => listCollectionProducts(id, 'cosy-home'),
  ],
])('products are listed again after %s', async (_name, change) => {
  const app = await startApp('jordan');
  await app.send(setActiveProductCategoryFilters({ on_sale: true }));
  await open(app, { categorySlug: 'women' });
  screen.unmount();
  await app.send(change(app.getState().products.askedCategoryId!));
  await open(app, { categorySlug: 'women' });
  expect(productListings(app)).toHaveLength(1);
});

test('when clearing the filters fails, the products tab stays and offers to try again', async () => {
  const app = await startApp('jordan');
  await app.send(setActiveProductCategoryFilters({ brands: ['Nobody'] }));
  await open(app, { categorySlug: 'women', tab: 'products' });
  app.backEnd.fail(`${PRODUCTS}/`, '500');
  await press(app, screen.getByText('Clear filters', covered));
  app.backEnd.mend();
  await press(app, screen.getByText('Try again', covered));
  expect(screen.getAllByTestId('productCard', covered).length).toBeGreaterThan(0);
});

test('the back button drops the product filters and lists the products without them', async () => {
  const app = await startApp('jordan');
  await app.send(setActiveProductCategoryFilters({ on_sale: true }));
  await open(app, { categorySlug: 'women' });
  await press(app, screen.getByTestId('backBtn', covered));
  expect(app.backEnd.callsOf(`${PRODUCTS}/`).map(({ body }) => body)).toEqual([
    { filters: { on_sale: true } },
    { filters: {} },
  ]);
});

test('product filters narrow their own category alone, also where it was listed before another', async () => {
  const app = await startApp('jordan');
  const lastFilters = () => app.backEnd.callsOf(`${PRODUCTS}/`).at(-1)?.body;
  await open(app, { categorySlug: 'women' });
  const women = { id: app.getState().products.askedCategoryId!, slug: 'women' };
  await app.send(setActiveProductCategoryFilters({ brands: ['Saddle & Sage'] }));
  await open(app, { categorySlug: 'home' });
  expect(lastFilters()).toEqual({ filters: {} });

  await open(app, { categorySlug: 'women' });
  expect(lastFilters()).toBeUndefined();
  const chosen = { on_sale: true };
  await app.send(setActiveProductCategoryFilters(chosen), listCategoryProducts(women));
  expect(lastFilters()).toEqual({ filters: chosen });
});
