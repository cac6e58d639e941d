/** Routes that hold a navigator in place of a screen. */
const NAVIGATOR_ROUTES = [
  'Main',
  'Guest',
  'launch',
  'tabRoot',
  'idCheckBiometricV2',
  'idCheckBiometric',
  'categoriesMenu',
  'shopModalStack',
] as const;

export type NavigatorRoute = (typeof NAVIGATOR_ROUTES)[number];

export const isNavigatorRoute = (name: string) => NAVIGATOR_ROUTES.some(route => route === name);
