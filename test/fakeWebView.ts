import { act } from '@testing-library/react-native';
import { useImperativeHandle, useLayoutEffect } from 'react';

import type { PageState, WebViewProps } from '#/platform/pages/webView.types';

const commands = {
  goBack: jest.fn(),
  goForward: jest.fn(),
  reload: jest.fn(),
  stopLoading: jest.fn(),
  injectJavaScript: jest.fn<void, [string]>(),
};

export const pageAt = (url: string, state?: Partial<PageState>): PageState => ({
  url,
  canGoBack: false,
  canGoForward: false,
  loading: false,
  ...state,
});

/** The web view that was drawn last: what it was told, and the page's side of it. */
export const webView = {
  ...commands,
  props: {} as WebViewProps,
  /** All events of a load that succeeds. */
  load: (url: string, state?: Partial<PageState>) =>
    act(() => {
      const { props } = webView;
      const [loading, loaded] = [pageAt(url, { ...state, loading: true }), pageAt(url, state)];
      props.onLoadStart?.(loading);
      props.onNavigationStateChange?.(loading);
      props.onLoad?.(loaded);
      props.onLoadEnd?.(loaded);
      props.onNavigationStateChange?.(loaded);
    }),
  post: (type: string, payload?: unknown, url?: string) =>
    act(() => webView.props.onMessage?.({ data: JSON.stringify({ type, payload }), url })),
};

/** For `jest.mock('…/platform/pages/webView', () => jest.requireActual('…/test/fakeWebView'))`. */
export const WebView = ({ ref, ...props }: WebViewProps) => {
  useImperativeHandle(ref, () => commands);
  useLayoutEffect(() => {
    webView.props = props;
  });
  return null;
};
