import { getCurrentLocale } from '#/core/requests/context';
import { getPublicSite } from '#/features/service/links/shareLinks';
import { getAffiliateOfferShareLink, getNamedAppLink } from '#/features/shopping/offers/offerEnd';

export type ShareContext =
  | 'Individual offer'
  | 'Active offers leaf page'
  | 'Available offers leaf page';

/** Opens the offer's sheet. Whether it is active is told of the consumer who shares it. */
export const getOfferLink = (offerId: number, isAlreadyActive: boolean) =>
  `${getPublicSite()}/${getCurrentLocale() ?? 'en-US'}/loyalty-offer-bottom-sheet` +
  `?sharedOfferId=${offerId}&isAlreadyActive=${isAlreadyActive}`;

/** Opens the page of offers. Canada has none. */
export const getShareLink = (context: ShareContext, countryCode: string) =>
  context === 'Active offers leaf page'
    ? getNamedAppLink('nuvraActiveOffers', countryCode)
    : getAffiliateOfferShareLink(countryCode);
