const LOOPBACK = /^(127\.0\.0\.1|([\w-]+\.)?localhost)$/;

/**
 * An origin of its own for each site, as in real life, so that no page shares the app's. Browsers lead
 * every name under "localhost" to this machine; reached from another machine, all sites share our host.
 */
export const siteOf = (name: string, host: string) => {
  const url = new URL(host);
  if (LOOPBACK.test(url.hostname)) url.hostname = `${name}.localhost`;
  return url.origin;
};
