import { route } from '#/core/navigation/route';

export const feedRoutes = {
  // In the shop tab, which has its presentation: navigators/tabs/StoreStackWithErrorBoundaries
  shopDirectory: route(() =>
    import('./screens/ShopDirectoryContainer').then(file => file.ShopDirectoryContainer),
  ),
};
