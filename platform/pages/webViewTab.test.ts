import type { WebViewEvents } from './webView.types';
import { createTab, type Load } from './webViewTab.web';

const SHOP = 'https://shop.example';

const openTab = (events: WebViewEvents = {}, isReachable = true) => {
  const drawn: Load[] = [];
  const onState = jest.fn();
  const tab = createTab({
    events: () => ({ onNavigationStateChange: onState, ...events }),
    draw: load => drawn.push(load),
    run: () => {},
    canReach: async () => isReachable,
  });
  tab.open({ uri: `${SHOP}/a` });
  return {
    ...tab,
    ask: (url: string, replaces = false) => tab.hear({ kind: 'asks', url, replaces }, SHOP),
    shown: () => drawn.at(-1),
    state: () => onState.mock.lastCall[0],
  };
};

test('a new page cuts off what lay ahead, and a redirect adds no step', () => {
  const tab = openTab();
  tab.ask(`${SHOP}/b`);
  tab.ask(`${SHOP}/c`);
  tab.handle.goBack();
  expect(tab.state()).toMatchObject({ url: `${SHOP}/b`, canGoBack: true, canGoForward: true });

  tab.ask(`${SHOP}/d`);
  tab.hear({ kind: 'arrived', url: `${SHOP}/e` }, SHOP);
  expect(tab.state()).toMatchObject({ url: `${SHOP}/e`, canGoForward: false });
  tab.handle.goBack();
  expect(tab.shown()?.source).toEqual({ uri: `${SHOP}/b` });
});

test.each([
  ['a refused address', `${SHOP}/refused`],
  ['a stopped load', `${SHOP}/stopped`],
  ['a script', 'javascript:alert(1)'],
  ['another app', 'tel:123'],
])('%s leaves the page as it is', (_name, address) => {
  const tab = openTab({
    onShouldStartLoadWithRequest: ({ url }) => !url.endsWith('refused'),
    onLoadStart: ({ url }) => url.endsWith('stopped') && tab.handle.stopLoading(),
  });
  const before = tab.shown();
  tab.ask(address);
  expect(tab.shown()).toBe(before);
  expect(tab.state()).toMatchObject({ url: `${SHOP}/a`, canGoBack: false });
});

test("a page can't report another site's address as its own", () => {
  const onMessage = jest.fn();
  const tab = openTab({ onMessage });
  tab.hear({ kind: 'arrived', url: 'https://bank.example/' }, SHOP);
  tab.hear({ kind: 'moved', url: 'https://bank.example/', replaces: false }, SHOP);
  expect(tab.state().url).toBe(`${SHOP}/a`);

  tab.hear({ kind: 'message', text: 'hello' }, 'https://strayed.example');
  expect(onMessage).toHaveBeenCalledWith({ data: 'hello', url: 'https://strayed.example' });
});

test.each([
  [true, 'loaded'],
  [false, 'failed'],
])('a page without the helper that can be reached (%s) has %s', async (isReachable, status) => {
  const [onError, onLoadEnd] = [jest.fn(), jest.fn()];
  const tab = openTab({ onError, onLoadEnd }, isReachable);
  await tab.frameLoaded();
  expect(tab.shown()?.status).toBe(status);
  expect(onError).toHaveBeenCalledTimes(isReachable ? 0 : 1);
  expect(onLoadEnd).toHaveBeenCalledTimes(1);
});
