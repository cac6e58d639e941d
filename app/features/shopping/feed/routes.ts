import { route } from '#/core/navigation/route';

export const feedRoutes = {
  // In the shop tab, which has their presentation: navigators/tabs/StoresTabStack
  shopDirectory: route(() =>
    import('./screens/ShopDirectoryContainer').then(file => file.ShopDirectoryContainer),
  ),
};
