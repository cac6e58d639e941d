import type { Environment } from '#/core/config/environment';

/** The switches are read once, when the module loads. */
const loadServers = (isDev: boolean, forceLocal: Environment['forceLocal']) => {
  let servers!: typeof import('./servers');
  jest.isolateModules(() => {
    Object.assign(jest.requireActual('#/core/config/environment').environment, {
      isDev,
      forceLocal,
    });
    servers = jest.requireActual('./servers');
  });
  return servers;
};

test.each([
  { isDev: true, forceLocal: true, on: ['shop', 'proxy', 'core', 'builder'], port: 3000 },
  { isDev: false, forceLocal: true, on: ['builder'], port: 3000 },
  { isDev: true, forceLocal: { shopDirectory: { port: 4000 } }, on: ['shop'], port: 4000 },
  { isDev: true, forceLocal: undefined, on: [], port: 3000 },
])('forceLocal $forceLocal in a build with isDev $isDev', ({ isDev, forceLocal, on, port }) => {
  const servers = loadServers(isDev, forceLocal);
  const switches = {
    shop: servers.FORCE_LOCAL_SHOP_DIRECTORY,
    proxy: servers.FORCE_LOCAL_MOBILE_PROXY,
    core: servers.FORCE_LOCAL_RINDALE,
    builder: servers.FORCE_LOCAL_BUILDER,
  };
  expect(Object.entries(switches).flatMap(([name, isOn]) => (isOn ? [name] : []))).toEqual(on);
  expect(servers.LOCAL_SHOP_DIRECTORY_PORT).toBe(port);
});

test('a local core back-end serves every region', () => {
  const { buildRindaleUrl } = loadServers(true, { rindale: true });
  expect(buildRindaleUrl('logout', 'EUROPE')).toBe('http://localhost:4567/v1/logout');
});
