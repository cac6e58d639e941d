import { attribution } from '#/platform/measuring/attribution';

/** A short address that opens the app, or the page where the app isn't installed. */
export const createBranchLink = (
  canonicalUrl: string,
  feature?: string,
  tags?: string[],
  desktopUrl?: string,
  alias?: string,
): Promise<string> =>
  attribution.createShortUrl({ canonicalUrl, feature, channel: 'app', tags, desktopUrl, alias });
