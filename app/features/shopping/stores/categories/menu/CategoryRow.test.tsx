import { fireEvent, screen } from '@testing-library/react-native';

import { openLinkingURL } from '#/features/service/links/openUrl';
import { startApp } from '#/test/startApp';
import { eventsNamed } from '#/test/storeCards';
import { CategoryRow } from './CategoryRow';

jest.mock('#/features/service/links/openUrl');

const shoes = { id: '2', name: 'Shoes', slug: 'shoes', position: 4 };
const sale = { id: '3', name: 'Sale', slug: 'sale', isLink: true, link: 'https://shop.test/sale' };
const women = { id: '1', name: 'Women', slug: 'women', children: [shoes, sale] };

test.each([
  [true, 4],
  [false, 3],
])('with a line for the whole category (%s) a parent opens to %i lines', async (withAll, lines) => {
  const app = await startApp('jordan');
  await app.show(<CategoryRow category={women} withAllCategoryItem={withAll} />);
  expect(screen.getAllByRole('button')).toHaveLength(1);
  fireEvent.press(screen.getByText('Women'));
  expect(screen.getAllByRole('button')).toHaveLength(lines);
});

test('a link opens its address, a child its category', async () => {
  const app = await startApp('jordan');
  await app.show(<CategoryRow category={women} withAllCategoryItem />);
  fireEvent.press(screen.getByText('Women'));
  fireEvent.press(screen.getByText('Sale'));
  expect(openLinkingURL).toHaveBeenCalledWith({ url: sale.link });
  expect(app.navigator.current()).not.toBe('categoryScreen');

  fireEvent.press(screen.getByText('Shoes'));
  expect(app.navigator.params()).toEqual({ selectedCategory: shoes, context: 'category-preview' });
  expect(eventsNamed('ShopDirectory - Category List - View').at(-1)).toMatchObject({
    categoryId: '2',
    context: 'menu',
    position: 4,
  });
});
