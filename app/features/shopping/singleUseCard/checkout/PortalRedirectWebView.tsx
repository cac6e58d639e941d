import { useMemo, useRef, useState } from 'react';
import { View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { getSearchParams } from '#/core/helpers/url';
import { t } from '#/core/i18n/I18n';
import type { MoneyText } from '#/core/i18n/money';
import { NavigationService } from '#/core/navigation/NavigationService';
import { applicationNameForUserAgent } from '#/core/requests/headers';
import { LMActivityIndicator } from '#/core/sharedComponents/buttons/LMActivityIndicator';
import { useGoBack } from '#/core/sharedComponents/containers/useGoBack';
import { s } from '#/core/styles/tachyons';
import { answerPages } from '#/features/shopping/inAppBrowser/page/pageRequests';
import { WebView } from '#/platform/pages/webView';
import type { LoadRequest, PageState, WebViewHandle } from '#/platform/pages/webView.types';
import { showAlert } from '#/platform/system/alert';
import type { GhostCardMerchant } from '../merchant';
import { NEW_TAB_SCRIPT, openNewTabLink } from './newTabLinks';

interface Props {
  redirectCheckoutUrl: string;
  redirectConfirmUrl: string;
  redirectCancelUrl: string;
  token: string;
  singleUseCardToken: string;
  requestedAmount: MoneyText;
  merchant: GhostCardMerchant;
}

const overlay = [s.absolute_fill, s.bg_white, s.aic, s.jcc];

const renderLoading = () => (
  <View style={overlay}>
    <LMActivityIndicator />
  </View>
);

const renderError = () => <View style={overlay} />;

const answer = answerPages({ newTabLink: openNewTabLink });

/** The portal, on which the consumer approves a card. It has no close button: the portal has its own. */
export const PortalRedirectWebView = ({
  redirectCheckoutUrl,
  redirectConfirmUrl,
  redirectCancelUrl,
  token,
  singleUseCardToken,
  requestedAmount,
  merchant,
}: Props) => {
  const view = useRef<WebViewHandle>(null);
  const [uri, setUri] = useState(redirectCheckoutUrl);
  const source = useMemo(() => ({ uri }), [uri]);
  const goBack = useGoBack();
  const reload = () => view.current?.reload();

  const catchRedirects = ({ url }: LoadRequest) => {
    if (url.includes(redirectConfirmUrl)) {
      const ppaConfirmToken = getSearchParams(url)?.ppaConfirmToken ?? '';
      const tokens = { token, singleUseCardToken, ppaConfirmToken };
      NavigationService.navigate('ghostCardConfirmCheckout', { requestedAmount, tokens, merchant });
      return false;
    }
    if (!url.includes(redirectCancelUrl)) return true;
    goBack();
    return false;
  };

  const restorePage = ({ url }: PageState) => {
    reload();
    if (url) setUri(url);
  };

  const askAfterError = () =>
    showAlert(
      t('ghostCard.portalRedirectWebView.errorTitle'),
      t('ghostCard.portalRedirectWebView.errorMessage'),
      [
        {
          text: t('ghostCard.portalRedirectWebView.cancel'),
          style: 'destructive',
          onPress: goBack,
        },
        { text: t('ghostCard.portalRedirectWebView.retry'), onPress: reload },
      ],
      { cancelable: false },
    );

  return (
    <SafeAreaView edges={['top', 'bottom']} style={[s.flx_i, s.bg_white]}>
      <View style={s.flx_i}>
        <WebView
          ref={view}
          testID="portalRedirectWebView"
          source={source}
          applicationNameForUserAgent={applicationNameForUserAgent}
          injectedJavaScript={NEW_TAB_SCRIPT}
          onMessage={answer}
          onShouldStartLoadWithRequest={catchRedirects}
          onContentProcessDidTerminate={restorePage}
          onError={askAfterError}
          // An error page has no cancel link, and an iPhone no back button.
          onHttpError={askAfterError}
          renderLoading={renderLoading}
          renderError={renderError}
        />
      </View>
    </SafeAreaView>
  );
};
