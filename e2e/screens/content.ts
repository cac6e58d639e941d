/*
 * Asks for one content page in two locales: en-US shows it, while the same url in en-AU must give
 * 'Page not found.'
 */
import type { Screen } from '../support/screenTable';

const route = 'tabRoot/stores/builderPage';

export const screens: Screen[] = [
  {
    route,
    consumer: 'jordan',
    params: { locale: 'en-US', url: 'cosy-home' },
    see: ['Stay in tonight', 'All for the home'],
  },
  {
    route,
    consumer: 'jordan',
    params: { locale: 'en-AU', url: 'cosy-home' },
    see: 'Page not found.',
  },
];
