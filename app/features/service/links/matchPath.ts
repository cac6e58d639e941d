import { readQuery } from './addresses/query';
import { type DeepLinkPath, deepLinkRoutes } from './deepLinkRoutes';
import type { LinkParams } from './types';

const split = (path: string) => path.split('/').filter(Boolean);

const patterns = (Object.keys(deepLinkRoutes) as DeepLinkPath[]).map(path => ({
  path,
  segments: split(path),
}));

const isParameter = (segment: string | undefined) => segment?.startsWith(':');

/** Gives the text itself where its escapes make no sense. */
const decode = (text: string) => {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
};

/** Segment by segment, a word of a pattern goes before a parameter: "/my-lumora" is no locale. */
export const matchPath = (
  address: string,
): { path: DeepLinkPath; params: LinkParams } | undefined => {
  const [pathAndQuery] = address.split('#');
  const [path, query] = pathAndQuery.split(/\?(.*)/s);
  const given = split(path).map(decode);

  const found = given.reduce((candidates, word, index) => {
    const literal = candidates.filter(({ segments }) => segments[index] === word);
    return literal.length
      ? literal
      : candidates.filter(({ segments }) => isParameter(segments[index]));
  }, patterns);
  const pattern = found.find(({ segments }) => segments.length === given.length);
  if (!pattern) return undefined;

  const params = readQuery(query);
  pattern.segments.forEach((segment, index) => {
    if (isParameter(segment)) params[segment.slice(1)] = given[index];
  });
  return { path: pattern.path, params };
};
