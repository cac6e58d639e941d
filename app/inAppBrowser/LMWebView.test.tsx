/*
 * Tests LMWebView against a fake page. The mocked WebView renders nothing, keeps its latest props
 * in mockPage and hands out mockView as its ref. A test can thus play the page by calling those
 * props, and see what the component asks of the view.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import type { WebViewProps } from '../../platform/webView.types';
import { openLinkingURL } from '../links/openUrl';
import { LMWebView } from './LMWebView';

jest.mock('../links/openUrl', () => ({ openLinkingURL: jest.fn() }));

/**
 * Jest lifts jest.mock above the imports and lets a factory use outer variables only if their
 * names begin with "mock". For the same reason the factory fetches React by requireActual.
 */
const mockView = { goBack: jest.fn(), stopLoading: jest.fn(), injectJavaScript: jest.fn() };
let mockPage: WebViewProps;
jest.mock('../../platform/webView', () => ({
  WebView: (props: WebViewProps) => {
    mockPage = props;
    jest.requireActual('react').useImperativeHandle(props.ref, () => mockView);
    return null;
  },
}));

const options = [
  { name: 'Terms', url: 'https://site.example/terms' },
  { name: 'Privacy', url: 'https://site.example/privacy' },
];
const page = (url: string) => ({ url, canGoBack: false, canGoForward: false, loading: true });

// An index out of range goes to the nearest tab: of two tabs, -1 gives the first and 5 the last.
test.each([
  [-1, 'terms'],
  [5, 'privacy'],
])('the tab %d shows the %s', (selectedIndex, name) => {
  render(<LMWebView options={options} selectedIndex={selectedIndex} />);
  expect(mockPage.source).toEqual({ uri: `https://site.example/${name}` });
});

test('pages outside the domain open outside', () => {
  // JSX strings keep the backslash, so the limit arrives as a pattern with an escaped dot.
  render(<LMWebView options={options} domainLimit="site\.example" />);
  mockPage.onLoadStart?.(page('https://site.example/more'));
  expect(mockView.stopLoading).not.toHaveBeenCalled();
  mockPage.onLoadStart?.(page('https://other.example/'));
  expect(mockView.stopLoading).toHaveBeenCalledTimes(1);
  expect(openLinkingURL).toHaveBeenCalledWith({ url: 'https://other.example/' });
});

test('the arrows come with a history', () => {
  render(<LMWebView options={options} />);
  expect(screen.queryByLabelText('Page back')).toBeNull();
  // The callback is called by hand, so act is needed to flush the state it sets before the arrows
  // are looked up.
  act(() => mockPage.onNavigationStateChange?.({ ...page(''), canGoBack: true }));
  expect(screen.getByLabelText('Page forward')).toBeDisabled();
  fireEvent.press(screen.getByLabelText('Page back'));
  expect(mockView.goBack).toHaveBeenCalledTimes(1);
});
