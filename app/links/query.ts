/** Keys and values as they stand in the address, still escaped. */
export const getUrlVars = (url: string): Record<string, string> =>
  Object.fromEntries(
    [...url.matchAll(/[?&]+([^=&]+)=([^&]*)/g)].map(([, key, value]) => [key, value]),
  );

/** What a dynamic link or the link of a push message may ask for beside its address. */
export const getRouteFromLink = (url: string) => {
  const { route, state, actions, ...params } = getUrlVars(url);
  return { route, state, actions, params };
};
