import { fireEvent, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';

import {
  listCategoryProducts,
  searchProductsRequest,
  setActiveProductSearchFilters,
} from '#/features/shopping/products/actions';
import type { ProductFilterRecord } from '#/features/shopping/products/types';
import { eventsNamed } from '#/test/productFixtures';
import { screenNavigation } from '#/test/screenNavigation';
import { type RunningApp, startApp } from '#/test/startApp';
import { searchQueryChanged } from '../actions';
import { copyGlobalFilterStateToLocal, getSliderMaximum, toFilterRecord } from './localFilters';
import { ProductSearchFiltersModal } from './ProductSearchFiltersModal';

type Props = ComponentProps<typeof ProductSearchFiltersModal>;

const SEARCH = 'POST product/search';
const APPLIED = 'ShopDirectory - Search - Product Filter Apply';

test('sizes are offered by number, then by name, and the store’s list stays as it is', () => {
  const sizes = ['10', 'One size', 'XL', '8 wide', 'S', 'M'];
  const { available } = copyGlobalFilterStateToLocal({ sizes }, {}).lists.sizes;
  expect(available).toEqual(['8 wide', '10', 'S', 'M', 'XL', 'One size']);
  expect(sizes[0]).toBe('10');
});

test.each([
  { offered: ['A'], chosen: ['B', 'C'], shown: ['B', 'C'] },
  { offered: ['C', 'A', 'B'], chosen: ['D'], shown: ['A', 'B', 'C'] },
])('offered $offered and chosen $chosen show $shown', ({ offered, chosen, shown }) => {
  const filters = copyGlobalFilterStateToLocal({ brands: offered }, { brands: chosen });
  expect(filters.lists.brands.available).toEqual(shown);
  expect(toFilterRecord(filters)).toStrictEqual({ brands: chosen });
});

test.each([
  [[20, 25], 40],
  [[46, 209.95], 210],
  [undefined, 1000],
])('prices %j give a slider up to %d', (price, maximum) => {
  expect(getSliderMaximum({ price })).toBe(maximum);
});

const open = async (props: Partial<Props> = {}, active: ProductFilterRecord = {}) => {
  const app = await startApp('jordan');
  await app.send(
    searchQueryChanged('dress'),
    setActiveProductSearchFilters(active),
    searchProductsRequest(),
  );
  const goBack = jest.fn();
  await app.show(<ProductSearchFiltersModal {...props} navigation={screenNavigation(goBack)} />);
  return { app, goBack };
};

const press = (text: string) => fireEvent.press(screen.getByText(text));
const apply = async (app: RunningApp) => {
  press('Apply');
  await app.pass(400);
};

test('what is applied is stored, told, and searched for once the sheet has closed', async () => {
  const { app, goBack } = await open({ context: 'in-store' });
  press('Color');
  ['Sky', 'Navy', 'Camel', 'Navy'].forEach(press);
  fireEvent(
    screen.UNSAFE_getByProps({ maximumValue: 210, trackHeight: 4 }),
    'valueChange',
    [46.95, 120],
  );
  await apply(app);

  const filters = { price: [46, 120], colors: ['Sky', 'Camel'] };
  expect(app.getState().products.searchActiveFilters).toStrictEqual(filters);
  expect(app.getState().products.listedSearch?.filters).toEqual({ ...filters, in_store: true });
  expect(goBack).toHaveBeenCalledTimes(1);
  expect(eventsNamed(APPLIED)).toMatchObject([
    {
      query: 'dress',
      'selectedFilters.brands': false,
      'selectedFilters.price': '{"minPrice":46,"maxPrice":120}',
      'selectedFilters.colors': '[Sky, Camel]',
    },
  ]);
});

test('nothing chosen searches again and tells nothing, also for a category that isn’t named', async () => {
  const { app } = await open({ isCategoryScreen: true });
  await apply(app);
  expect(app.backEnd.callsOf(SEARCH)).toHaveLength(2);
  expect(eventsNamed(APPLIED)).toEqual([]);
});

test('a category’s filters leave the search alone', async () => {
  const category = { id: '7', slug: 'women' };
  const { app } = await open({ isCategoryScreen: true, category }, { brands: ['Maya Sol'] });
  press('Offer Available');
  await apply(app);
  expect(app.getState().products).toMatchObject({ searchActiveFilters: { brands: ['Maya Sol'] } });
  expect(app.getState().products.categoryActiveFilters).toStrictEqual({ on_sale: true });
  expect(app.find('products/LIST_CATEGORY_PRODUCTS_REQUEST')).toMatchObject({ category });
  expect(app.backEnd.callsOf(SEARCH)).toHaveLength(1);
});

test('a category offers its own brands, whatever was listed after it', async () => {
  const app = await startApp('jordan');
  const category = { id: '7', slug: 'women' };
  await app.send(listCategoryProducts(category));
  await app.send(listCategoryProducts({ id: '8', slug: 'home' }));
  const navigation = screenNavigation(jest.fn());
  await app.show(<ProductSearchFiltersModal {...{ navigation, category }} isCategoryScreen />);
  fireEvent.press(screen.getByText(/^Brand/));
  expect(screen.getByText('Maya Sol')).toBeTruthy();
  expect(screen.queryByText('Halo Haus')).toBeNull();
});

test('a reset clears the store at once, and the boxes when the search has ended', async () => {
  const { app, goBack } = await open({}, { on_sale: true, price: [50, 60] });
  const release = app.backEnd.hold(SEARCH);
  press('Reset');
  await app.settle();
  expect(app.getState().products.searchActiveFilters).toEqual({});
  expect(screen.getByRole('checkbox', { name: 'Offer Available' })).toBeChecked();
  release();
  await app.settle();
  expect(screen.getByRole('checkbox', { name: 'Offer Available' })).not.toBeChecked();
  expect(screen.getByTestId('priceFilterTitle')).not.toHaveTextContent(/\$60/);
  expect(goBack).not.toHaveBeenCalled();
});
