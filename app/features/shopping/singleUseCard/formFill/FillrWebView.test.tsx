import { render } from '@testing-library/react-native';

import * as platform from '#/core/helpers/platform';
import { webView } from '#/test/fakeWebView';
import { FillrWebView } from './FillrWebView';

jest.mock('#/platform/pages/webView', () => jest.requireActual('#/test/fakeWebView'));
jest.mock('#/core/helpers/platform', () => ({
  __esModule: true,
  ...jest.requireActual('#/core/helpers/platform'),
}));

const uri = 'https://shop.example/';
const proxyCheckUrl = 'https://shop.example/check';

test.each([
  [true, { uri, proxyCheckUrl }],
  [false, { uri }],
])('the proxy check reaches the view on Android (%s) only', (isAndroid, source) => {
  jest.replaceProperty(platform, 'isAndroid', isAndroid);
  render(<FillrWebView source={{ uri }} proxyCheckUrl={proxyCheckUrl} />);
  expect(webView.props.source).toEqual(source);
});
