/**
 * An origin of its own for each site, as in real life, so that no page shares the app's. Browsers lead
 * every name under "localhost" to this machine.
 */
export const siteOf = (name: string, host: string) => {
  const url = new URL(host);
  url.hostname = `${name}.localhost`;
  return url.origin;
};
