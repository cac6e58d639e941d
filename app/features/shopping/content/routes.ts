import { route } from '#/core/navigation/route';

export const contentRoutes = {
  // In the shop tab, which has its presentation: navigators/tabs/StoresTabStack
  builderPage: route(() => import('./screens/BuilderPage').then(file => file.BuilderPage)),
};
