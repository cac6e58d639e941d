import { settings } from '#/core/config/settings';
import { t } from '#/core/i18n/I18n';
import { getCurrentLocale } from '#/core/requests/context';
import { toQuery } from '#/core/requests/urlParts';
import { getPublicSite } from '#/features/service/links/shareLinks';
import { openOfferShareSheet, shortenOfferLink } from './openOfferShareSheet';
import type { OfferSheetProps } from './types';

const FEATURE = 'affiliate-offer-sharing';

const getLink = ({ storeId, isSUPStore }: OfferSheetProps) => {
  const query = toQuery([
    ['storeId', storeId],
    ['isSUP', String(Boolean(isSUPStore))],
    ['sharing', 'true'],
  ]);
  return `${getPublicSite()}/${getCurrentLocale() ?? 'en-US'}/affiliate-offer-bottom-sheet?${query}`;
};

export const shareOffer = async (offer: OfferSheetProps) => {
  const url = await shortenOfferLink(getLink(offer), FEATURE);
  const values = {
    merchantName: offer.storeName ?? '',
    appName: settings.appName,
    offerTitle: offer.offerText ?? '',
  };
  const content = {
    title: t('stores.affiliateOffers.share.shareIndividualAffiliateOffer', values),
    subject: t('stores.affiliateOffers.share.shareEmailSubject', values),
    message: t('stores.affiliateOffers.share.shareIndividualAffiliateOfferMessage', values),
    url,
  };
  await openOfferShareSheet(content, { context: 'Individual offer' });
};
