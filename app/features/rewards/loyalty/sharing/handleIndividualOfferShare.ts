import { settings } from '#/core/config/settings';
import { t } from '#/core/i18n/I18n';
import {
  openOfferShareSheet,
  shortenOfferLink,
} from '#/features/shopping/offers/openOfferShareSheet';
import { getIsAlreadyActive } from '../offers/offerRules';
import { getOfferTitle } from '../offers/offerTexts';
import type { LoyaltyOffer } from '../types';
import { getOfferLink } from './offerLinks';

/** `fromScreenshot` where the consumer was offered to share what they took a picture of. */
export const handleIndividualOfferShare = async (offer: LoyaltyOffer, fromScreenshot: boolean) => {
  const { offerId, merchantName, isAffiliateOffer } = offer;
  const link = getOfferLink(offerId, getIsAlreadyActive(offer));
  const url = await shortenOfferLink(link, 'nuvra-deal-sharing');
  const { appName } = settings;
  const textId = `loyaltyV2.dealSharing.shareIndividual${isAffiliateOffer ? 'Affiliate' : ''}Offer`;
  const content = {
    title: t(textId, { merchantName, appName }),
    subject: t('loyaltyV2.dealSharing.shareEmailSubject', { appName }),
    message: t(`${textId}Message`, { merchantName, appName, offerTitle: getOfferTitle(offer) }),
    url,
  };
  await openOfferShareSheet(content, { offerId, fromScreenshot, context: 'Individual offer' });
};
