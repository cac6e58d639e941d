import { runInNewContext } from 'node:vm';

import { LOCATION_CHANGE_SCRIPT } from './scripts';

test('a single-page site tells of each of its moves once, however often the script runs', () => {
  const postMessage = jest.fn();
  const window = Object.assign(new EventTarget(), { LumoraReactNativeWebView: { postMessage } });
  const location = { href: '/' };
  const move = (_state: unknown, _title: string, url: string) => (location.href = url);
  const history = { pushState: move, replaceState: move };
  runInNewContext(LOCATION_CHANGE_SCRIPT.repeat(2), { window, history, location, Event });

  expect(history.pushState(null, '', '/dress')).toBe('/dress');
  history.replaceState(null, '', '/hat');
  window.dispatchEvent(new Event('popstate'));
  expect(postMessage.mock.calls.map(([text]) => JSON.parse(text))).toEqual(
    ['/dress', '/hat', '/hat'].map(payload => ({ type: 'locationChange', payload })),
  );
});
