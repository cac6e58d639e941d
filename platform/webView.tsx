import { useImperativeHandle, useRef } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { WebView as NativeWebView } from 'react-native-webview';

import type { WebViewProps } from './webView.types';

const ORIGINS = ['*'];

const renderLoading = () => <ActivityIndicator size="large" style={StyleSheet.absoluteFill} />;

export const WebView = ({ onLoadStart, onLoadEnd, ref, ...rest }: WebViewProps) => {
  const view = useRef<NativeWebView>(null);
  useImperativeHandle(ref, () => ({
    goBack: () => view.current?.goBack(),
    goForward: () => view.current?.goForward(),
    stopLoading: () => view.current?.stopLoading(),
    injectJavaScript: script => view.current?.injectJavaScript(script),
  }));
  return (
    <NativeWebView
      {...rest}
      ref={view}
      originWhitelist={ORIGINS}
      domStorageEnabled
      javaScriptEnabled
      mixedContentMode="always"
      startInLoadingState
      renderLoading={renderLoading}
      onLoadStart={({ nativeEvent }) => onLoadStart?.(nativeEvent)}
      onLoadEnd={() => onLoadEnd?.()}
    />
  );
};
