import { render } from '@testing-library/react-native';
import { runInNewContext } from 'node:vm';

import * as linking from '../system/linking';

const mockLibrary = {
  source: {} as Record<string, unknown>,
  onShouldStartLoadWithRequest: (_request: { url: string }) => true,
};

jest.mock('../device/deviceInfo', () => ({ getBundleId: () => 'example.lumora.consumer' }));
jest.mock('react-native-webview', () => ({
  WebView: (props: typeof mockLibrary) => {
    Object.assign(mockLibrary, props);
    return null;
  },
}));

const { EmbeddedPage } = jest.requireActual<typeof import('./embeddedPage')>('./embeddedPage.tsx');

test('a video service learns whose app it is', () => {
  render(<EmbeddedPage source={{ uri: 'https://videos.example/1' }} title="Video" />);
  expect(mockLibrary.source.headers).toEqual({ Referer: 'https://example.lumora.consumer' });
});

test.each([
  ['a help article', true, 1],
  ['a player, which could ask without a tap', false, 0],
])('a phone number in %s', (_page, opensMailAndPhone, times) => {
  const open = jest.spyOn(linking, 'openURL').mockReset().mockResolvedValue(undefined);
  const source = { html: '', baseUrl: '' };
  render(<EmbeddedPage source={source} title="" opensMailAndPhone={opensMailAndPhone} />);
  expect(mockLibrary.onShouldStartLoadWithRequest({ url: 'tel:123' })).toBe(false);
  expect(open).toHaveBeenCalledTimes(times);
});

test.each([
  ['the app listens', { postMessage: () => {} }, true],
  // Android then leaves an object without the function.
  ['nobody does', {}, false],
])('a script stands before the text, and finds the bridge where %s', (_who, bridge, isFound) => {
  render(
    <EmbeddedPage
      source={{ html: '<p>post</p>', baseUrl: 'https://posts.example' }}
      title="Post"
      injectedJavaScriptBeforeContentLoaded="found = Boolean(window.LumoraReactNativeWebView);"
    />,
  );
  const [, script, text] = /^<script>(.*)<\/script>(.*)$/s.exec(String(mockLibrary.source.html))!;
  const page = { window: { ReactNativeWebView: bridge }, found: undefined };
  runInNewContext(script, page);
  expect([page.found, text]).toEqual([isFound, '<p>post</p>']);
});
