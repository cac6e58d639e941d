import { route } from '#/core/navigation/route';

export const myLumoraRoutes = {
  // In the account tab, which has its presentation: navigators/tabs/MyLumoraStack
  myLumoraScreen: route(() => import('./screens/MyLumoraScreen').then(file => file.MyLumoraScreen)),
};
