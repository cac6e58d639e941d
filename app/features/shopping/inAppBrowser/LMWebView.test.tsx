import { fireEvent, screen } from '@testing-library/react-native';

import * as platform from '#/core/helpers/platform';
import { setLocale } from '#/core/i18n/locale';
import { openLinkingURL } from '#/features/service/links/openUrl';
import * as linking from '#/platform/system/linking';
import { webView } from '#/test/fakeWebView';
import { showScreen } from '#/test/showScreen';
import { LMWebView } from './LMWebView';

jest.mock('#/features/service/links/openUrl', () => ({ openLinkingURL: jest.fn() }));
jest.mock('#/platform/pages/webView', () => jest.requireActual('#/test/fakeWebView'));

beforeAll(() => setLocale('en-US'));

const options = [
  { name: 'Terms', url: 'https://site.example/terms' },
  { name: 'Privacy', url: 'https://site.example/privacy' },
];

test.each([
  [-1, 'terms'],
  [5, 'privacy'],
])('the tab %d shows the %s', (selectedIndex, name) => {
  showScreen(<LMWebView options={options} selectedIndex={selectedIndex} />);
  expect(webView.props.source).toEqual({ uri: `https://site.example/${name}` });
});

test('pages outside the domain open outside', () => {
  showScreen(<LMWebView options={options} domainLimit="site\.example" />);
  webView.load('https://site.example/more');
  expect(webView.stopLoading).not.toHaveBeenCalled();
  webView.load('https://other.example/');
  expect(webView.stopLoading).toHaveBeenCalledTimes(1);
  expect(openLinkingURL).toHaveBeenCalledWith({ url: 'https://other.example/' });
});

test('on Android a posted form is told of once its page is there', () => {
  jest.replaceProperty(platform, 'isAndroid', true);
  const inspect = jest.fn(() => true);
  showScreen(<LMWebView options={options} onShouldStartLoadWithRequest={inspect} />);
  webView.load('https://return.example/');
  expect(inspect).toHaveBeenCalledWith(expect.objectContaining({ url: 'https://return.example/' }));
});

test('a phone number in a document opens the dialler', () => {
  const open = jest.spyOn(linking, 'openURL').mockResolvedValue(undefined);
  showScreen(<LMWebView options={options} />);
  webView.props.onShouldStartLoadWithRequest?.({ url: 'tel:123' });
  expect(open.mock.calls).toEqual([['tel:123']]);
});

test('a limit that is no expression limits nothing', () => {
  showScreen(<LMWebView options={options} domainLimit="(" />);
  webView.load('https://other.example/');
  expect(webView.stopLoading).not.toHaveBeenCalled();
});

test('the arrows come with a history', () => {
  showScreen(<LMWebView options={options} />);
  expect(screen.queryByLabelText('Page back')).toBeNull();
  webView.load('https://site.example/more', { canGoBack: true });
  expect(screen.getByLabelText('Page forward')).toBeDisabled();
  fireEvent.press(screen.getByLabelText('Page back'));
  expect(webView.goBack).toHaveBeenCalledTimes(1);
});
