import { environment } from '#/core/config/environment';
import { getCurrentLocale } from '#/core/requests/context';
import { getPublicSite } from '#/features/service/links/shareLinks';

export type ShareContext =
  | 'Individual offer'
  | 'Active offers leaf page'
  | 'Available offers leaf page';

const LINK_APP_BY_COUNTRY: Partial<Record<string, string>> = {
  US: 'lumora-us',
  AU: 'lumora-anz',
  NZ: 'lumora-anz',
  GB: 'varnel',
  IT: 'varnel',
  FR: 'varnel',
  ES: 'varnel',
};

/** Opens the offer's sheet. Whether it is active is told of the consumer who shares it. */
export const getOfferLink = (offerId: number, isAlreadyActive: boolean) =>
  `${getPublicSite()}/${getCurrentLocale() ?? 'en-US'}/loyalty-offer-bottom-sheet` +
  `?sharedOfferId=${offerId}&isAlreadyActive=${isAlreadyActive}`;

/** A link with a name of its own, which the attribution service leads into the country's app. */
const getNamedAppLink = (name: string, countryCode: string) => {
  const app = LINK_APP_BY_COUNTRY[countryCode];
  const domain = environment.isDev ? 'test-app.link.example' : 'app.link.example';
  return app && `https://${app}.${domain}/${name}`;
};

/** Leads to the offers of the loyalty program. */
export const getAffiliateOfferShareLink = (countryCode: string) =>
  getNamedAppLink('nuvraAvailableOffers', countryCode);

/** Opens the page of offers. Canada has none. */
export const getShareLink = (context: ShareContext, countryCode: string) =>
  context === 'Active offers leaf page'
    ? getNamedAppLink('nuvraActiveOffers', countryCode)
    : getAffiliateOfferShareLink(countryCode);
