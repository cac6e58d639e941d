import { settings } from '#/core/config/settings';
import { LUMORA_REGIONS } from '#/core/constants/regions';
import { SERVICE_DOMAINS } from './hosts';

/** The brand's site, as a link that is shared must name it to open the app. */
export const getPublicSite = () => {
  const [lumora, varnel] = SERVICE_DOMAINS;
  return `https://${settings.defaultRegion === LUMORA_REGIONS.EUROPE ? varnel : lumora}`;
};
