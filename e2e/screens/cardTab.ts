/*
 * Rows for shopping in store with the card: the card tab, the store search and the agreement and
 * location screens. The tab and the searches are reached by tapping and typing, the rest by route
 * with params.
 */
import { openCardTab } from '../support/cardTab';
import type { Phone } from '../support/phone';
import { openRoute } from '../support/routes';
import type { Screen } from '../support/screenTable';

/**
 * The search bar is on the card tab, so the tab has to be open before the bar can be tapped.
 */
const openSearch = async (phone: Phone) => {
  await openCardTab(phone);
  await phone.page.getByTestId('inStoreSearchBar').click();
};

/**
 * Patterns with anchors match a whole text. '12 results' passes the search row, while '0 results'
 * fails, so an empty search cannot pass for a good one.
 */
export const screens: Screen[] = [
  {
    consumer: 'jordan',
    route: 'tabRoot/walletTab/lumoraCardInStore',
    via: openCardTab,
    see: ['Shopping near', 'Recommended Nearby', /^\$\d/],
  },
  {
    consumer: 'jordan',
    route: 'inStoreSearchContainer',
    via: openSearch,
    see: 'No recent searches',
  },
  { consumer: 'jordan', route: 'lumoraCardSearchModal', see: 'Search Stores' },
  {
    consumer: 'jordan',
    flags: { 'in-store-search-results-show-products': false },
    route: 'shopModalStack/searchGridContainerModal',
    via: async phone => {
      await openRoute(phone, 'lumoraCardSearchModal');
      const field = phone.page.getByTestId('searchBarInput');
      await field.fill('dress');
      // fill only puts the word in the field; Enter sends it off and brings the results route that
      // the runner waits for next.
      await field.press('Enter');
    },
    see: [/^[1-9]\d* results$/, 'Fern & Thread', 'Map', 'Filters'],
  },
  {
    consumer: 'jordan',
    route: 'lumoraCardHowItWorks',
    see: ['How much can I spend?', 'Help Center'],
  },
  {
    consumer: 'jordan',
    route: 'lumoraCardPPAContainer',
    params: { renderedPPAHtml: '<h1>Installment Agreement</h1>' },
    see: /Purchase Agreement/i,
  },
  {
    consumer: 'jordan',
    route: 'lumoraCardPPAContainerWithHook',
    params: { ppaDocId: '3920-INSTALLMENT_AGREEMENT' },
    see: /Purchase Agreement/i,
  },
  {
    consumer: 'jordan',
    route: 'selectLocationsOnlyBottomSheet',
    params: { name: 'Stride Yard' },
    see: /only available at the Stride Yard locations/,
  },
];
