import { navigateUnchecked } from '#/core/navigation/actions';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { RouteParams } from '#/core/navigation/routeParams';

const hasLists = (routes: readonly { name: string }[]) =>
  routes.some(({ name }) => name === 'favorites');

/** A wishlist opens in the shop's tab. Lists that a link opened over the tabs go there too: "back" leads to them. */
export const openWishlist = (params: RouteParams['favoriteProductWishlistDetail']) => {
  const [tabs, ...overTabs] = NavigationService.openRoutes();
  const shop = tabs?.state?.routes.find(({ name }) => name === 'stores')?.state;
  if (shop?.key && hasLists(overTabs) && !hasLists(shop.routes))
    NavigationService.dispatch({ ...navigateUnchecked('favorites'), target: shop.key });
  NavigationService.navigate('favoriteProductWishlistDetail', params);
};
