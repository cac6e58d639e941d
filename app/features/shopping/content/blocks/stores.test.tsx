import { fireEvent, screen } from '@testing-library/react-native';

import { getRecommendedStores } from '#/features/shopping/stores/selectors';
import { blocks } from '#/test/content';
import { startApp } from '#/test/startApp';

const STORES = 'GET categories/*/stores_personalized';
const women = () => blocks(['Category Stores Carousel', { categorySlug: 'women' }]);

test("a category's stores are asked for once, and open with its id", async () => {
  const app = await startApp('jordan', {
    flags: { 'in-app-browser': true, 'storefronts-enabled': false },
  });
  await app.show(women());
  await app.settle();
  expect(app.backEnd.callsOf(STORES)).toHaveLength(1);

  fireEvent.press(screen.getByText('Women'));
  expect(app.navigator.params()).toMatchObject({
    selectedCategory: { slug: 'women' },
    context: 'native-category',
    pageTitle: 'Summer',
  });
  fireEvent.press(screen.getAllByTestId('storeCard')[2]);
  await app.settle();
  expect(app.navigator.params()).toMatchObject({ url: expect.stringContaining('category_id=') });
});

test.each([
  ['empty', 2],
  ['failing', 1],
])('an %s list is asked for %i times, and leaves the header', async (kind, times) => {
  const app = await startApp('jordan');
  if (kind === 'empty') app.backEnd.answers[STORES] = { data: [] };
  else app.backEnd.fail(STORES, '500');
  await app.show(women());
  await app.pass(3000);
  expect(app.backEnd.callsOf(STORES)).toHaveLength(times);
  expect(screen.getByText('Women')).toBeTruthy();
});

test('a guest gets the stores too', async () => {
  const flags = { 'browse-for-guest': true };
  const app = await startApp('jordan', { signedOut: true, flags });
  await app.show(women());
  await app.settle();
  expect(app.backEnd.callsOf(STORES)).toMatchObject([{ token: null }]);
  expect(screen.getAllByTestId('storeCard').length).toBeGreaterThan(0);
});

test('an excluded merchant stays in the recommended row, but not in its category', async () => {
  const [first] = getRecommendedStores((await startApp('jordan')).getState());
  const flag = { 'category-name': 'For you', 'excluded-merchant-ids': [String(first.merchantId)] };
  const app = await startApp('jordan', { flags: { 'recommended-stores': flag } });
  await app.show(blocks(['Recommended Stores Carousel']));
  expect(screen.getByText(first.name)).toBeTruthy();
  fireEvent.press(screen.getByText('For you'));
  expect(app.navigator.params()).toMatchObject({
    selectedCategory: { id: '-1', topStores: getRecommendedStores(app.getState()).slice(1) },
  });
});
