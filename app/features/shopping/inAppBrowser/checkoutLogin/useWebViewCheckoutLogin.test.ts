import { renderHook } from '@testing-library/react-native';
import { runInNewContext } from 'node:vm';

import { setCookie } from '#/platform/pages/cookies';
import { reply } from '#/test/fakeBackEnd';
import { startApp } from '#/test/startApp';
import { useWebViewCheckoutLogin } from './useWebViewCheckoutLogin';

jest.mock('#/platform/pages/cookies', () => ({ setCookie: jest.fn(async () => {}) }));

const TOKEN = 'POST checkout-login-token';
const PORTAL = 'https://checkout.lumora.example';

const start = async (options?: Parameters<typeof startApp>[1]) => {
  const app = await startApp('jordan', options);
  jest.mocked(setCookie).mockClear();
  const injectJavaScript = jest.fn<void, [string]>();
  const hook = renderHook(() => useWebViewCheckoutLogin({ current: { injectJavaScript } }));
  const login = hook.result.current;
  const check = async () => {
    login.doLoginCookieCheck();
    login.doLoginCookieCheck();
    await app.settle();
  };
  const ask = async (origin: string) => {
    login.handleCheckoutLoginToken(origin);
    await app.settle();
  };
  const calls = () => app.backEnd.callsOf(TOKEN).length;
  return { app, check, ask, calls, injectJavaScript, close: hook.unmount };
};

test('one token serves all origins until ten minutes before its end', async () => {
  const { app, check, calls } = await start();
  app.backEnd.answers[TOKEN] = reply(201, { checkoutLoginToken: 'abc', expiresInSeconds: 700 });
  await check();
  const cookie = 'pl_colt=abc; Max-Age=700; SameSite=None; Secure; HttpOnly';
  const written = new Map(jest.mocked(setCookie).mock.calls);
  expect([...written.values()]).toEqual(Array(9).fill(cookie));

  jest.setSystemTime(Date.now() + 100_000);
  await check();
  expect(calls()).toBe(1);
  jest.setSystemTime(Date.now() + 1);
  await check();
  expect(calls()).toBe(2);
});

/** The browser gives the document of a foreign frame to nobody. */
const frame = (isForeign: boolean) => ({
  postMessage: jest.fn(),
  get document() {
    if (isForeign) throw new Error('SecurityError');
    return {};
  },
});

test('the token goes into no frame of the page’s own, and only to the origin that asked', async () => {
  const { app, ask, injectJavaScript } = await start();
  const token = `a"');stolen('`;
  app.backEnd.answers[TOKEN] = reply(201, { checkoutLoginToken: token, expiresInSeconds: 700 });
  await ask(PORTAL);

  const [own, portal, fake] = [false, true, true].map(frame);
  // What a page adds to its window comes after the frames.
  const window = Object.assign(Object.create({ 2: fake }), { 0: own, 1: portal, '': fake });
  runInNewContext(injectJavaScript.mock.lastCall![0], { window });
  const message = JSON.stringify({ type: 'LUMORA_CHECKOUT_LOGIN_TOKEN', payload: token });
  expect(portal.postMessage.mock.calls).toEqual([[message, PORTAL]]);
  for (const { postMessage } of [own, fake]) expect(postMessage).not.toHaveBeenCalled();
  expect(setCookie).not.toHaveBeenCalled();
});

test('a guest gets no token', async () => {
  const guest = { signedOut: true, flags: { 'browse-for-guest': true } };
  const { ask, check, calls } = await start(guest);
  await check();
  await ask(PORTAL);
  expect(calls()).toBe(0);
});

test('four failures in a row end the asking; a success before that starts the count anew', async () => {
  const { app, ask, check, calls } = await start();
  app.backEnd.fail(TOKEN, '500');
  for (let turn = 0; turn < 3; turn += 1) await check();
  app.backEnd.mend();
  await ask(PORTAL);
  app.backEnd.fail(TOKEN, 'no connection');
  for (let turn = 0; turn < 6; turn += 1) await (turn % 2 ? check() : ask(PORTAL));
  expect(calls()).toBe(8);
});

test('an answer that comes after the close writes no cookie', async () => {
  const { app, check, close, calls } = await start();
  const release = app.backEnd.hold(TOKEN);
  await check();
  close();
  release();
  await app.settle();
  expect(calls()).toBe(1);
  expect(setCookie).not.toHaveBeenCalled();
});
