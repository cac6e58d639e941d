import { animatedSheet, profileCard, sheet } from '../navigation/presets';
import { unbuilt } from '../navigation/route';

export const favoritesRoutes = {
  favorites: unbuilt(profileCard),
  createWishlistBottomSheet: unbuilt(sheet),
  addFavoriteToWishlistBottomSheet: unbuilt(sheet),
  manageWishlistBottomSheet: unbuilt(sheet),
  deleteWishlistBottomSheet: unbuilt(sheet),
  favouritesPlanBudgetBottomSheet: unbuilt(animatedSheet),

  // In the shop tab, which has their presentation: navigators/tabs/StoresTabStack
  favoriteProductWishlistDetail: unbuilt(),
};
