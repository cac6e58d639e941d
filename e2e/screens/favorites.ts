/*
 * Rows for favorites and wishlists. The sheets for creating, deleting, adding and budgeting open
 * by route, while the wishlist's details and its managing sheet are reached through the list named
 * 'Birthday', which jordan must therefore have.
 */
import { openWishlist, press } from '../support/favorites';
import type { Phone } from '../support/phone';
import { openRoute } from '../support/routes';
import type { Screen } from '../support/screenTable';

const FAVORITES = 'tabRoot/stores/favorites';
/**
 * The delete sheet takes the name for its question from here and asks 'Delete "Birthday"?'.
 */
const list = { listId: 'any', listName: 'Birthday' };

/**
 * Shared by the details row, which stops here, and the managing row, which goes on to press
 * 'Manage list'.
 */
const openBirthday = async (phone: Phone) => {
  await openRoute(phone, FAVORITES);
  await openWishlist(phone, 'Birthday');
};

/**
 * The price pattern in the details row has to fit a whole text: '$89.00' passes, while 'From
 * $89.00' or '$1,089.00' does not.
 */
export const screens: Screen[] = [
  { route: FAVORITES, consumer: 'jordan', see: ['My Favorites', /^3 items · Total cost: \$\d/] },
  { route: FAVORITES, consumer: 'jordan', params: { tab: 'stores' }, see: 'Sunday Linen' },
  {
    route: 'tabRoot/stores/favoriteProductWishlistDetail',
    consumer: 'jordan',
    via: openBirthday,
    see: ['plan budget', /^\$\d+\.\d\d$/],
  },
  {
    route: 'manageWishlistBottomSheet',
    consumer: 'jordan',
    via: async phone => {
      await openBirthday(phone);
      await press(phone, 'Manage list');
    },
    see: ['Edit', 'Delete'],
  },
  { route: 'createWishlistBottomSheet', consumer: 'jordan', see: 'Treat Yourself' },
  {
    route: 'deleteWishlistBottomSheet',
    consumer: 'jordan',
    params: list,
    see: 'Delete "Birthday"?',
  },
  {
    route: 'addFavoriteToWishlistBottomSheet',
    consumer: 'jordan',
    params: { type: 'PRODUCT', entity: { id: 'product-20001-1' } },
    see: ['Choose list', 'Birthday'],
  },
  {
    route: 'favouritesPlanBudgetBottomSheet',
    consumer: 'jordan',
    params: {
      totalAmountSelected: { amount: 120, formattedAmount: '$120.00' },
      hasMultipleCurrencies: true,
    },
    see: ['$120.00', 'May not reflect regional differences in currency', 'Make payment'],
  },
];
