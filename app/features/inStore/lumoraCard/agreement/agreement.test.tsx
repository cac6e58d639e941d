import { fireEvent, screen } from '@testing-library/react-native';
import { runInNewContext } from 'node:vm';

import { NavigationService } from '#/core/navigation/NavigationService';
import { webView } from '#/test/fakeWebView';
import { showScreen } from '#/test/showScreen';
import { startApp } from '#/test/startApp';
import { LumoraCardPPAContainer } from './LumoraCardPPAContainer';
import { LumoraCardPPAContainerWithHook } from './LumoraCardPPAContainerWithHook';

jest.mock('#/platform/pages/webView', () => jest.requireActual('#/test/fakeWebView'));

const html = '<p>Agreed</p>';
const uri = 'https://lumora.example/agreement#payment-authorization';
const DOCUMENT = 'GET consumers/ppa/d1';

beforeEach(() => webView.injectJavaScript.mockClear());

test.each([
  ['', 'payment-authorization', { uri }, []],
  [html, null, { html }, []],
  [html, 'payment-authorization', { html }, ['payment-authorization']],
  [html, `'");evil("`, { html }, [`'");evil("`]],
])('HTML %j with the anchor %j', (text, anchor, source, sought) => {
  showScreen(<LumoraCardPPAContainer anchor={anchor} renderedPPAHtml={text} renderedUrl={uri} />);
  webView.load('about:blank');
  expect(webView.props.source).toEqual(source);

  const getElementById = jest.fn().mockReturnValue(null);
  for (const [script] of webView.injectJavaScript.mock.calls) {
    runInNewContext(script, { document: { getElementById } });
  }
  expect(getElementById.mock.calls.flat()).toEqual(sought);
});

test.each([
  ['comes shows', false, 'lumoraCardPPAContainerWithHook'],
  ['fails closes its screen', true, 'lumoraCardHowItWorks'],
])('a stored agreement that %s', async (_name, fails, route) => {
  const app = await startApp('till');
  webView.props = {} as never;
  app.backEnd.answers[DOCUMENT] = { renderedHtml: html };
  if (fails) app.backEnd.fail(DOCUMENT, '500');
  NavigationService.navigate('lumoraCardHowItWorks');
  NavigationService.navigate('lumoraCardPPAContainerWithHook', { ppaDocId: 'd1' });
  await app.show(<LumoraCardPPAContainerWithHook ppaDocId="d1" />);

  expect(app.navigator.current()).toBe(route);
  expect(webView.props.source).toEqual(fails ? undefined : { html });
});

test('a stored agreement that comes empty can be asked for again', async () => {
  const app = await startApp('till');
  webView.props = {} as never;
  app.backEnd.answers[DOCUMENT] = {};
  await app.show(<LumoraCardPPAContainerWithHook ppaDocId="d1" />);
  app.backEnd.answers[DOCUMENT] = { renderedHtml: html };
  fireEvent.press(screen.getByText('Try again'));
  await app.settle();
  expect(webView.props.source).toEqual({ html });
});
