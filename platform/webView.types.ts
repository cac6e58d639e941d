import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface PageState {
  url: string;
  canGoBack: boolean;
  canGoForward: boolean;
  loading: boolean;
}

export interface WebViewHandle {
  goBack: () => void;
  goForward: () => void;
  stopLoading: () => void;
  injectJavaScript: (script: string) => void;
}

export interface WebViewProps {
  source: { uri: string } | { html: string };
  applicationNameForUserAgent?: string;
  onLoadStart?: (page: PageState) => void;
  onLoadEnd?: () => void;
  onNavigationStateChange?: (page: PageState) => void;
  /** Says whether the page may be opened. */
  onShouldStartLoadWithRequest?: (request: { url: string }) => boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  ref?: Ref<WebViewHandle>;
}
