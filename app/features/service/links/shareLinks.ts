import { settings } from '#/core/config/settings';
import { LUMORA_REGIONS } from '#/core/constants/regions';
import { attribution } from '#/platform/measuring/attribution';
import { SERVICE_DOMAINS } from './addresses/hosts';

/** The brand's site, as a link that is shared must name it to open the app. */
export const getPublicSite = () => {
  const [lumora, varnel] = SERVICE_DOMAINS;
  return `https://${settings.defaultRegion === LUMORA_REGIONS.EUROPE ? varnel : lumora}`;
};

/** A short address that opens the app, or the page where the app isn't installed. */
export const createBranchLink = (
  canonicalUrl: string,
  feature?: string,
  tags?: string[],
  desktopUrl?: string,
  alias?: string,
): Promise<string> =>
  attribution.createShortUrl({ canonicalUrl, feature, channel: 'app', tags, desktopUrl, alias });
