import type { LoadError, WebViewProps } from '#/platform/pages/webView.types';
import { showAlert } from '#/platform/system/alert';
import { openURL } from '#/platform/system/linking';
import { fakeNavigator } from '#/test/fakeNavigator';
import { showScreen } from '#/test/showScreen';
import { merchant, usd } from '#/test/singleUseCard';
import { PortalRedirectWebView } from './PortalRedirectWebView';

jest.mock('#/platform/system/alert', () => ({ showAlert: jest.fn() }));
jest.mock('#/platform/system/linking', () => ({
  openURL: jest.fn(async () => {}),
}));

const mockView = { reload: jest.fn() };
let mockPage: WebViewProps;
jest.mock('#/platform/pages/webView', () => ({
  WebView: (props: WebViewProps) => {
    mockPage = props;
    jest.requireActual('react').useImperativeHandle(props.ref, () => mockView);
    return null;
  },
}));

const CONFIRM = 'https://site.example/confirmCheckout';
const CANCEL = 'https://site.example/cancelCheckout';

const show = () => {
  jest.clearAllMocks();
  const navigator = fakeNavigator();
  showScreen(
    <PortalRedirectWebView
      redirectCheckoutUrl="https://portal.example/"
      redirectConfirmUrl={CONFIRM}
      redirectCancelUrl={CANCEL}
      token="a"
      singleUseCardToken="b"
      requestedAmount={usd('99.00')}
      merchant={merchant}
    />,
  );
  return navigator;
};

test.each([
  [`${CONFIRM}?ppaConfirmToken=c&status=SUCCESS`, 'c'],
  [`${CONFIRM}?status=SUCCESS&ppaConfirmToken=c`, 'c'],
  [CONFIRM, ''],
])('%s is not loaded, and goes on with the confirm token "%s"', (url, ppaConfirmToken) => {
  const navigator = show();
  expect(mockPage.onShouldStartLoadWithRequest?.({ url })).toBe(false);
  expect(navigator.current()).toBe('ghostCardConfirmCheckout');
  expect(navigator.params()).toEqual({
    merchant,
    requestedAmount: usd('99.00'),
    tokens: { token: 'a', singleUseCardToken: 'b', ppaConfirmToken },
  });
});

test.each([
  [`${CANCEL}?status=CANCELLED`, false, ['back']],
  ['https://bank.example/challenge', true, []],
])('%s is loaded: %s', (url, isLoaded, screens) => {
  const navigator = show();
  expect(mockPage.onShouldStartLoadWithRequest?.({ url })).toBe(isLoaded);
  expect(navigator.screens).toEqual(screens);
});

test.each([
  ['{"type":"newTabLink","payload":"https://site.example/terms"}', 1],
  ['{"type":"newTabLink","payload":"other-app://pay"}', 0],
  ['{"type":"newTabLink","payload":["https://site.example/"]}', 0],
  ['{"type":"other","payload":"https://site.example/"}', 0],
  ['no JSON', 0],
])('the message %s opens %d addresses outside', async (data, count) => {
  show();
  mockPage.onMessage?.({ data });
  await Promise.resolve();
  expect(openURL).toHaveBeenCalledTimes(count);
});

test.each(['onError', 'onHttpError'] as const)('%s offers a way back and a retry', event => {
  const navigator = show();
  mockPage[event]?.({ statusCode: 500 } as LoadError & { statusCode: number });
  const [cancel, retry] = jest.mocked(showAlert).mock.calls[0][2] ?? [];
  retry.onPress?.();
  expect(mockView.reload).toHaveBeenCalledTimes(1);
  cancel.onPress?.();
  expect(navigator.screens).toEqual(['back']);
});
