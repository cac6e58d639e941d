import { View } from 'react-native';
import { WebView } from 'react-native-webview';

import type { EmbeddedPageProps } from './embeddedPage.types';
import { BRIDGE_ALIAS } from './pageBridge';

// The web view would hand whatever isn't on its own list to the system, and so to other apps.
const ORIGINS = ['*'];
const isWebPage = ({ url }: { url: string }) => /^(https?|about):/.test(url);

export const EmbeddedPage = ({
  title,
  injectedJavaScriptBeforeContentLoaded: script,
  onMessage,
  style,
  ...rest
}: EmbeddedPageProps) => (
  <View style={style}>
    <WebView
      {...rest}
      accessibilityLabel={title}
      originWhitelist={ORIGINS}
      onShouldStartLoadWithRequest={isWebPage}
      javaScriptEnabled
      geolocationEnabled={false}
      scalesPageToFit={false}
      androidLayerType="hardware"
      allowsInlineMediaPlayback
      allowsFullscreenVideo
      injectedJavaScriptBeforeContentLoaded={script && `${BRIDGE_ALIAS}${script};true;`}
      onMessage={onMessage && (({ nativeEvent }) => onMessage(nativeEvent.data))}
    />
  </View>
);
