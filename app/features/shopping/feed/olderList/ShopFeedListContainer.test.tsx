import { screen, userEvent } from '@testing-library/react-native';

import { PRELOAD_STORES } from '#/features/shopping/stores/actions';
import { startApp } from '#/test/startApp';
import { ShopFeedListContainer } from './ShopFeedListContainer';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useScrollToTop: () => {},
}));

jest.mock('./CategoryRows', () => {
  const { Text } = jest.requireActual('react-native');
  return { CategoryRow: () => null, GhostCardCategoryContainer: () => <Text>App only</Text> };
});

const section = (name: string, index: number, isHidden = false) => ({ name, index, isHidden });

const showList = async (...header: object[]) => {
  const app = await startApp('jordan', {
    flagSet: 'older',
    flags: { 'shop-feed-display-info': { header }, 'ghost-card-carousel-redesign': true },
  });
  await app.show(<ShopFeedListContainer />);
  return app;
};

test('the sections stand in the order of their indexes', async () => {
  await showList(section('CategoryChipsMenu', 5), section('DoubleStackGhostCardCarousel', 1));
  const titles = screen.getAllByText(/All Categories|App only/);
  expect(titles).toHaveLength(2);
  expect(titles[0]).toHaveTextContent('App only');
});

test('with nothing to show but the chips, it offers to load the shop again', async () => {
  const app = await showList(
    section('CategoryChipsMenu', 0),
    section('PinnedCategoriesContainer', 1, true),
    section('Unknown', 2),
  );
  expect(screen.queryByText('All Categories')).toBeNull();
  await userEvent.press(screen.getByText('Try again'));
  expect(app.find(PRELOAD_STORES)).toBeDefined();
});
