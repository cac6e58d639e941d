import { environment } from '#/core/config/environment';
import { findRoute } from '#/core/navigation/routeTable';

/** Each would open its first screen, which is closed. */
const CLOSED_NAVIGATORS = [
  'Main',
  'Guest',
  'launch',
  'idCheckBiometric',
  'idCheckBiometricV2',
  'shopModalStack',
];

/** Anyone can write a link, so that it opens no screen that could be turned against the consumer. */
export const isOpenToLinks = (routeName: string): boolean => {
  const links = findRoute(routeName)?.links;
  if (links === 'developmentOnly') return environment.isDev;
  return links !== 'closed' && !CLOSED_NAVIGATORS.includes(routeName);
};

/** A navigator opens the inner route that its param `screen` names. */
export const namesClosedScreen = ({ screen }: Partial<Record<string, string>>) =>
  screen !== undefined && !isOpenToLinks(screen);
