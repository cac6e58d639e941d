import { animatedSheet, profileCard, sheet } from '#/core/navigation/presets';
import { closedToLinks, mainRoute, route } from '#/core/navigation/route';

export const favoritesRoutes = {
  favorites: mainRoute(profileCard, () =>
    import('./overview/FavoritesScreen').then(file => file.FavoritesScreen),
  ),
  createWishlistBottomSheet: closedToLinks(
    mainRoute(sheet, () =>
      import('./sheets/CreateWishlistBottomSheet').then(file => file.CreateWishlistBottomSheet),
    ),
  ),
  addFavoriteToWishlistBottomSheet: closedToLinks(
    mainRoute(sheet, () =>
      import('./sheets/AddFavoriteToWishlistBottomSheet').then(
        file => file.AddFavoriteToWishlistBottomSheet,
      ),
    ),
  ),
  manageWishlistBottomSheet: closedToLinks(
    mainRoute(sheet, () =>
      import('./sheets/ManageWishlistBottomSheet').then(file => file.ManageWishlistBottomSheet),
    ),
  ),
  deleteWishlistBottomSheet: closedToLinks(
    mainRoute(sheet, () =>
      import('./sheets/DeleteWishlistBottomSheet').then(file => file.DeleteWishlistBottomSheet),
    ),
  ),
  favouritesPlanBudgetBottomSheet: closedToLinks(
    mainRoute(animatedSheet, () =>
      import('./budget/FavouritesPlanBudgetBottomSheet').then(
        file => file.FavouritesPlanBudgetBottomSheet,
      ),
    ),
  ),

  // In the shop tab, which has its presentation: navigators/tabs/StoresTabStack
  favoriteProductWishlistDetail: route(() =>
    import('./detail/FavoriteProductWishlistDetail').then(
      file => file.FavoriteProductWishlistDetail,
    ),
  ),
};
