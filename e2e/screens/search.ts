import type { Phone } from '../support/phone';
import type { Screen } from '../support/screenTable';
import { openSearch } from '../support/shop';

const STACK = 'tabRoot/stores/storesNavigator';

const tapAfterSearch = (name: RegExp) => async (phone: Phone) => {
  await (await openSearch(phone)).fill('dress');
  await phone.page.getByRole('button', { name }).click();
};

const openProducts = tapAfterSearch(/^Products \d/);

export const screens: Screen[] = [
  { route: `${STACK}/searchContainer`, consumer: 'jordan', see: ['Search History', 'headphones'] },
  {
    route: `${STACK}/searchContainer`,
    consumer: 'jordan',
    phone: { flagSet: 'older' },
    see: ['Trending Deals', 'Sunday Linen, 15% off'],
  },
  {
    route: `${STACK}/productSearchResults`,
    consumer: 'jordan',
    via: openProducts,
    see: [/^\d+ results$/, /midi dress, /],
  },
  {
    route: `${STACK}/storeSearchResults`,
    consumer: 'jordan',
    via: tapAfterSearch(/^Stores \d/),
    see: [/^\d+ results$/, 'Maya Sol'],
  },
  {
    route: `${STACK}/productSearchResults`,
    consumer: 'nobody',
    phone: { guest: true },
    via: tapAfterSearch(/^slip dress$/),
    see: [/^\d+ results$/, /slip dress, /],
  },
  {
    route: 'productSearchFiltersModal',
    consumer: 'jordan',
    via: async phone => {
      await openProducts(phone);
      await phone.page.getByTestId('searchFiltersButton').click();
    },
    see: ['Filter Results', 'Brands', 'Size'],
  },
];
