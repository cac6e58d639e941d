import { useImperativeHandle, useRef } from 'react';
import { WebView as NativeWebView, type WebViewProps as NativeProps } from 'react-native-webview';

import { BRIDGE_ALIAS } from './pageBridge';
import type { WebViewProps } from './webView.types';

// The web view would hand whatever isn't on its own list to the system, and so to other apps.
const ORIGINS = ['*'];

const unwrapped = <Body,>(handler?: (body: Body) => void) =>
  handler && (({ nativeEvent }: { nativeEvent: Body }) => handler(nativeEvent));

export const WebView = ({
  onLoadStart,
  onLoadProgress,
  onLoad,
  onLoadEnd,
  onError,
  onHttpError,
  onContentProcessDidTerminate,
  onMessage,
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
      // Lets a secure page show plain pictures, but not run plain scripts.
      mixedContentMode="compatibility"
      startInLoadingState={Boolean(rest.renderLoading)}
      injectedJavaScriptBeforeContentLoaded={`${BRIDGE_ALIAS}true;`}
      // Android may run the early script in the page before.
      injectedJavaScript={`${BRIDGE_ALIAS}${injectedJavaScript ?? ''};true;`}
      onLoadStart={unwrapped(onLoadStart)}
      onLoadProgress={({ nativeEvent: { progress } }) =>
        onLoadProgress?.({ progress, timeStamp: Date.now() })
      }
      onLoad={unwrapped(onLoad)}
      onLoadEnd={({ nativeEvent }) => onLoadEnd?.(nativeEvent)}
      onError={event =>
        onError?.({ ...event.nativeEvent, preventDefault: () => event.preventDefault() })
      }
      onHttpError={unwrapped(onHttpError)}
      onContentProcessDidTerminate={unwrapped(onContentProcessDidTerminate)}
      onMessage={unwrapped(onMessage)}
    />
  );
};
