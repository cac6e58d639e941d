import { AppState } from 'react-native';

import { environment } from '#/core/config/environment';
import { emitWorldEvent } from '#/platform/device/world.web';
import { startApp } from '#/test/startApp';

const byName = (route: string) => `https://lumora.example/en-US?screenName=${route}`;
const byPath = (route: string) => `https://elsewhere.example/?route=${route}`;

const sendDynamicLink = (url: string) =>
  emitWorldEvent('link', `https://lumora.page.link.example/?link=${encodeURIComponent(url)}`);

const tapPush = (url: string) =>
  emitWorldEvent('openedPush', {
    data: { type: 'SHIPMENT_UPDATE', payload: JSON.stringify({ url }) },
  });

// A dynamic link waits until the app is seen.
beforeAll(() => {
  AppState.currentState = 'active';
});

afterEach(() => jest.restoreAllMocks());

describe.each<[string, (route: string) => void]>([
  ['a link that names it', route => emitWorldEvent('link', byName(route))],
  ['a dynamic link with its path', route => sendDynamicLink(byPath(route))],
  ['a push message that names it', route => tapPush(byName(route))],
  ['a push message with its path', route => tapPush(byPath(route))],
])('%s', (_way, ask) => {
  it.each([
    ['codepush', true],
    ['codepush', false],
    ['debugFeatureFlags', false],
    ['secretMenu', false],
    ['customGPSLocation', false],
  ])(
    'opens %s in a development build alone, even under the debug flag: %s',
    async (route, isDev) => {
      jest.replaceProperty(environment, 'isDev', isDev);
      const app = await startApp('jordan', { flags: { 'debug-menu-enabled': true } });
      ask(route);
      await app.pass(1000);
      expect(app.navigator.current() === route).toBe(isDev);
    },
  );
});
