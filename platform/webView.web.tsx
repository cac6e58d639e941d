import { useEffect, useEffectEvent, useImperativeHandle, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import type { PageState, WebViewProps } from './webView.types';

const frame = { border: 0, width: '100%', height: '100%' };

/** A frame tells nothing of where a foreign page goes, so that the history stays empty. */
export const WebView = ({
  source,
  onLoadStart,
  onLoadEnd,
  onNavigationStateChange,
  onShouldStartLoadWithRequest,
  style,
  testID,
  ref,
}: WebViewProps) => {
  const [isLoading, setIsLoading] = useState(true);
  const [isStopped, setIsStopped] = useState(false);
  const [script, setScript] = useState('');
  const url = 'uri' in source ? source.uri : 'about:blank';

  useImperativeHandle(ref, () => ({
    goBack: () => {},
    goForward: () => {},
    stopLoading: () => setIsStopped(true),
    // Only the app's own text can take a script: it is drawn once more, with the script at its end.
    injectJavaScript: setScript,
  }));

  const report = (loading: boolean) => {
    const page: PageState = { url, canGoBack: false, canGoForward: false, loading };
    onNavigationStateChange?.(page);
    if (loading) onLoadStart?.(page);
  };
  const reportStart = useEffectEvent(() => report(true));
  useEffect(() => reportStart(), [url]);

  const isAllowed = onShouldStartLoadWithRequest?.({ url }) ?? true;
  if (isStopped || !isAllowed) return <View style={style} testID={testID} />;
  const content =
    'html' in source
      ? { srcDoc: script ? `${source.html}<script>${script}</script>` : source.html }
      : { src: source.uri || undefined };
  return (
    <View style={[StyleSheet.absoluteFill, style]} testID={testID}>
      <iframe
        {...content}
        // The app's own text gets no access to the app.
        sandbox={
          'html' in source
            ? 'allow-scripts allow-popups'
            : 'allow-scripts allow-same-origin allow-forms allow-popups'
        }
        style={frame}
        title="page"
        onLoad={() => {
          setIsLoading(false);
          report(false);
          onLoadEnd?.();
        }}
      />
      {isLoading ? <ActivityIndicator size="large" style={StyleSheet.absoluteFill} /> : null}
    </View>
  );
};
