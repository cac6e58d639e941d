import { useEffect, useRef } from 'react';
import { View } from 'react-native';

import { useEffectEvent } from '#/core/helpers/useEffectEvent';
import type { EmbeddedPageProps } from './embeddedPage.types';
import { PAGE_BRIDGE } from './pageBridge';

const BRIDGE = `window.${PAGE_BRIDGE} = { postMessage: text => parent.postMessage({ text }, '*') };`;

const frame = { position: 'absolute', border: 0, width: '100%', height: '100%' } as const;

/**
 * A frame without an origin. Unlike a phone's web view it keeps its taps to itself, so that the
 * local back-end's players tell of them, by posting `{ tapped: true }`.
 */
export const EmbeddedPage = ({
  source,
  title,
  injectedJavaScriptBeforeContentLoaded: script = '',
  onMessage,
  style,
}: EmbeddedPageProps) => {
  const page = useRef<HTMLIFrameElement>(null);

  const hear = useEffectEvent(
    ({ source: sender, data }: MessageEvent<{ text?: unknown; tapped?: unknown } | null>) => {
      if (sender !== page.current?.contentWindow) return;
      if (typeof data?.text === 'string') onMessage?.(data.text);
      if (data?.tapped && 'uri' in source) page.current.click();
    },
  );
  useEffect(() => {
    const listener = (message: MessageEvent) => hear(message);
    globalThis.addEventListener?.('message', listener);
    return () => globalThis.removeEventListener?.('message', listener);
  }, []);

  const content =
    'uri' in source
      ? { src: source.uri }
      : { srcDoc: `<script>${BRIDGE}${script}</script>${source.html}`, tabIndex: -1 };
  return (
    <View style={style}>
      <iframe
        {...content}
        ref={page}
        sandbox="allow-scripts"
        allow="fullscreen"
        style={frame}
        title={title}
      />
    </View>
  );
};
