import { act, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { ActivityIndicator, Linking } from 'react-native';

import { getSystemName } from '../device/system';
import type { PageState, WebViewHandle, WebViewProps } from './webView.types';

const mockNative = {
  props: {} as Record<string, (event: object) => void>,
  decide: jest.fn(),
  created: jest.fn(),
};

jest.mock('../device/system', () => ({ getSystemName: jest.fn() }));
// The library's own script runs; only its native side is played.
jest.mock('react-native-webview/src/NativeRNCWebViewModule', () => ({
  shouldStartLoadWithLockIdentifier: (isAllowed: boolean) => mockNative.decide(isAllowed),
}));
jest.mock('react-native-webview/src/RNCWebViewNativeComponent', () => (props: never) => {
  mockNative.props = props;
  jest.requireActual('react').useEffect(() => mockNative.created(), []);
  return null;
});
jest.mock('react-native-webview', () => ({
  get WebView() {
    const system = jest.requireMock('../device/system').getSystemName();
    return jest.requireActual(`react-native-webview/src/WebView.${system}`).default;
  },
}));

const SHOP = 'https://shop.example/';
const BANK = 'https://bank.example/';

const open = (system: 'ios' | 'android', props?: Partial<WebViewProps>) => {
  jest.mocked(getSystemName).mockReturnValue(system);
  const { WebView } = jest.requireActual<typeof import('./webView')>('./webView.tsx');
  const states: PageState[] = [];
  render(
    <WebView
      source={{ uri: SHOP }}
      onNavigationStateChange={state => states.push(state)}
      {...props}
    />,
  );
  return states;
};

const send = (name: string, url: string, loading = false, isTopFrame?: boolean) =>
  act(() =>
    mockNative.props[name]({ nativeEvent: { url, loading, isTopFrame, lockIdentifier: 1 } }),
  );

test('on an iPhone an address is pending until its load is over', () => {
  const states = open('ios');
  send('onLoadingStart', BANK);
  // The page that is still on show moves within its own history.
  send('onLoadingFinish', BANK, true);
  send('onLoadingFinish', BANK);
  expect(states.map(({ isPending }) => isPending)).toEqual([true, true, false]);
});

test('on Android a load that was called off leaves the address as it was', () => {
  const states = open('android');
  send('onLoadingStart', SHOP, true);
  send('onLoadingFinish', BANK);
  expect(states.map(({ url }) => url)).toEqual([SHOP, SHOP]);
});

test('on Android a page learns no position', () => {
  open('android');
  expect(mockNative.props.geolocationEnabled).toBe(false);
});

test.each([
  ['on Android a move within a single-page site has an end', 'android', 1],
  ['on an iPhone a load that starts has not ended yet', 'ios', 0],
] as const)('%s', (_name, system, ends) => {
  const onLoadEnd = jest.fn();
  open(system, { onLoadEnd });
  send('onLoadingStart', SHOP, true);
  expect(onLoadEnd).not.toHaveBeenCalled();
  send('onLoadingStart', `${SHOP}dress`);
  expect(onLoadEnd).toHaveBeenCalledTimes(ends);
});

test.each([
  ['ios', 'onContentProcessDidTerminate', false, `${SHOP}basket`],
  ['android', 'onRenderProcessGone', false, `${SHOP}basket`],
  ['ios', 'onContentProcessDidTerminate', true, SHOP],
  ['android', 'onRenderProcessGone', true, SHOP],
] as const)(
  'on %s a page whose process has ended (%s) opens again in a new view (at its source: %s)',
  (system, end, restartsAtSource, uri) => {
    open(system, { restartsAtSource });
    send('onLoadingStart', `${SHOP}basket`);
    mockNative.created.mockClear();
    send(end, `${SHOP}basket`);
    expect(mockNative.created).toHaveBeenCalledTimes(1);
    expect(mockNative.props.newSource).toEqual({ uri });
  },
);

test.each(['ios', 'android'] as const)(
  'on %s a page that is loaded anew stays in sight, unless it has failed',
  system => {
    const ref = createRef<WebViewHandle>();
    open(system, { ref });
    const isHidden = () => screen.UNSAFE_queryAllByType(ActivityIndicator).length > 0;
    act(() => ref.current?.reload());
    expect(isHidden()).toBe(false);
    send('onLoadingFinish', SHOP);
    act(() =>
      mockNative.props.onLoadingError({
        nativeEvent: {},
        persist: () => {},
        isDefaultPrevented: () => false,
      }),
    );
    act(() => ref.current?.reload());
    expect(isHidden()).toBe(true);
    send('onLoadingFinish', SHOP);
    act(() => ref.current?.reload());
    expect(isHidden()).toBe(false);
  },
);

test('a page that ends its process whenever it opens is left alone after some tries', () => {
  open('android');
  mockNative.created.mockClear();
  for (let end = 0; end < 20; end += 1) send('onRenderProcessGone', SHOP);
  expect(mockNative.created).toHaveBeenCalledTimes(10);
});

test.each([
  [SHOP, true],
  ['about:blank', true],
  [BANK, false],
  ['tel:123', false],
  ['intent://scan#Intent;end', false],
])('%s may load: %s, and is never handed to another app', (url, isAllowed) => {
  const canOpenURL = jest.spyOn(Linking, 'canOpenURL');
  open('ios', { onShouldStartLoadWithRequest: request => request.url !== BANK });
  send('onShouldStartLoadWithRequest', url);
  expect(mockNative.decide.mock.calls).toEqual([[isAllowed]]);
  expect(canOpenURL).not.toHaveBeenCalled();
});

test.each([
  ['android', "window doesn't take the place of the page that opens it", undefined, false],
  ['ios', 'frame loads, such as a bank puts into a payment', false, true],
] as const)('on %s an empty %s', (system, _what, isTopFrame, isAllowed) => {
  open(system);
  send('onLoadingStart', SHOP);
  send('onShouldStartLoadWithRequest', 'about:blank', false, isTopFrame);
  expect(mockNative.decide.mock.calls).toEqual([[isAllowed]]);
});
