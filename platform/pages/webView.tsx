import { useImperativeHandle, useRef, useState } from 'react';
import { WebView as NativeWebView, type WebViewProps as NativeProps } from 'react-native-webview';

import { getSystemName } from '../device/system';
import { BRIDGE_ALIAS } from './pageBridge';
import type { LoadRequest, PageState, WebViewProps } from './webView.types';

// The web view would hand whatever isn't on its own list to the system, and so to other apps.
const ORIGINS = ['*'];

// Any other scheme would put an error in the page's place.
const SHOWABLE = /^(https?|about|blob|data):/i;

/** A page that is too heavy for the phone ends its process each time that it opens. */
const MOST_REVIVALS = 10;

const renderNothing = () => <></>;

interface ProcessEnd {
  /** Android gives the address too, though the library's type has only `didCrash`. */
  nativeEvent: { url?: string | null; didCrash?: boolean };
}

const unwrapped = <Body,>(handler?: (body: Body) => void) =>
  handler && (({ nativeEvent }: { nativeEvent: Body }) => handler(nativeEvent));

export const WebView = ({
  source,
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
  restartsAtSource = false,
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

  // iOS starts a load when an address is asked for; Android when its page is there.
  const isIOS = getSystemName() === 'ios';
  const started = useRef<PageState>(undefined);

  const start = (page: PageState) => {
    started.current = page;
    onLoadStart?.(page);
    // A move within a single-page site has a start and no end.
    if (!isIOS && !page.loading) onLoadEnd?.(page);
  };

  const mayLoad = (request: LoadRequest) => {
    const { url, isTopFrame = true } = request;
    // A shop's pay button may open an empty window, to lead it on later. Here it would take the shop's place.
    if (url === 'about:blank' && isTopFrame && started.current && 'uri' in source) return false;
    return (onShouldStartLoadWithRequest?.(request) ?? true) && SHOWABLE.test(url);
  };

  // The system may end a page's process while another app is in use. That leaves a blank view, which Android can't use
  // again: a new one opens where it was.
  const address = 'uri' in source ? source.uri : '';
  const [revival, setRevival] = useState({ count: 0, of: '', uri: '' });
  const revive = ({ nativeEvent: { url } }: ProcessEnd) => {
    const shown = url || started.current?.url;
    setRevival(last =>
      last.count < MOST_REVIVALS
        ? { count: last.count + 1, of: address, uri: (!restartsAtSource && shown) || address }
        : last,
    );
  };
  const isRevived = address !== '' && address === revival.of;

  const [hasFailed, setHasFailed] = useState(false);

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
      key={revival.count}
      ref={view}
      source={isRevived ? { ...source, uri: revival.uri } : source}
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
      // The library's own loader would hide a page that is loaded anew until its last picture is there. It is wanted
      // over Android's error page alone.
      renderLoading={rest.renderLoading ?? (hasFailed ? undefined : renderNothing)}
      injectedJavaScriptBeforeContentLoaded={`${BRIDGE_ALIAS}true;`}
      // Android may run the early script in the page before.
      injectedJavaScript={`${BRIDGE_ALIAS}${injectedJavaScript ?? ''};true;`}
      onShouldStartLoadWithRequest={mayLoad}
      onLoadStart={({ nativeEvent }) => start(nativeEvent)}
      onLoadProgress={({ nativeEvent: { progress, canGoBack, canGoForward } }) =>
        onLoadProgress?.({ progress, canGoBack, canGoForward, timeStamp: Date.now() })
      }
      onLoad={({ nativeEvent }) => {
        setHasFailed(false);
        onLoad?.(nativeEvent);
      }}
      onLoadEnd={({ nativeEvent }) => onLoadEnd?.(nativeEvent)}
      onNavigationStateChange={reportState}
      onError={event => {
        setHasFailed(true);
        onError?.({ ...event.nativeEvent, preventDefault: () => event.preventDefault() });
      }}
      onHttpError={unwrapped(onHttpError)}
      onContentProcessDidTerminate={unwrapped(onContentProcessDidTerminate) ?? revive}
      onRenderProcessGone={revive}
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
