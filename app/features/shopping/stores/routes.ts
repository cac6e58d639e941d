import { animatedSheet, slide, whiteCard } from '#/core/navigation/presets';
import { closedToLinks, mainRoute, route } from '#/core/navigation/route';

export const loadCategoryScreen = () =>
  import('./categories/screen/CategoryScreen').then(file => file.CategoryScreen);

export const storesRoutes = {
  categoryScreenModal: mainRoute({ ...slide, cardStyle: whiteCard }, loadCategoryScreen),
  categoryScreenFiltersModal: closedToLinks(
    mainRoute(animatedSheet, () =>
      import('./categories/filters/CategoryScreenFiltersModal').then(
        file => file.CategoryScreenFiltersModal,
      ),
    ),
  ),

  // In the shop tab and the small stacks, which have their presentation: navigators/
  categoryScreen: route(loadCategoryScreen),
  storeDetailModal: closedToLinks(
    route(() => import('./catalog/StoreDetail').then(file => file.StoreDetail)),
  ),
  categoriesMenuRoot: route(() =>
    import('./categories/menu/CategoriesMenuScreen').then(file => file.CategoriesMenuScreen),
  ),
};
