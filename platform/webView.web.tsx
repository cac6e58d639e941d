import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import type { PageState, WebViewProps } from './webView.types';

const frame = { border: 0, width: '100%', height: '100%' };

/**
 * A frame tells nothing of where a foreign page goes, so that the history stays empty. A page of the
 * local back-end says it itself, by posting `{ loads: address }` to its parent.
 */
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
  const page = useRef<HTMLIFrameElement>(null);
  const url = 'uri' in source ? source.uri : 'about:blank';

  useImperativeHandle(ref, () => ({
    goBack: () => {},
    goForward: () => {},
    stopLoading: () => setIsStopped(true),
    // Only the app's own text can take a script: it is drawn once more, with the script at its end.
    injectJavaScript: setScript,
  }));

  const report = (loading: boolean) => {
    const state: PageState = { url, canGoBack: false, canGoForward: false, loading };
    onNavigationStateChange?.(state);
    if (loading) onLoadStart?.(state);
  };
  const reportStart = useEffectEvent(() => report(true));
  useEffect(() => reportStart(), [url]);

  const hear = useEffectEvent(({ source: sender, data }: MessageEvent<{ loads?: unknown }>) => {
    if (sender !== page.current?.contentWindow || typeof data?.loads !== 'string') return;
    onShouldStartLoadWithRequest?.({ url: data.loads });
  });
  useEffect(() => {
    const listener = (message: MessageEvent) => hear(message);
    globalThis.addEventListener?.('message', listener);
    return () => globalThis.removeEventListener?.('message', listener);
  }, []);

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
        ref={page}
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
