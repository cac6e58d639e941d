import { environment } from '../config/environment';
import { findRoute } from '../navigation/routeTable';

const CLOSED_NAVIGATORS = ['Main', 'Guest', 'launch'];

/** Anyone can write a link, so that it opens no screen that could be turned against the consumer. */
export const isOpenToLinks = (routeName: string): boolean => {
  const links = findRoute(routeName)?.links;
  if (links === 'developmentOnly') return environment.isDev;
  return links !== 'closed' && !CLOSED_NAVIGATORS.includes(routeName);
};
