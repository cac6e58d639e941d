import { useRef, useState } from 'react';
import {
  ActivityIndicator,
  type StyleProp,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { isAndroid } from '#/core/helpers/platform';
import { t } from '#/core/i18n/I18n';
import { BackIcon } from '#/core/icons/BackIcon';
import { NavigationService } from '#/core/navigation/NavigationService';
import { applicationNameForUserAgent } from '#/core/requests/headers';
import { LMActivityIndicator } from '#/core/sharedComponents/buttons/LMActivityIndicator';
import { LMCloseButton } from '#/core/sharedComponents/buttons/LMCloseButton';
import { LMHelpButton } from '#/core/sharedComponents/buttons/LMHelpButton';
import { useGoBack } from '#/core/sharedComponents/containers/useGoBack';
import { LMTabHeader } from '#/core/sharedComponents/progress/LMTabHeader';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import { openLinkingURL } from '#/features/service/links/openUrl';
import { openMailOrPhone } from '#/platform/pages/mailOrPhone';
import { WebView } from '#/platform/pages/webView';
import type {
  LoadRequest,
  PageState,
  WebViewHandle,
  WebViewProps,
} from '#/platform/pages/webView.types';
import { compilePattern } from './page/compilePattern';
import { renderPageError } from './page/renderPageError';

interface WebTab {
  name: string;
  url?: string | null;
  /** Pages that this expression doesn't match open elsewhere. */
  domainLimit?: string;
}

interface Props extends Pick<WebViewProps, 'onShouldStartLoadWithRequest' | 'restartsAtSource'> {
  options: readonly WebTab[];
  selectedIndex?: number;
  onTabChange?: (index: number) => void;
  hideBack?: boolean;
  hideHeader?: boolean;
  showClose?: boolean;
  showHelpIcon?: boolean;
  domainLimit?: string;
  /** Shown in place of the tab's address. */
  htmlToRender?: string;
  /** Runs in the page after each load. */
  injectJavaScript?: string;
  style?: StyleProp<ViewStyle>;
}

interface ArrowProps {
  sign: string;
  label: string;
  isEnabled: boolean;
  onPress: () => void;
}

const Arrow = ({ sign, label, isEnabled, onPress }: ArrowProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityLabel={label}
    disabled={!isEnabled}
    onPress={onPress}
    style={[s.ph2, { opacity: isEnabled ? 1 : 0.6 }]}
  >
    <LMText style={s.f4}>{sign}</LMText>
  </TouchableOpacity>
);

/** The page can be used before its last picture is there. */
const loader: ViewStyle = { ...s.absolute_fill, pointerEvents: 'none' };
const renderLoading = () => <ActivityIndicator size="large" style={loader} />;

const NOTHING_LOADED = { canGoBack: false, canGoForward: false, loading: false };
const BACK_AREA = { top: 10, right: 10, bottom: 10, left: 10 };

const limitIndex = (index: number, options: readonly WebTab[]) =>
  Math.max(0, Math.min(index, options.length - 1));

/** The app's general page viewer: one page a tab. */
export const LMWebView = ({
  options,
  selectedIndex = 0,
  onTabChange,
  hideBack = false,
  hideHeader = false,
  showClose = false,
  showHelpIcon = false,
  domainLimit,
  htmlToRender,
  injectJavaScript,
  onShouldStartLoadWithRequest,
  restartsAtSource,
  style,
}: Props) => {
  const goBack = useGoBack();
  const view = useRef<WebViewHandle>(null);
  const [page, setPage] = useState(NOTHING_LOADED);
  const index = limitIndex(selectedIndex, options);
  const selected = options[index];
  const selectedUrl = selected.url ?? '';
  const { canGoBack: backButtonEnabled, canGoForward: forwardButtonEnabled, loading } = page;
  const hasHistory = backButtonEnabled || forwardButtonEnabled;

  const onTabSelected = (place: number) => onTabChange?.(place);
  const onGoBackPressed = () => view.current?.goBack();
  const onGoForwardPressed = () => view.current?.goForward();

  const mayLoad = (request: LoadRequest) => {
    openMailOrPhone(request.url);
    return onShouldStartLoadWithRequest?.(request) ?? true;
  };
  const onLoadStart = ({ url }: PageState) => {
    // Android doesn't ask about a form that is posted, as a bank's answer is: it tells of the page that follows.
    if (isAndroid) onShouldStartLoadWithRequest?.({ url });
    const limit = selected.domainLimit ?? domainLimit;
    if (!limit || (compilePattern(limit)?.test(url) ?? true)) return;
    view.current?.stopLoading();
    openLinkingURL({ url });
  };
  const runScript = () => {
    if (injectJavaScript) view.current?.injectJavaScript(injectJavaScript);
  };

  return (
    <SafeAreaView edges={hideHeader ? [] : ['top', 'bottom']} style={s.flx_i}>
      <View style={{ height: hideHeader ? 0 : 30 }}>
        {hideBack ? null : (
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel={t('sharedComponents.back')}
            hitSlop={BACK_AREA}
            onPress={goBack}
            style={[s.asfs, s.ph3]}
          >
            <BackIcon />
          </TouchableOpacity>
        )}
        {showClose ? <LMCloseButton small onPress={goBack} /> : null}
      </View>
      {hideHeader ? null : (
        <LMTabHeader
          style={{ height: 45 }}
          options={options.map(({ name }, place) => ({
            name,
            selected: place === index,
            onPress: () => onTabSelected(place),
          }))}
        >
          <View style={[s.absolute, s.right_0, s.top_0, s.bottom_0, s.flx_row, s.aic, s.pr2]}>
            {loading ? <LMActivityIndicator style={{ width: 20 }} /> : null}
            {hasHistory ? (
              <>
                <Arrow
                  sign="←"
                  label={t('inAppBrowser.labels.back')}
                  isEnabled={backButtonEnabled}
                  onPress={onGoBackPressed}
                />
                <Arrow
                  sign="→"
                  label={t('inAppBrowser.labels.forward')}
                  isEnabled={forwardButtonEnabled}
                  onPress={onGoForwardPressed}
                />
              </>
            ) : null}
            {!hasHistory && showHelpIcon ? (
              <LMHelpButton onPress={() => NavigationService.navigate('launch')} />
            ) : null}
          </View>
        </LMTabHeader>
      )}
      <View style={s.flx_i}>
        <WebView
          key={index}
          ref={view}
          source={htmlToRender ? { html: htmlToRender } : { uri: selectedUrl }}
          applicationNameForUserAgent={applicationNameForUserAgent}
          restartsAtSource={restartsAtSource}
          renderLoading={renderLoading}
          renderError={renderPageError}
          onLoadStart={onLoadStart}
          onLoadEnd={runScript}
          onNavigationStateChange={setPage}
          onShouldStartLoadWithRequest={mayLoad}
          style={[s.bg_transparent, style]}
        />
      </View>
    </SafeAreaView>
  );
};
