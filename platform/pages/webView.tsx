import { useImperativeHandle, useRef } from 'react';
import { WebView as NativeWebView, type WebViewProps as NativeProps } from 'react-native-webview';

import { getSystemName } from '../device/system';
import { BRIDGE_ALIAS } from './pageBridge';
import type { LoadRequest, PageState, WebViewProps } from './webView.types';

// The web view would hand whatever isn't on its own list to the system, and so to other apps.
const ORIGINS = ['*'];

// Any other scheme would put an error in the page's place.
const SHOWABLE = /^(https?|about|blob|data):/i;

const unwrapped = <Body,>(handler?: (body: Body) => void) =>
  handler && (({ nativeEvent }: { nativeEvent: Body }) => handler(nativeEvent));

export const WebView = ({
  onShouldStartLoadWithRequest,
  onLoadStart,
  onLoadProgress,
  onLoad,
  onLoadEnd,
  onNavigationStateChange,
  onError,
  onHttpError,
  onContentProcessDidTerminate,
  onMessage,
  onScroll,
  injectedJavaScript,
  nativeConfig,
  ref,
  ...rest
}: WebViewProps) => {
  const view = useRef<NativeWebView>(null);
  useImperativeHandle(ref, () => ({
    goBack: () => view.current?.goBack(),
    goForward: () => view.current?.goForward(),
    reload: () => view.current?.reload(),
    stopLoading: () => view.current?.stopLoading(),
    injectJavaScript: script => view.current?.injectJavaScript(`${script};true;`),
  }));

  const mayLoad = (request: LoadRequest) =>
    (onShouldStartLoadWithRequest?.(request) ?? true) && SHOWABLE.test(request.url);

  // iOS starts a load when an address is asked for; Android when its page is there.
  const isIOS = getSystemName() === 'ios';
  const started = useRef<PageState>(undefined);

  const start = (page: PageState) => {
    started.current = page;
    onLoadStart?.(page);
    // A move within a single-page site has a start and no end.
    if (!isIOS && !page.loading) onLoadEnd?.(page);
  };

  /** A page can ask for any address and call the load off. Android reports even that load as finished. */
  const reportState = (page: PageState) =>
    onNavigationStateChange?.(
      isIOS
        ? { ...page, isPending: page.loading || page === started.current }
        : { ...page, url: started.current?.url ?? page.url },
    );

  return (
    <NativeWebView
      {...rest}
      ref={view}
      nativeConfig={nativeConfig as NativeProps['nativeConfig']}
      originWhitelist={ORIGINS}
      domStorageEnabled
      javaScriptEnabled
      sharedCookiesEnabled
      allowsInlineMediaPlayback
      setSupportMultipleWindows={false}
      // Android would tell each page the position, once the app knows it.
      geolocationEnabled={false}
      // Lets a secure page show plain pictures, but not run plain scripts.
      mixedContentMode="compatibility"
      startInLoadingState={Boolean(rest.renderLoading)}
      injectedJavaScriptBeforeContentLoaded={`${BRIDGE_ALIAS}true;`}
      // Android may run the early script in the page before.
      injectedJavaScript={`${BRIDGE_ALIAS}${injectedJavaScript ?? ''};true;`}
      onShouldStartLoadWithRequest={mayLoad}
      onLoadStart={({ nativeEvent }) => start(nativeEvent)}
      onLoadProgress={({ nativeEvent: { progress } }) =>
        onLoadProgress?.({ progress, timeStamp: Date.now() })
      }
      onLoad={unwrapped(onLoad)}
      onLoadEnd={({ nativeEvent }) => onLoadEnd?.(nativeEvent)}
      onNavigationStateChange={reportState}
      onError={event =>
        onError?.({ ...event.nativeEvent, preventDefault: () => event.preventDefault() })
      }
      onHttpError={unwrapped(onHttpError)}
      onContentProcessDidTerminate={unwrapped(onContentProcessDidTerminate)}
      onMessage={unwrapped(onMessage)}
      onScroll={
        onScroll &&
        (({ nativeEvent }) => {
          if (nativeEvent.contentOffset.y > 0) onScroll();
        })
      }
    />
  );
};
