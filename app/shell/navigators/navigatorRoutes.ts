import type { NavigatorName } from '#/core/navigation/routeParams';

/** The navigators that can be on show before their first screen is. */
const NAVIGATOR_ROUTES: NavigatorName[] = [
  'Main',
  'Guest',
  'launch',
  'tabRoot',
  'storesNavigator',
  'lumoraCardSearchStack',
  'idCheckBiometricV2',
  'idCheckBiometric',
  'categoriesMenu',
  'shopModalStack',
];

export const isNavigatorRoute = (name: string) => NAVIGATOR_ROUTES.some(route => route === name);
