import { View } from 'react-native';
import { WebView } from 'react-native-webview';

import { getBundleId } from '../device/deviceInfo';
import type { EmbeddedPageProps } from './embeddedPage.types';
import { openMailOrPhone } from './mailOrPhone';
import { BRIDGE_ALIAS } from './pageBridge';

// The web view would hand whatever isn't on its own list to the system, and so to other apps.
const ORIGINS = ['*'];

/** YouTube plays nothing for an app without a name, and Android may run an injected script in the page before. */
const complete = (source: EmbeddedPageProps['source'], script?: string) => {
  if ('uri' in source) return { ...source, headers: { Referer: `https://${getBundleId()}` } };
  if (!script) return source;
  return { ...source, html: `<script>${BRIDGE_ALIAS}${script}</script>${source.html}` };
};

export const EmbeddedPage = ({
  source,
  title,
  opensMailAndPhone,
  injectedJavaScriptBeforeContentLoaded: script,
  onMessage,
  style,
  ...rest
}: EmbeddedPageProps) => (
  <View style={style}>
    <WebView
      {...rest}
      source={complete(source, script)}
      accessibilityLabel={title}
      originWhitelist={ORIGINS}
      onShouldStartLoadWithRequest={({ url }: { url: string }) => {
        if (opensMailAndPhone) openMailOrPhone(url);
        return /^(https?|about):/.test(url);
      }}
      javaScriptEnabled
      geolocationEnabled={false}
      scalesPageToFit={false}
      androidLayerType="hardware"
      allowsInlineMediaPlayback
      allowsFullscreenVideo
      onMessage={onMessage && (({ nativeEvent }) => onMessage(nativeEvent.data))}
    />
  </View>
);
