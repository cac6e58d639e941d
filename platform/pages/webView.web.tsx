import { useEffect, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { toLocalSite } from './localSites.web';
import { FRAME_NAME, PAGE_HELPER, type PageReport } from './pageHelper.web';
import type { WebViewProps } from './webView.types';
import { createTab, type Load } from './webViewTab.web';

const styles = StyleSheet.create({
  view: { flex: 1 },
  error: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'white' },
});
const frame = { position: 'absolute', border: 0, width: '100%', height: '100%' } as const;

const canReach = (url: string) =>
  fetch(url, { method: 'HEAD', mode: 'no-cors' }).then(
    () => true,
    () => false,
  );

const renderOwnError = () => (
  <View style={styles.error}>
    <Text>Error loading page</Text>
  </View>
);

/** Sites other than the local back-end's lack the helper: they show, if they allow frames, and tell nothing. */
export const WebView = ({
  source,
  renderLoading,
  renderError = renderOwnError,
  style,
  testID,
  ref,
  ...events
}: WebViewProps) => {
  const page = useRef<HTMLIFrameElement>(null);
  const latest = useRef(events);
  useLayoutEffect(() => {
    latest.current = events;
  });

  const [load, setLoad] = useState<Load>();
  // oxlint-disable-next-line react/refs -- the tab reads them only when something happens
  const [tab] = useState(() =>
    createTab({
      events: () => latest.current,
      draw: setLoad,
      run: script => page.current?.contentWindow?.postMessage({ webViewScript: script }, '*'),
      canReach,
    }),
  );
  useImperativeHandle(ref, () => tab.handle, [tab]);

  const isText = 'html' in source;
  const content = isText ? source.html : toLocalSite(source.uri);
  useEffect(() => tab.open(isText ? { html: content } : { uri: content }), [tab, isText, content]);

  useEffect(() => {
    const hear = ({ source: sender, origin, data }: MessageEvent<{ webView?: PageReport }>) => {
      if (sender === page.current?.contentWindow && data?.webView) tab.hear(data.webView, origin);
    };
    globalThis.addEventListener?.('message', hear);
    return () => globalThis.removeEventListener?.('message', hear);
  }, [tab]);

  return (
    <View style={[styles.view, style]} testID={testID}>
      {load && load.status !== 'failed' ? (
        <iframe
          key={load.id}
          ref={page}
          name={FRAME_NAME}
          {...('html' in load.source
            ? { srcDoc: PAGE_HELPER + load.source.html }
            : { src: load.source.uri })}
          // The app's own text gets no access to the app.
          sandbox={
            'html' in load.source ? 'allow-scripts' : 'allow-scripts allow-same-origin allow-forms'
          }
          style={frame}
          title="page"
          onLoad={tab.frameLoaded}
        />
      ) : null}
      {load?.status === 'loading' ? renderLoading?.() : null}
      {load?.status === 'failed' ? renderError() : null}
    </View>
  );
};
