/*
 * Shares one offer: builds a link that opens its sheet, has it shortened, fills the translated
 * texts and opens the share sheet with them.
 */
import { settings } from '../config/settings';
import { t } from '../i18n/I18n';
import { getPublicSite } from '../links/addresses/publicSite';
import { getCurrentLocale } from '../requests/context';
import { toQuery } from '../requests/urlParts';
import { openOfferShareSheet, shortenOfferLink } from './openOfferShareSheet';
import type { OfferSheetProps } from './types';

const FEATURE = 'affiliate-offer-sharing';

const getLink = ({ storeId, isSUPStore }: OfferSheetProps) => {
  // The sharing mark makes useOfferSheet look the store up by its id. A missing isSUPStore is
  // written as 'false'.
  const query = toQuery([
    ['storeId', storeId],
    ['isSUP', String(Boolean(isSUPStore))],
    ['sharing', 'true'],
  ]);
  return `${getPublicSite()}/${getCurrentLocale() ?? 'en-US'}/affiliate-offer-bottom-sheet?${query}`;
};

export const shareOffer = async (offer: OfferSheetProps) => {
  // Comes first because the content needs the short link; if this rejects, no share sheet opens.
  const url = await shortenOfferLink(getLink(offer), FEATURE);
  // Missing names become empty texts, so the translations get a string for each value.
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
