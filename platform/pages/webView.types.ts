import type { ReactElement, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface PageState {
  url: string;
  canGoBack: boolean;
  canGoForward: boolean;
  loading: boolean;
  /** The address is only asked for: another page may be on show, and may call the load off. */
  isPending?: boolean;
}

export interface LoadRequest {
  url: string;
  /** False for a frame inside the page; Android doesn't say. */
  isTopFrame?: boolean;
}

export interface LoadProgress extends Partial<Pick<PageState, 'canGoBack' | 'canGoForward'>> {
  /** From 0 to 1. */
  progress: number;
  /** Milliseconds since the epoch. */
  timeStamp: number;
}

export interface LoadError {
  url: string;
  description: string;
  title: string;
  /** Keeps the view's own error page away. */
  preventDefault: () => void;
}

export interface HttpError {
  url: string;
  description: string;
  statusCode: number;
}

export interface WebViewMessage {
  /** What the page gave to its bridge's `postMessage`. */
  data: string;
  /** The page's address as the view knows it, not as the page claims it. */
  url?: string;
}

export interface WebViewHandle {
  goBack: () => void;
  goForward: () => void;
  reload: () => void;
  stopLoading: () => void;
  injectJavaScript: (script: string) => void;
}

export interface WebViewEvents {
  /** Says whether the page may be opened. */
  onShouldStartLoadWithRequest?: (request: LoadRequest) => boolean;
  onLoadStart?: (page: PageState) => void;
  onLoadProgress?: (progress: LoadProgress) => void;
  /** After a load that succeeded. */
  onLoad?: (page: PageState) => void;
  /** After every load. */
  onLoadEnd?: (page: PageState) => void;
  onNavigationStateChange?: (page: PageState) => void;
  onError?: (error: LoadError) => void;
  onHttpError?: (error: HttpError) => void;
  /** The system has ended the page's process (iOS). */
  onContentProcessDidTerminate?: (page: PageState) => void;
  onMessage?: (message: WebViewMessage) => void;
  /** The page has been moved from its top. */
  onScroll?: () => void;
  /** Runs in the page after each load. */
  injectedJavaScript?: string;
}

export type WebViewSource = { uri: string } | { html: string };

/** Every origin may load, cookies are the app's, media play inline, and no second window opens. */
export interface WebViewProps extends WebViewEvents {
  source: WebViewSource;
  applicationNameForUserAgent?: string;
  allowsBackForwardNavigationGestures?: boolean;
  /** Lies over the view while its first page loads, and at each `reload`; in the browser, at every load. */
  renderLoading?: () => ReactElement;
  /** A page that the system has ended opens again at the source's address, not where it was. */
  restartsAtSource?: boolean;
  /** Takes the place of a page that failed. */
  renderError?: () => ReactElement;
  /** Another native view in the web view's place, with further props for it; devices only. */
  nativeConfig?: { component?: unknown; props?: object };
  style?: StyleProp<ViewStyle>;
  testID?: string;
  ref?: Ref<WebViewHandle>;
}
