/*
 * Opens a locale's content page in the in-app browser, with the browser's menu and controls
 * hidden. The slug is cleaned and encoded first: 'sale/../big deals' becomes 'sale/big%20deals'.
 */
import { settings } from '#/core/config/settings';
import { NavigationService } from '#/core/navigation/NavigationService';

interface WebVersion {
  locale: string;
  pageSlug: string;
  logAmplitudeEvents: boolean;
  onBrowserClose: () => void;
}

/** A slug may have several segments, but none that leads out of the locale's pages. */
const toPath = (slug: string) =>
  slug
    .split('/')
    .filter(segment => !['', '.', '..'].includes(segment))
    .map(encodeURIComponent)
    .join('/');

/**
 * `shopHost` has to end with a slash, since the locale follows it directly. What remains in
 * `browser` goes to the screen unchanged.
 */
const navigateToWebview = ({ locale, pageSlug, ...browser }: WebVersion) =>
  NavigationService.navigate('inAppBrowser', {
    ...browser,
    url: `${settings.shopHost}${locale}/${toPath(pageSlug)}?hide_navigation=true`,
    amplitudeEventTag: 'builder-landing-page-app-webview',
    amplitudeProperties: { locale, pageSlug },
    hideBrowserMenuAndControls: true,
    isProduct: false,
    isFavorited: false,
  });

export const BuilderNavigationService = { navigateToWebview };
