import { captureException } from '../../platform/crashReporting';
import { openShareSheet } from '../../platform/share';
import { analyticsEventNames } from '../analytics/eventNames';
import { amplitudeClient } from '../analytics/facade';
import { settings } from '../config/settings';
import { t } from '../i18n/I18n';
import { getPublicSite } from '../links/addresses/publicSite';
import { createBranchLink } from '../links/shareLinks';
import { getCurrentLocale } from '../requests/context';
import { toQuery } from '../requests/urlParts';
import type { OfferSheetProps } from './types';

const FEATURE = 'affiliate-offer-sharing';

const makeLink = ({ storeId, isSUPStore }: OfferSheetProps) => {
  const site = getPublicSite();
  const query = toQuery([
    ['storeId', storeId],
    ['isSUP', String(Boolean(isSUPStore))],
    ['sharing', 'true'],
  ]);
  const link = `${site}/${getCurrentLocale() ?? 'en-US'}/affiliate-offer-bottom-sheet?${query}`;
  return createBranchLink(link, FEATURE, [FEATURE], site).catch((error: unknown) => {
    amplitudeClient.logEventWithProps('CreateBranchLink failure', { error: String(error) });
    captureException(error);
    return link;
  });
};

export const shareOffer = async (offer: OfferSheetProps) => {
  const url = await makeLink(offer);
  const values = {
    merchantName: offer.storeName ?? '',
    appName: settings.appName,
    offerTitle: offer.offerText ?? '',
  };
  try {
    const { success, channel } = await openShareSheet({
      title: t('stores.affiliateOffers.share.shareIndividualAffiliateOffer', values),
      subject: t('stores.affiliateOffers.share.shareEmailSubject', values),
      message: t('stores.affiliateOffers.share.shareIndividualAffiliateOfferMessage', values),
      url,
    });
    if (!success) return;
    amplitudeClient.logEventWithProps(analyticsEventNames.OFFER_SHARE_SHEET_SUCCESS, {
      sharedChannel: channel,
      context: 'Individual offer',
    });
  } catch (error) {
    amplitudeClient.logEventWithProps(analyticsEventNames.OFFER_SHARE_SHEET_FAILURE, {
      message: String(error),
    });
    captureException(error);
  }
};
