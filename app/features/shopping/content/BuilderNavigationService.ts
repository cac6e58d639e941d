import { settings } from '#/core/config/settings';
import { NavigationService } from '#/core/navigation/NavigationService';

interface WebVersion {
  locale: string;
  pageSlug: string;
  logAmplitudeEvents: boolean;
  onBrowserClose: () => void;
}

const navigateToWebview = ({ locale, pageSlug, ...browser }: WebVersion) =>
  NavigationService.navigate('inAppBrowser', {
    ...browser,
    url: `${settings.shopHost}${locale}/${encodeURIComponent(pageSlug)}?hide_navigation=true`,
    amplitudeEventTag: 'builder-landing-page-app-webview',
    amplitudeProperties: { locale, pageSlug },
    hideBrowserMenuAndControls: true,
    isProduct: false,
    isFavorited: false,
  });

export const BuilderNavigationService = { navigateToWebview };
