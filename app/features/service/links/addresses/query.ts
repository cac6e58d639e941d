const toEntries = (pair: string): [key: string, value: string][] => {
  const text = pair.replace(/^\?+/, '');
  const end = text.indexOf('=');
  return end > 0 ? [[text.slice(0, end), text.slice(end + 1)]] : [];
};

/** Keys and values as they stand in the address, still escaped. */
export const getUrlVars = (url: string | null | undefined): Record<string, string> => {
  const [, query = ''] = (url ?? '').split(/[?&](.*)/s);
  return Object.fromEntries(query.split('&').flatMap(toEntries));
};

/** What a dynamic link or the link of a push message may ask for beside its address. */
export const getRouteFromLink = (url: string) => {
  const { route, state, actions, ...params } = getUrlVars(url);
  return { route, state, actions, params };
};

/** Keys and values as texts. A link is no form: its "+" is no blank. */
export const readQuery = (query = ''): Record<string, string> =>
  Object.fromEntries(new URLSearchParams(query.replaceAll('+', '%2B')));
